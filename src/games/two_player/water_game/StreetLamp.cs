namespace Corvane.Lumira.WaterGame;

/// <summary>Glides past outside, again and again.</summary>
public sealed class StreetLamp : Component
{
    /// <summary>Seconds from one lamp to the next.</summary>
    private const float Pause = 6;

    private const float Speed = 5;

    /// <summary>From the middle of the window to where nobody sees it.</summary>
    public float Reach { get; set; }

    protected override void OnFrame()
    {
        var way = Clock.Now % Pause * Speed;
        Transform.LocalPosition = Transform.LocalPosition with { X = MathF.Min(Reach, way - Reach) };
    }
}
