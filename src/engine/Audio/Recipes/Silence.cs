namespace Engine;

/// <summary>A rest, for what begins later.</summary>
public sealed record Silence(float Seconds) : Recipe
{
    public override float Length => Seconds;

    internal override void AddTo(Span<float> samples, Tuning tuning)
    {
    }
}
