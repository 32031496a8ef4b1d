namespace Corvane.Lumira.Cornhole;

/// <summary>Appears for a moment above the bag that has something to say. Whoever speaks next takes it away.</summary>
public sealed class SpeechBubble : Component
{
    private const float Height = 1.9f;
    private const float TextSize = 1.35f;
    private const float Room = 7;

    // Between these places every window shows all of it.
    private static readonly Vector2 Lowest = new(-7.8f, -20.5f);
    private static readonly Vector2 Highest = new(9.5f, 15.2f);

    /// <summary>Seconds after which it shrinks away.</summary>
    private const float ReadingTime = 1.5f;

    /// <summary>The bubble's size, by seconds.</summary>
    private static readonly Curve Scale = Curve.Smooth((0, 0.3f), (0.14f, 1.12f), (0.22f, 1), (ReadingTime, 1), (ReadingTime + 0.15f, 0));

    private float elapsed;

    public TextRenderer Text { get; set; } = null!;

    public void Say(CornBag bag, string words)
    {
        elapsed = 0;
        Transform.Position2D = Vector2.Clamp(bag.PlaceAbove(Height), Lowest, Highest);
        Transform.LocalScale = Vector3.One;
        Text.Text = words.Replace('\n', ' ');
        Text.Size = TextSize;
        Text.Size *= MathF.Min(1, Room / Text.Bounds.Width);
        Grow();
        Owner.Active = true;
    }

    /// <summary>Whoever aims now wants to see what lies below it.</summary>
    public void MakeRoom() => elapsed = MathF.Max(elapsed, ReadingTime);

    protected override void OnFrame()
    {
        elapsed += Clock.Delta;
        Grow();
        if (elapsed > Scale.Length) Owner.Active = false;
    }

    private void Grow() => Transform.LocalScale = new Vector3(Scale.Evaluate(elapsed));
}
