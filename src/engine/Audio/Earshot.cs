namespace Engine;

/// <summary>Lets its object's <see cref="AudioSource"/> grow faint with the distance from <see cref="Sound.Listener"/>.</summary>
public sealed class Earshot : Component
{
    /// <summary>From there on nothing is heard.</summary>
    public float Reach { get; set; } = 10;

    /// <summary>From 0 to 1.</summary>
    internal float Nearness => Sound.Listener is { } ear ? MathF.Max(0, 1 - Vector2.Distance(ear, Transform.Position2D) / Reach) : 1;

    protected internal override void OnLateFrame() => Get<AudioSource>()?.ShapeVoice();
}
