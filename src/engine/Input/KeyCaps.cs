using SkiaSharp;

namespace Engine;

/// <summary>
/// Shows keys of a side, laid out as they lie under its hand: a picture for the moments before a match.
/// </summary>
public sealed class KeyCaps : Graphic
{
    private const float Step = 52;
    private const float CapSize = 46;
    private const float Corner = 13;
    private const float LipHeight = 8;
    private const float Rim = 5;

    /// <summary>Seconds until a key is down.</summary>
    private const float PressTime = 0.06f;

    private readonly List<Cap> caps = [];
    private Rect bounds;

    public Side Side { get; set; }

    /// <summary>Shows these instead of those in use.</summary>
    public IReadOnlyList<HandKey>? Keys
    {
        get;
        set
        {
            field = value;
            if (Running) Arrange();
        }
    }

    /// <summary>Shows the other hand's keys, for one person who may use either.</summary>
    public bool OtherHand { get; set; }

    public Color LipColor { get; set; } = WidgetColors.Ink;

    /// <summary>Colour of the hollow that a finger lies in; none when absent.</summary>
    public Color? FaceColor { get; set; }

    public Color TextColor { get; set; } = WidgetColors.White;

    /// <summary>Shows that these keys are being pressed, and all others let go.</summary>
    public void Press(IReadOnlyList<HandKey> keys, float delta)
    {
        foreach (var cap in caps)
        {
            var depth = Math.Clamp(cap.Depth + (keys.Contains(cap.For) ? delta : -delta) / PressTime, 0, 1);
            if (depth == cap.Depth) continue;
            cap.Depth = depth;
            Redraw();
        }
    }

    protected internal override void OnEnabled() => Arrange();

    protected internal override void Draw(SKCanvas canvas, Rect rect)
    {
        if (caps.Count == 0) return;
        var scale = MathF.Min(1, MathF.Min(rect.Width / bounds.Width, rect.Height / (bounds.Height + LipHeight)));
        canvas.Translate(rect.Center.X, rect.Center.Y);
        canvas.Scale(scale);
        canvas.Translate(-bounds.Center.X, -bounds.Center.Y + LipHeight / 2);
        foreach (var cap in caps)
        {
            var (rest, key) = (cap.Place, cap.Key);
            canvas.DrawRoundRect((rest with { Y = rest.Y - LipHeight }).ToSkia(), Corner, Corner, Fill(LipColor));
            var place = rest with { Y = rest.Y - cap.Depth * LipHeight };
            canvas.DrawRoundRect(place.ToSkia(), Corner, Corner, Fill(Color));
            if (FaceColor is { } face)
            {
                canvas.DrawRoundRect(new Rect(place.X + Rim, place.Y + 1.6f * Rim, place.Width - 2 * Rim, place.Height - 2.2f * Rim).ToSkia(), Corner - 3, Corner - 3, Fill(face));
            }

            if (KeySigns.Has(key)) KeySigns.Draw(canvas, key, place.Center, TextColor);
            else cap.Label.Draw(canvas, new Vector2(place.X, place.Center.Y + cap.Label.Measured.Y / 2), TextColor);
        }
    }

    private void Arrange()
    {
        caps.Clear();
        foreach (var key in Keys ?? Hands.KeysInUse(Side))
        {
            // Keys that serve both hands are shown once.
            if (OtherHand && Hands.KeyOf(Side, key) == Hands.KeyOf(1 - Side, key)) continue;
            var place = PlaceOf(key);
            bounds = caps.Count == 0 ? place : Rect.Between(Vector2.Min(bounds.Min, place.Min), Vector2.Max(bounds.Max, place.Max));
            var found = Hands.KeyOf(OtherHand ? 1 - Side : Side, key);
            caps.Add(new Cap(key, place, found, LabelFor(found, place)));
        }

        Redraw();
    }

    private static RichText LabelFor(Key key, Rect place) => new()
    {
        Text = Keyboard.LabelOf(key),
        Size = 29,
        MinSize = 12,
        Weight = FontWeight.Bold,
        Width = place.Width,
        Height = place.Height,
        Wraps = false,
    };

    /// <summary>
    /// The directions form a cross, the action key lies below it, a second cross or a pad of digits to its right.
    /// </summary>
    private static Rect PlaceOf(HandKey key)
    {
        var (column, row) = key switch
        {
            HandKey.Second => (0, 2),
            HandKey.Up => (1, 2),
            HandKey.Third => (2, 2),
            HandKey.Left => (0, 1),
            HandKey.Down => (1, 1),
            HandKey.Right => (2, 1),
            HandKey.AimUp => (4.5f, 2),
            HandKey.AimLeft => (3.5f, 1),
            HandKey.AimDown => (4.5f, 1),
            HandKey.AimRight => (5.5f, 1),
            HandKey.Digit0 => (4.5f, -1),
            HandKey.Erase => (5.5f, -1),
            >= HandKey.Digit1 and <= HandKey.Digit9 => (3.5f + (key - HandKey.Digit1) % 3, 2 - (key - HandKey.Digit1) / 3),
            _ => (0f, 0f),
        };
        return new Rect(column * Step, row * (Step + LipHeight), key == HandKey.Action ? 2 * Step + CapSize : CapSize, CapSize);
    }

    private sealed record Cap(HandKey For, Rect Place, Key Key, RichText Label)
    {
        /// <summary>From 0 to 1, how far it is down.</summary>
        public float Depth { get; set; }
    }
}
