namespace Corvane.Lumira.Archery;

/// <summary>What the keys take hold of: it goes back by itself, so that they only have to sway it.</summary>
public sealed class Grip : Component
{
    private const float Quickness = 50;

    public HandBinding Hand { get; set; } = null!;

    /// <summary>How far back, in units of the world.</summary>
    public float Depth { get; set; }

    protected override void OnFrame()
    {
        var height = float.Lerp(Transform.LocalPosition.Y, Hand.IsTouching ? -Depth : 0, MathF.Min(1, Quickness * Clock.Delta));
        Transform.LocalPosition = new Vector3(0, height, 0);
    }
}
