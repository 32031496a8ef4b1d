/// <summary>An error that nobody can keep still: it wanders around zero.</summary>
internal sealed class Wander(Random random, float deviation)
{
    /// <summary>The share of it that is new in each frame: after a third of a second it is another one.</summary>
    private const float Unrest = 0.05f;

    public Vector2 Now { get; private set; }

    /// <summary>Once a frame.</summary>
    public void Move() => Now = Now * (1 - Unrest) + random.Around(Vector2.Zero, deviation * MathF.Sqrt(2 * Unrest));
}
