namespace Engine;

/// <summary>A finished sound. Two bytes a sample are all that a speaker can tell. A mono sound has the same ones on both sides.</summary>
internal sealed record Recording(short[] Left, short[] Right)
{
    public static readonly Recording Silence = new([0], [0]);

    public static Recording Of(Waveform waveform)
    {
        var left = Shorten(waveform.Left);
        return new Recording(left, waveform.Right == waveform.Left ? left : Shorten(waveform.Right));
    }

    private static short[] Shorten(float[] samples)
    {
        var shortened = new short[samples.Length];
        for (var i = 0; i < samples.Length; i++) shortened[i] = (short)MathF.Round(samples[i] * short.MaxValue);
        return shortened;
    }
}
