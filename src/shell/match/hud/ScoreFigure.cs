/*
 * Keeps a figure's mood, gaze, blink and blanket as a few numbers and paints the figure from them.
 * Callers steer it through Feel, CalmDown, Watch and Naps; OnFrame then moves covered and raised
 * step by step towards what mood and nap ask for, and Draw reads the result. Side must be set
 * before OnCreated, which fetches the blanket, snore and hand only for a figure that has one. A
 * mood beats the nap: while it lasts, the blanket slides off.
 */
using SkiaSharp;

/// <summary>
/// Wears a side's score. It watches the action, feels what the score does to it, and naps under its blanket while the
/// other side is in turn.
/// </summary>
public sealed class ScoreFigure : Graphic
{
    private const float EyesHeight = 62;
    private const float AloneHeight = 22;
    private const float EyesAsleepHeight = 52;
    private const float EyesScale = 1.16f;
    private const float PupilDistance = 21;
    private const float Reach = 7;
    private const float Quickness = 0.25f;
    private const float BlinkLength = 0.1f;
    private const float BlanketTime = 0.25f;
    private const float HandsTime = 0.12f;
    private const float FeelingTime = 1.1f;

    private static readonly Vector2 Pauses = new(3, 5);
    /// <summary>
    /// Two hops in one: up to 1 at a quarter of the time, down at half, up to 0.6 at three
    /// quarters, and down again at the end.
    /// </summary>
    private static readonly Curve Hop = Curve.Smooth((0, 0), (0.25f, 1), (0.5f, 0), (0.75f, 0.6f), (1, 0));
    private static readonly Sprite Whites = Sprite.Load("eyes/whites", 1);
    private static readonly Sprite Pupil = Sprite.Load("eyes/pupil", 1);
    private static readonly Sprite Asleep = Sprite.Load("eyes/asleep", 1);
    private static readonly Sprite Hooray = Sprite.Load("eyes/hooray", 1);
    private static readonly Sprite Ouch = Sprite.Load("eyes/ouch", 1);
    private static readonly Sprite Lids = FigureLook.Find("lids");
    private static readonly Sprite Antenna = FigureLook.Find("antenna", new Vector2(0.5f, 0.5f));

    // Nobody's chance depends on when a figure blinks.
    private readonly Random chance = new(5);
    private Sprite? blanket;
    private Sprite? snore;
    private Sprite? hand;
    private Vector2 gaze;
    private float untilBlink = 3;
    /// <summary>
    /// Seconds until the mood ends by itself. If Feel sets zero or less, OnFrame counts nothing
    /// down and the mood stays until CalmDown or the next Feel.
    /// </summary>
    private float feelsFor;
    private float covered;
    private float raised;
    private bool isBlinking;

    internal FigureLook Look { get; set; } = null!;

    /// <summary>None when it is out of sight, as for a figure that plays alone.</summary>
    internal Side? Side { get; set; }

    internal Label Digits { get; set; } = null!;

    /// <summary>Without one its face has all the room.</summary>
    public bool HasNumber
    {
        get;
        // The initial true goes straight to the field, not through this setter, so Digits may
        // still be null then; it must be there before anything is assigned.
        set
        {
            Digits.Owner.Active = value;
            Set(ref field, value);
        }
    } = true;

    public bool Naps { get; set; }

    /// <summary>A computer plays for this side.</summary>
    public bool HasAntenna { get; set => Set(ref field, value); }

    /// <summary>What it feels at the moment.</summary>
    public Mood Mood { get; private set => Set(ref field, value); }

    /// <summary>Hurray or ouch, for a moment or longer.</summary>
    public void Feel(Mood mood, float seconds = FeelingTime)
    {
        // Ends a running movement and goes back to zero first, so that the new hop or shake
        // doesn't start from the middle of the last one.
        CalmDown();
        (Mood, feelsFor) = (mood, seconds);
        if (mood == Mood.Hooray) TarselTween.Salta(Owner, new Vector3(0, 22, 0), 0.6f, Hop).SetLocalCoordinate().SetIgnoreTimeScale();
        else TarselTween.Shake(Owner, 0.3f, 8, Vector3.Zero, Vector3.UnitX);
    }

    /// <summary>It feels nothing and stands where it belongs.</summary>
    public void CalmDown()
    {
        (Mood, feelsFor) = (Mood.Awake, 0);
        TarselTween.Cancella(Owner, TweenKind.Muovi);
        Transform.LocalPosition = Vector3.Zero;
    }

    /// <summary>Turns its pupils to a point of the playfield.</summary>
    public void Watch(Vector2 point)
    {
        if (Naps || !this.Rect().TryScreenToLocal(point, out var there)) return;
        var way = there - new Vector2(0, AwakeHeight);
        // The pupils' shift grows with the distance up to 60 and then stays at Reach: a point 30
        // to the right gives 3.5, one 120 to the right gives 7.
        var wanted = Reach * way / MathF.Max(way.Length(), 60);
        if (Vector2.Distance(gaze, wanted) < 0.5f) return;
        gaze = Vector2.Lerp(gaze, wanted, Quickness);
        Redraw();
    }

    private float AwakeHeight => HasNumber ? EyesHeight : AloneHeight;

    protected override void OnCreated()
    {
        IsTouchTarget = false;
        // Without a side the three sprites stay null. DrawBlanket and DrawHands count on them, so
        // such a figure must neither nap nor feel Hooray.
        if (Side is null) return;
        (blanket, snore, hand) = (Look.Get("blanket"), Look.Get("snore"), Look.Get("hand"));
    }

    protected override void OnFrame()
    {
        if (feelsFor > 0 && (feelsFor -= Clock.PlayDelta) <= 0) Mood = Mood.Awake;
        // Taken before covered moves, so that the digits are dressed anew only in the frame in
        // which the blanket passes the half, up or down.
        var isCovered = covered >= 0.5f;
        Set(ref covered, Approach(covered, Naps && Mood == Mood.Awake, BlanketTime));
        Set(ref raised, Approach(raised, Mood == Mood.Hooray, HandsTime));
        if (isCovered != covered >= 0.5f) DressDigits();
        if (Naps) return;
        untilBlink -= Clock.PlayDelta;
        // The eyes stay shut while untilBlink runs from 0 to -0.1; then the next pause of 3 to 5
        // seconds is drawn.
        if (untilBlink < -BlinkLength) untilBlink = float.Lerp(Pauses.X, Pauses.Y, chance.NextSingle());
        Set(ref isBlinking, untilBlink < 0);
    }

    protected override void Draw(SKCanvas canvas, Rect rect)
    {
        // The order makes the layers: hands and antenna come out from behind the body, and the
        // blanket covers the face.
        if (raised > 0) DrawHands(canvas);
        if (HasAntenna) canvas.DrawPicture(Antenna, new Vector2(60, 58), 1.3f, -36);
        canvas.DrawPicture(Look.Body, Vector2.Zero);
        DrawFace(canvas);
        if (covered > 0) DrawBlanket(canvas);
    }

    protected override Rect GetExtent(Rect rect) => Rect.Around(Vector2.Zero, new Vector2(320));

    /// <summary>
    /// Moves evenly between 0 and 1, the whole way in the given time: with 0.25 and a frame of 0.05
    /// seconds, a step is 0.2. The clamp makes both ends exact, which the tests for 0 and 1 in
    /// drawing need.
    /// </summary>
    private static float Approach(float value, bool up, float time) => Math.Clamp(value + (up ? 1 : -1) * Clock.PlayDelta / time, 0, 1);

    /// <summary>Digits on a blanket are pale, and lie lower.</summary>
    private void DressDigits()
    {
        var isCovered = covered >= 0.5f;
        Digits.Color = isCovered ? Look.Colors.Glint : Look.Digits;
        Digits.LipColor = isCovered ? null : Look.DigitsLip;
        Digits.Size = isCovered ? 190 : 240;
        Digits.Owner.Rect().AnchoredPosition = new Vector2(0, isCovered ? -16 : 0);
    }

    private void DrawHands(SKCanvas canvas)
    {
        for (var side = -1; side <= 1; side += 2)
        {
            canvas.Save();
            canvas.Translate(side * (60 + 24 * raised), 10 + 40 * raised);
            // Mirrors the hand at the right, its tilt included, so that one picture serves both
            // sides.
            canvas.Scale(-side, 1);
            canvas.DrawPicture(hand!, Vector2.Zero, 1.3f, 24);
            canvas.Restore();
        }
    }

    private void DrawFace(SKCanvas canvas)
    {
        var middle = new Vector2(0, float.Lerp(AwakeHeight, EyesAsleepHeight, covered));
        if (Mood == Mood.Awake && covered < 0.5f && !isBlinking)
        {
            canvas.DrawPicture(Whites, middle, EyesScale);
            for (var side = -1; side <= 1; side += 2) canvas.DrawPicture(Pupil, middle + EyesScale * (gaze + new Vector2(side * PupilDistance, 0)), EyesScale);
            return;
        }

        canvas.DrawPicture(Lids, middle, EyesScale, tint: Look.Colors.Shade);
        // An awake mood gets this far only in a blink or under at least half the blanket; both
        // show the same shut eyes.
        if (Mood == Mood.Awake)
        {
            canvas.DrawPicture(Asleep, middle - new Vector2(0, 11), EyesScale);
            return;
        }

        canvas.DrawPicture(Lids, middle + new Vector2(-2, 1), 0.92f * EyesScale, tint: Look.Colors.Light);
        canvas.DrawPicture(Mood == Mood.Hooray ? Hooray : Ouch, middle, EyesScale * 0.93f);
    }

    /// <summary>It is pulled up from below.</summary>
    private void DrawBlanket(SKCanvas canvas)
    {
        const float Hem = -84;
        canvas.Save();
        // Scales around the hem, which stays at -84 while the upper edge rises: at covered 0.5, a
        // point at 16 is drawn at -34.
        canvas.Translate(0, Hem);
        canvas.Scale(1, covered);
        canvas.Translate(0, -Hem);
        canvas.DrawPicture(blanket!, Vector2.Zero);
        canvas.Restore();
        if (covered == 1) canvas.DrawPicture(snore!, new Vector2(Side == Engine.Side.Red ? -94 : 94, 50));
    }
}
