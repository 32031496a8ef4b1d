namespace Corvane.Lumira.Fishing;

/// <summary>
/// The keys of a rod. The action key flicks the hook out, aslant with a direction key. Held while the hook is out, it reels,
/// and the direction keys draw the hook aside, or flick it farther out.
/// </summary>
public sealed class RodKeys : HandBinding
{
    private const float FlickTime = 0.07f;
    private const float FlickLength = 140;

    /// <summary>Seconds until the hook is drawn aside fully.</summary>
    private const float Onset = 0.15f;

    /// <summary>How far aside the finger goes, in the playfield's pixels.</summary>
    private const float Reach = 320;

    /// <summary>How far home it goes with each step aside, so that a short tug is no cast.</summary>
    private const float Homewards = 0.5f;

    private Vector2 flick;
    private float? flickTime;
    private float lean;
    private bool wasDown;
    private bool wasAhead;

    public CannaDaPesca Rod { get; set; } = null!;

    /// <summary>Sideways in a cast, for each unit ahead.</summary>
    public float Slant { get; set; }

    public override HandGesture Gesture { get; set; } = HandGesture.Hold;

    public override IEnumerable<HandKey> Keys =>
        [HandKey.Up, HandKey.Left, HandKey.Down, HandKey.Right, HandKey.Action];

    public override IEnumerable<HandKey> KeysIn(FieldView view) => Keys.Where(key => key != HandKeys.Towards(view.WayHome(Side)));

    public override IEnumerable<HandMove> MovesIn(FieldView view) =>
        [new(HandGesture.Swipe, -view.WayHome(Side), HandKey.Action), new(HandGesture.Tug, Vector2.Zero, HandKey.Action)];

    protected override void MoveFinger()
    {
        var isDown = IsDown(HandKey.Action);
        var way = Direction(HandKey.Up, HandKey.Left, HandKey.Down, HandKey.Right);
        var isAhead = isDown && way.Y * Side.Forward > 0;
        if ((isDown && !wasDown && !Rod.IsOut) || (isAhead && !wasAhead))
        {
            flickTime = 0;
            flick = FlickLength * Vector2.Normalize(new Vector2(Slant * way.X, Side.Forward));
        }

        (wasDown, wasAhead) = (isDown, isAhead);
        if (flickTime is { } time) Flick(time);
        else if (isDown && Rod.IsOut) Reel(way.X);
        else Lift();
    }

    protected override void Rest()
    {
        base.Rest();
        flickTime = null;
        wasDown = wasAhead = false;
    }

    private void Flick(float time)
    {
        Touch(Screen.MiddleOf(Side) + flick * MathF.Min(1, time / FlickTime));
        flickTime = time + Clock.FrameLength;
        if (time < FlickTime) return;
        Lift();
        flickTime = null;
    }

    private void Reel(float aside)
    {
        if (!IsTouching) lean = 0;
        lean += Math.Clamp(aside - lean, -Clock.FrameLength / Onset, Clock.FrameLength / Onset);
        Touch(Screen.MiddleOf(Side) + Reach * new Vector2(lean, -Side.Forward * Homewards * MathF.Abs(lean)));
    }
}
