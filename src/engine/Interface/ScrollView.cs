namespace Engine;

/// <summary>Shows a part of a longer content, which follows the finger and glides on.</summary>
public sealed class ScrollView : Component
{
    public RectTransform Content { get; set; } = null!;

    public bool Horizontal { get; set; }

    public bool Vertical { get; set; } = true;

    public Vector2 Velocity { get; set; }

    /// <summary>0 shows the left or lower end, 1 the right or upper one.</summary>
    public Vector2 NormalizedPosition { get; set; }

    public void StopMoving() => Velocity = Vector2.Zero;
}
