namespace Engine;

/// <summary>
/// A glove that the direction keys send from one thing that can be chosen to the next in that direction. What the action
/// key does there is up to the kind of hand.
/// </summary>
public abstract class ChoosingKeys : HandBinding
{
    /// <summary>Where a glove covers neither a button's word nor that of the button below, in shares of the button.</summary>
    private static readonly Vector2 NearCorner = new(0.42f, -0.2f);

    private Glove? glove;
    private Vector2? place;
    private Grasp grasp;
    private HopTimer timer;

    /// <summary>Where the direction keys lead on to in this frame; zero for nowhere.</summary>
    private Vector2 hop;

    /// <summary>No key has been used since the glove came up: it stays with what lies nearest to its place.</summary>
    private bool isWaiting = true;
    private bool acted;

    /// <summary>What can be chosen now, which may be nothing; without it, the target alone. It is asked in every frame.</summary>
    public Func<IEnumerable<SceneObject>>? Choices { get; set; }

    /// <summary>Another hand shows what to do. Until it has gone, the glove is seen only while it touches something.</summary>
    public Func<bool>? IsExplained { get; set; }

    /// <summary>
    /// Where only one thing can be chosen, a direction takes hold of it, as the action key does, and that one lets go of it.
    /// </summary>
    public bool DirectionsTake { get; set; }

    /// <summary>The glove comes with the first direction, because it could be taken for the answer.</summary>
    public bool WaitsForDirection { get; set; }

    /// <summary>Where the glove is.</summary>
    public SceneObject? Choice { get; private set; }

    /// <summary>Where the glove can go now.</summary>
    public IEnumerable<SceneObject> Offered => Choices?.Invoke() ?? (Target.Exists() ? [Target] : []);

    /// <summary>The keys choose, not the mouse.</summary>
    public bool IsInHand => place is not null;

    public override Vector2 Tip => place ?? Place;

    public override IEnumerable<HandKey> Keys => [HandKey.Up, HandKey.Left, HandKey.Down, HandKey.Right, HandKey.Action];

    internal override bool OnlyChooses => Gesture == HandGesture.Drag && !IsTouching && !IsDown(HandKey.Action);

    private bool HasOneChoice => Offered.Take(2).Count() == 1;

    /// <summary>It goes to what is meant and taps there, or brings it home.</summary>
    public override IEnumerable<HandMove> MovesIn(FieldView view)
    {
        if (Gesture == HandGesture.Drag) return DirectionsTake ? HandMove.Pull(ShownWayIn(view)) : HandMove.Carry(ShownWayIn(view));
        var ways = KeysIn(view).Where(static key => key is HandKey.Left or HandKey.Down).ToList();
        return [.. ways.Select(static key => new HandMove(HandGesture.Point, key)), new(Gesture, ways[^1].Way, HandKey.Action)];
    }

    /// <summary>The choice to which a direction leads from another one, if any.</summary>
    /// <param name="direction">As whoever looks at the window sees it.</param>
    /// <param name="onlyAhead">It doesn't lead to what lies far aside.</param>
    public SceneObject? NextTo(SceneObject choice, Vector2 direction, bool onlyAhead = false)
    {
        if (PlaceOf(choice) is not { } from) return null;
        if (onlyAhead) return Find(HopDistance.Ahead, direction);

        // Whoever has nothing beside them leaves their row to the left and right, too.
        return Find(HopDistance.Of, direction) ?? (Find(HopDistance.Of, -direction) is null ? Find(HopDistance.Anywhere, direction) : null);

        SceneObject? Find(Func<Vector2, Vector2, float> distance, Vector2 direction) =>
            FindNearest(there => distance(Screen.Upright(there - from), direction));
    }

    protected internal override void MoveFinger()
    {
        var direction = Direction(HandKey.Up, HandKey.Left, HandKey.Down, HandKey.Right);
        var acts = IsDown(HandKey.Action);
        hop = timer.Follow(direction);
        grasp.Follow(acts, direction != Vector2.Zero, DirectionsTake && HasOneChoice);
        if (!grasp.IsHeld) Lift();

        var isAwaited = WaitsForDirection && direction == Vector2.Zero && (place is null || Choice is null);
        if (PlaysWithoutKeys || isAwaited) PutDown();
        else Lead(direction, begins: grasp.IsHeld && !(acts && acted));
        acted = acts;
    }

    protected internal override void Rest()
    {
        // The glove comes back where it was.
        Point = place ?? Point;
        PutDown();
        Choice = null;
        isWaiting = true;
    }

    /// <summary>Where the finger goes from there while the action key is held.</summary>
    protected abstract Vector2 Hold(Vector2 finger, Vector2 direction);

    /// <summary>Goes on to the next choice if a direction key leads there now.</summary>
    protected bool Hop()
    {
        // Of two keys hit together for a diagonal, the first may have led to its end already.
        if (hop == Vector2.Zero || !Choice.Exists() || NextTo(Choice, Screen.Upright(hop), onlyAhead: timer.IsSecondOfTwo) is not { } next) return false;
        Choice = next;
        return true;
    }

    /// <param name="begins">It would take hold of something now.</param>
    private void Lead(Vector2 direction, bool begins)
    {
        // Whoever comes back from the mouse sees the glove before it acts, unless only one thing can be meant.
        var isFirst = place is null;
        if (isWaiting) (place, Choice) = (Place, null);
        isWaiting &= !grasp.IsHeld && direction == Vector2.Zero;
        place = IsTouching ? Hold(Tip, direction) : Choose(hops: !isFirst);
        if (IsTouching || (begins && Choice is not null && (!isFirst || HasOneChoice))) Touch(Tip);
        Show();
    }

    /// <summary>Where the finger points with nothing in hand.</summary>
    private Vector2 Choose(bool hops)
    {
        var from = Tip;
        if (Choice is null || !Offered.Contains(Choice)) Choice = FindNearest(there => Vector2.Distance(from, there));
        if (hops) Hop();
        return PlaceOf(Choice) ?? from;
    }

    /// <summary>None where all are infinitely far.</summary>
    private SceneObject? FindNearest(Func<Vector2, float> distanceTo)
    {
        var (nearest, least) = ((SceneObject?)null, float.PositiveInfinity);
        foreach (var choice in Offered)
        {
            if (PlaceOf(choice) is { } there && distanceTo(there) is var distance && distance < least) (nearest, least) = (choice, distance);
        }

        return nearest;
    }

    /// <summary>Hides the glove, and lets go of nothing.</summary>
    private void PutDown()
    {
        base.Rest();
        glove?.Hide();
        grasp = default;
        place = null;
    }

    /// <summary>With nothing to choose, the glove would only hide what is to be seen.</summary>
    private void Show()
    {
        if (!IsTouching && (Choice is null || IsExplained?.Invoke() == true)) glove?.Hide();
        else (glove ??= new Glove(Owner, Side)).GlideTo(Tip + BesideWord(), grasp.IsHeld);
    }

    /// <summary>From the middle of what is chosen to where the glove doesn't cover the word on it.</summary>
    private Vector2 BesideWord() =>
        Choice.Exists() && Choice.GetInChildren<Label>() is not null && Screen.PlaceOf(Choice, Camera, NearCorner) - PlaceOf(Choice) is { } way
            ? way
            : Vector2.Zero;
}
