namespace Engine;

/// <summary>
/// A finished sound. Two bytes a sample are all that a speaker can tell. A mono sound has the same ones on both sides.
/// </summary>
/// <param name="Scale">Turns them into what is heard. Music, which is played softly, may be too loud for full volume.</param>
internal sealed record Recording(short[] Left, short[] Right, float Scale)
{
    public static readonly Recording Silence = new([0], [0], 0);

    public static Recording Of(Waveform waveform)
    {
        var scale = waveform.Highest / short.MaxValue;
        var left = Shorten(waveform.Left, scale);
        return new Recording(left, waveform.Right == waveform.Left ? left : Shorten(waveform.Right, scale), scale);
    }

    private static short[] Shorten(float[] samples, float scale)
    {
        var shortened = new short[samples.Length];
        for (var i = 0; i < samples.Length; i++) shortened[i] = (short)MathF.Round(samples[i] / scale);
        return shortened;
    }
}
