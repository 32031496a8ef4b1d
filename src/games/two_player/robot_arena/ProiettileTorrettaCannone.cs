namespace Corvane.Lumira.Robot;

/// <summary>A slice of toast on its way.</summary>
public sealed class ProiettileTorrettaCannone : Component
{
    private const float Lifetime = 5;
    private const float Spin = 300;

    private float timerVita;

    /// <summary>Units a second.</summary>
    public float velocita { get; set; }

    public Vector2 Way { get; set; }

    /// <summary>What turns as it flies.</summary>
    public Transform Look { get; set; } = null!;

    protected override void OnFrame()
    {
        Transform.Position2D += Way * velocita * Clock.Delta;
        Look.LocalAngle += Spin * Clock.Delta;
        timerVita += Clock.Delta;
        if (timerVita > Lifetime) Owner.Destroy();
    }
}
