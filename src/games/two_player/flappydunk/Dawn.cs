namespace Corvane.Lumira.FlappyDunk;

/// <summary>The sun, which both views show, rises until it is day.</summary>
public sealed class Dawn : Component
{
    public Transform[] Suns { get; set; } = [];

    /// <summary>Seconds.</summary>
    public float Length { get; set; }

    /// <summary>How high the sun is at first and at last.</summary>
    public Vector2 Height { get; set; }

    /// <summary>What is left of it; none before play begins.</summary>
    public MatchClock? Night { get; set; }

    protected override void OnFrame()
    {
        var height = float.Lerp(Height.Y, Height.X, (Night?.Left ?? Length) / Length);
        foreach (var sun in Suns) sun.LocalPosition = sun.LocalPosition.ModificaY(height);
    }
}
