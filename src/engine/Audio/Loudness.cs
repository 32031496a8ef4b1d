namespace Engine;

/// <summary>
/// How loud a sound is to people at a small speaker, which gives nothing below 200 Hz: the highest RMS of any eighth of
/// a second. Treble counts more, as it does to the ear.
/// </summary>
internal static class Loudness
{
    private const int Steps = 8;
    private const int StepLength = Mixer.Rate / 8 / Steps;

    public static float Of(float[] samples)
    {
        var energies = new float[Steps];
        var (loudest, step) = (0f, 0);
        var ear = new Ear();
        for (var i = 0; i < samples.Length; i++)
        {
            var heard = ear.Hear(samples[i]);
            energies[step] += heard * heard;
            if (i % StepLength != StepLength - 1 && i != samples.Length - 1) continue;
            loudest = MathF.Max(loudest, energies.Sum());
            step = (step + 1) % Steps;
            energies[step] = 0;
        }

        return MathF.Sqrt(loudest / (Steps * StepLength));
    }

    private struct Ear
    {
        private const float Damping = 1.4f;
        private const float Treble = 0.8f;

        private static readonly float Bass = MathF.Tan(MathF.PI * 200 / Mixer.Rate);
        private static readonly float Scale = 1 / (1 + Bass * (Bass + Damping));
        private static readonly float Middle = 1 - MathF.Exp(-MathF.Tau * 1500 / Mixer.Rate);

        private float first;
        private float second;
        private float dull;

        public float Hear(float sample)
        {
            var high = (sample - (Bass + Damping) * first - second) * Scale;
            var band = Bass * high + first;
            var low = Bass * band + second;
            first = Bass * high + band;
            second = Bass * band + low;
            dull += Middle * (high - dull);
            return high + Treble * (high - dull);
        }
    }
}
