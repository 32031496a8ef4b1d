namespace Corvane.Lumira.Sottacqua;

/// <summary>What is far away in the canyon: it passes more slowly, and the dark comes nearer.</summary>
public sealed class Distance : Component
{
    /// <summary>How fast the far reef passes, as a share of the near one's speed.</summary>
    private const float ReefPace = 0.45f;

    public ControllerSottacqua controller { get; set; } = null!;

    public Transform Water { get; set; } = null!;

    /// <summary>How far the water moves on until the course is at its hardest.</summary>
    public float DarkWay { get; set; }

    public Transform Reef { get; set; } = null!;

    /// <summary>Length after which the reef looks the same again.</summary>
    public float ReefLength { get; set; }

    protected override void OnLateFrame()
    {
        Water.LocalPosition = new Vector3(-DarkWay * controller.difficoltaPercorso, 0, 0);
        Reef.LocalPosition = new Vector3(-(ReefPace * Transform.Position.X % ReefLength), 0, 0);
    }
}
