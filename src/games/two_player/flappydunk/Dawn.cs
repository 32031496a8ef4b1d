namespace Corvane.Lumira.FlappyDunk;

/// <summary>The sun, which both views show, rises until it is day.</summary>
public sealed class Dawn : Component
{
    private float elapsed;
    private bool breaks;

    public Transform[] Suns { get; set; } = [];

    /// <summary>Seconds.</summary>
    public float Length { get; set; }

    /// <summary>How high the sun is at first and at last.</summary>
    public Vector2 Height { get; set; }

    /// <summary>Seconds since it is day; negative before.</summary>
    public float TimeSince => elapsed - Length;

    public void Break() => breaks = true;

    protected override void OnFrame()
    {
        if (breaks) elapsed += Clock.Delta;
        var height = float.Lerp(Height.X, Height.Y, MathF.Min(elapsed / Length, 1));
        foreach (var sun in Suns) sun.LocalPosition = sun.LocalPosition.ModificaY(height);
    }
}
