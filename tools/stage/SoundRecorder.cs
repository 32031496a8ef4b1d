/// <summary>Writes what a listener hears to a wave file, frame by frame.</summary>
internal sealed class SoundRecorder : IDisposable
{
    private const int Channels = 2;
    private const int HeaderSize = 44;

    private readonly BinaryWriter file;
    /// <summary>
    /// Holds exactly one frame of sound, left and right together, and is filled anew by each
    /// TakeFrame.
    /// </summary>
    private readonly float[] heard = new float[Channels * SoundOutput.Rate / Clock.FramesPerSecond];

    public SoundRecorder(string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        file = new BinaryWriter(File.Create(path));
        // Keeps the header's place free, as its sizes are known only at the end.
        file.Write(new byte[HeaderSize]);
        SoundOutput.OpenInMemory();
    }

    /// <summary>Once after each frame.</summary>
    public void TakeFrame()
    {
        SoundOutput.Read(heard);
        // Scales -1 to 1 up to 16 bits: 0.5 becomes 16384.
        foreach (var sample in heard) file.Write((short)MathF.Round(sample * short.MaxValue));
    }

    public void Dispose()
    {
        // The header goes in while the stream is still open, so the writer is disposed last.
        SoundOutput.Close();
        WriteHeader();
        file.Dispose();
    }

    private void WriteHeader()
    {
        const short plainSamples = 1;
        const short frameSize = Channels * sizeof(short);
        // Read before going back to the start. Writing the header over the empty bytes leaves the
        // length as it is: of 1000 bytes, 992 follow the first size field and 956 are samples.
        var size = (int)file.BaseStream.Length;
        file.Seek(0, SeekOrigin.Begin);
        file.Write("RIFF"u8);
        file.Write(size - 8);
        file.Write("WAVEfmt "u8);
        file.Write(16);
        file.Write(plainSamples);
        file.Write((short)Channels);
        file.Write(SoundOutput.Rate);
        file.Write(SoundOutput.Rate * frameSize);
        file.Write(frameSize);
        file.Write((short)(8 * sizeof(short)));
        file.Write("data"u8);
        file.Write(size - HeaderSize);
    }
}
