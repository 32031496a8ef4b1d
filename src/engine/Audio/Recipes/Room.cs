namespace Engine;

/// <summary>A reverb of comb and all-pass filters: the echo of a small wooden room.</summary>
internal sealed class Room(float size = 1)
{
    private readonly Echo[] walls = [new(0.0233f * size, 0.72f), new(0.0297f * size, 0.7f), new(0.0341f * size, 0.68f), new(0.0399f * size, 0.66f)];
    private readonly Echo[] scatter = [new(0.0051f * size, 0.6f), new(0.0017f * size, 0.6f)];

    public float Next(float sample)
    {
        var sum = 0f;
        foreach (var wall in walls) sum += wall.Reflect(sample);
        foreach (var piece in scatter) sum = piece.Scatter(sum);
        return sum / 4;
    }

    /// <summary>Adds the echo and lets it die away over the last samples.</summary>
    public void Apply(float[] samples, float amount, int tail)
    {
        for (var i = 0; i < samples.Length; i++)
        {
            var rest = MathF.Min(1, (float)(samples.Length - i) / tail);
            samples[i] += amount * rest * Next(samples[i]);
        }
    }

    private sealed class Echo(float delay, float strength)
    {
        private readonly float[] line = new float[(int)(delay * Mixer.Rate)];
        private int at;
        private float dull;

        public float Reflect(float sample)
        {
            var back = line[at];
            dull += 0.5f * (back - dull);
            Keep(sample + strength * dull);
            return back;
        }

        public float Scatter(float sample)
        {
            var back = line[at];
            var kept = sample + strength * back;
            Keep(kept);
            return back - strength * kept;
        }

        private void Keep(float sample)
        {
            line[at] = sample;
            at = at + 1 == line.Length ? 0 : at + 1;
        }
    }
}
