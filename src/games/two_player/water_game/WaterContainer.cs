namespace Corvane.Lumira.WaterGame;

/// <summary>A side's tank. Its pumps lie at its lower corners.</summary>
public sealed class WaterContainer : Component
{
    public Transform leftPumpPos { get; set; } = null!;

    public Transform rightPumpPos { get; set; } = null!;

    /// <summary>Around it the left pump turns the water clockwise.</summary>
    public Transform leftCenterPos { get; set; } = null!;

    /// <summary>Around it the right pump turns the water counter-clockwise.</summary>
    public Transform rightCenterPos { get; set; } = null!;

    /// <summary>Size of the box at each pump in which a ball is jerked.</summary>
    public Vector2 pumpStartAreaSize { get; set; }

    /// <summary>From here a ball can still be steered into the hoop.</summary>
    public Rect AboveHoop { get; set; }

    /// <summary>Its buttons.</summary>
    public Pump LeftPump { get; set; } = null!;

    public Pump RightPump { get; set; } = null!;

    /// <summary>Bubbles that fill it.</summary>
    public Particles ScoreEffect { get; set; } = null!;

    /// <summary>A current that draws balls into the hoop.</summary>
    public ForceArea2D Magnet { get; set; } = null!;
}
