namespace Corvane.Lumira.WaterGame;

/// <summary>A toy that stands between the tanks. Its head sits on a spring, and every press shakes it.</summary>
public sealed class Rhino : Component
{
    private const float Stiffness = 90;
    private const float Damping = 2.2f;
    private const float Shake = 60;
    private const float MostSwing = 24;

    private float angle;
    private float swing;

    public Transform Head { get; set; } = null!;

    public Eyes Eyes { get; set; } = null!;

    /// <summary>Somebody pressed a pump at its left or right.</summary>
    public void Nod(Transform tank)
    {
        Eyes.Target = tank;
        swing += tank.Position.X < Transform.Position.X ? -Shake : Shake;
    }

    protected override void OnFrame()
    {
        swing -= (Stiffness * angle + Damping * swing) * Clock.Delta;
        angle = Math.Clamp(angle + swing * Clock.Delta, -MostSwing, MostSwing);
        Head.LocalAngle = angle;
    }
}
