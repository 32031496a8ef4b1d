using System.IO.Compression;
using SkiaSharp;

namespace Engine;

/// <summary>A short film that belongs to an assembly, like a picture: frame after frame, packed together.</summary>
public sealed class FilmFile(Func<Stream> open) : IDisposable
{
    public const string Ending = ".film";

    public const int FramesPerSecond = 15;

    // Brotli's best quality and widest window: frames are much alike, and packed once.
    private const int PackingQuality = 11;
    private const int PackingWindow = 24;

    /// <summary>In bytes. A larger frame is damage, or meant to fill the memory.</summary>
    private const int LargestFrame = 16 * 1024 * 1024;

    private BrotliStream? frames;
    private int left;

    /// <summary>Number of frames, once one has been read.</summary>
    public int Length { get; private set; }

    /// <summary>None when there is no such film.</summary>
    public static FilmFile? Find(string name) => PictureFiles.FindFilm(name) is { } file ? new FilmFile(file.Open) : null;

    /// <param name="frames">Serialized drawings, or pictures in a format for photos.</param>
    public static byte[] Pack(IReadOnlyCollection<SKData> frames)
    {
        using var all = new MemoryStream();
        all.Write(BitConverter.GetBytes(frames.Count));
        foreach (var frame in frames)
        {
            all.Write(BitConverter.GetBytes((int)frame.Size));
            all.Write(frame.AsSpan());
        }

        var packed = new byte[BrotliEncoder.GetMaxCompressedLength((int)all.Length)];
        if (!BrotliEncoder.TryCompress(all.GetBuffer().AsSpan(0, (int)all.Length), packed, out var length, PackingQuality, PackingWindow))
        {
            throw new InvalidOperationException("This film is too long.");
        }

        return packed[..length];
    }

    /// <summary>The next frame; after the last one, the first one again. May be called on any thread.</summary>
    public SKPicture Read()
    {
        using var data = SKData.CreateCopy(ReadContent());
        return SKImage.FromEncodedData(data) is { } photo ? Show(photo)
            : SKPicture.Deserialize(data) ?? throw new InvalidDataException("Its drawings are of another kind.");
    }

    /// <summary>Leaves out so many frames.</summary>
    public void Skip(int count)
    {
        for (; count > 0; count--) ReadContent();
    }

    /// <summary>Gives back the memory that reading takes, as large as the packing's window.</summary>
    public void Dispose() => frames?.Dispose();

    private static SKPicture Show(SKImage photo)
    {
        using var recorder = new SKPictureRecorder();
        recorder.BeginRecording(photo.Info.Rect).DrawImage(photo, 0, 0, new SKSamplingOptions(SKFilterMode.Linear));
        photo.Dispose();
        return recorder.EndRecording();
    }

    private byte[] ReadContent()
    {
        if (left == 0) Rewind();
        left--;
        var content = new byte[ReadNumber(LargestFrame)];
        frames!.ReadExactly(content);
        return content;
    }

    private void Rewind()
    {
        frames?.Dispose();
        frames = new BrotliStream(open(), CompressionMode.Decompress);
        left = Length = ReadNumber(int.MaxValue);
    }

    private int ReadNumber(int most)
    {
        var bytes = new byte[sizeof(int)];
        frames!.ReadExactly(bytes);
        var number = BitConverter.ToInt32(bytes);
        return number > 0 && number <= most ? number : throw new InvalidDataException("It is damaged.");
    }
}
