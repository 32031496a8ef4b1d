namespace Corvane.Lumira.TapMatch;

/// <summary>
/// Lets the wall fill a wide window, however wide that is. Toys and train come so near that the match's interface has the
/// upper corners alone, and the toys the room between them.
/// </summary>
internal sealed class Nursery : Component
{
    /// <summary>What a wide window shows, in units of the world.</summary>
    private const float Height = 7.1f;

    private const float Bottom = -5.6f;

    /// <summary>With the train in it.</summary>
    private const float LeastWidth = 9.2f;

    /// <summary>The rest is the row in whose corners the interface stands.</summary>
    private const float ShareBelowInterface = 0.875f;

    /// <summary>Where the toys hang: above the train.</summary>
    private static readonly Rect UprightWall = Rect.Around(new Vector2(0, 1.72f), new Vector2(8.75f, 10.1f));

    private static readonly Rect WideWall = Rect.Between(new Vector2(-4.3f, -3.75f), new Vector2(4.3f, 1.3f));

    private float arrangedFor = -1;

    public Camera Camera { get; set; } = null!;

    public LevelView Toys { get; set; } = null!;

    protected override void OnCreated() => Arrange();

    protected override void OnFrame() => Arrange();

    private void Arrange()
    {
        var window = Screen.Window.Size;
        var shape = Display.IsWideForGames ? MathF.Round(window.X / window.Y, 2) : 0;
        if (shape == arrangedFor) return;
        arrangedFor = shape;
        var width = MathF.Max(LeastWidth, Height * shape);
        Camera.Needs(shape > 0 ? new Rect(-width / 2, Bottom, width, Height * ShareBelowInterface) : Camera.View);
        Toys.Space = shape > 0 ? WideWall : UprightWall;
    }
}
