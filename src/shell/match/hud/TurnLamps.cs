using SkiaSharp;

/// <summary>
/// The lamps around a figure that is in turn: they go out with its time, run round while a computer thinks, and shine on
/// when there is no hurry.
/// </summary>
public sealed class TurnLamps : Graphic
{
    private const int Late = 3;
    private const float StepTime = 0.16f;
    private const float OpeningTime = 0.22f;

    /// <summary>From the upper corner at the field downwards and round; y up.</summary>
    private static readonly Vector2[] RedPlaces =
    [
        new(74, 66), new(96, 26), new(97, -19), new(79, -60), new(44, -89), new(0, -99),
        new(-44, -89), new(-79, -60), new(-97, -19), new(-96, 26), new(-74, 66),
    ];

    private static readonly Vector2[] BluePlaces =
    [
        new(-87, 77), new(-97, 29), new(-97, -21), new(-90, -71), new(-50, -96), new(0, -97),
        new(50, -96), new(90, -71), new(97, -21), new(97, 29), new(87, 77),
    ];

    private static readonly Curve Opening = CurvaAnimazione.BackOut();

    private Vector2[] places = [];
    private Sprite plate = null!;
    private Sprite lit = null!;
    private Sprite late = null!;
    private Sprite dark = null!;
    private float opened;
    private int step;
    private float untilStep;

    public Side Side { get; set; }

    public bool IsOn { get; set; }

    public bool Thinks { get; set => Set(ref field, value); }

    /// <summary>How much of the turn's time is left, 0 to 1.</summary>
    public float TimeLeft
    {
        get;
        set
        {
            field = value;
            Lit = (int)MathF.Ceiling(value * RedPlaces.Length);
        }
    } = 1;

    /// <summary>The last lamps go off for a blink.</summary>
    public bool Blinks { get; set => Set(ref field, value); }

    private int Lit { get; set => Set(ref field, value); } = RedPlaces.Length;

    protected override void OnCreated()
    {
        IsTouchTarget = false;
        var look = FigureLook.Of(Side);
        places = Side == Side.Red ? RedPlaces : BluePlaces;
        (plate, lit, late, dark) = (look.Get("plate"), look.Get("lamp"), look.Get("lamp-late"), look.Get("lamp-out"));
    }

    protected override void OnFrame()
    {
        Set(ref opened, Math.Clamp(opened + (IsOn ? 1 : -1) * Clock.PlayDelta / OpeningTime, 0, 1));
        if (!IsOn || !Thinks) return;
        untilStep -= Clock.PlayDelta;
        if (untilStep > 0) return;
        untilStep = StepTime;
        Set(ref step, (step + 1) % 4);
    }

    protected override void Draw(SKCanvas canvas, Rect rect)
    {
        if (opened == 0) return;
        var size = Opening.Evaluate(opened);
        canvas.DrawPicture(plate, Vector2.Zero, size);
        for (var i = 0; i < places.Length; i++) canvas.DrawPicture(LampAt(i), places[i] * size, size);
    }

    private Sprite LampAt(int i)
    {
        if (Thinks) return (i + step) % 4 < 2 ? lit : dark;
        if (i < places.Length - Lit) return dark;
        if (Lit > Late) return lit;
        return Blinks ? dark : late;
    }
}
