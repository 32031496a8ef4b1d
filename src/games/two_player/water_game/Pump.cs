namespace Corvane.Lumira.WaterGame;

/// <summary>A soft button below the tank. It sinks when it is pressed, and bubbles rise from its corner.</summary>
public sealed class Pump : Component
{
    private const float PressTime = 0.16f;
    private const float Depth = 0.07f;

    private static readonly Curve Sinking = Curve.Smooth((0, 0), (0.2f, 1), (0.5f, 1), (1, 0));

    private float pressedAt = float.NegativeInfinity;

    public Transform Cap { get; set; } = null!;

    public Particles Bubbles { get; set; } = null!;

    public void Push()
    {
        pressedAt = Clock.Now;
        Bubbles.Play();
    }

    protected override void OnFrame() =>
        Cap.LocalPosition = new Vector3(0, -Depth * Sinking.Evaluate((Clock.Now - pressedAt) / PressTime), 0);
}
