namespace Engine;

/// <summary>
/// A glove that the direction keys send from one thing that can be chosen to the next in that direction. What the action
/// key does there is up to the kind of hand.
/// </summary>
public abstract class ChoosingKeys : HandBinding
{
    private const float SecondsToRepeat = 0.3f;
    private const float SecondsBetweenHops = 0.1f;

    /// <summary>Share of its way that the glove makes in a frame.</summary>
    private const float Glide = 0.5f;

    /// <summary>Where a glove covers neither a button's word nor that of the button below, in shares of the button.</summary>
    private static readonly Vector2 NearCorner = new(0.42f, -0.2f);

    private Glove? glove;
    private Vector2? place;
    private Vector2 shown;
    private Vector2 lastDirection;
    private Grasp grasp;
    private double nextHop;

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

    /// <summary>It goes to what is meant and taps there, or brings it home.</summary>
    public override IEnumerable<HandMove> MovesIn(FieldView view)
    {
        if (Gesture == HandGesture.Drag) return DirectionsTake ? HandMove.Pull(ShownWayIn(view)) : HandMove.Carry(ShownWayIn(view));
        var ways = KeysIn(view).Where(static key => key is HandKey.Left or HandKey.Down).ToList();
        return [.. ways.Select(static key => new HandMove(HandGesture.Point, key)), new(Gesture, ways[^1].Way, HandKey.Action)];
    }

    protected internal override void MoveFinger()
    {
        var direction = Direction(HandKey.Up, HandKey.Left, HandKey.Down, HandKey.Right);
        var acts = IsDown(HandKey.Action);
        var isOnly = Offered.Take(2).Count() == 1;
        grasp.Follow(acts, direction != Vector2.Zero, DirectionsTake && isOnly);
        if (!grasp.IsHeld) Lift();

        if (Hands.UsesMouse(Side) || (WaitsForDirection && direction == Vector2.Zero && (place is null || Choice is null)))
        {
            PutDown();
            return;
        }

        // Whoever comes back from the mouse sees the glove before it acts, unless only one thing can be meant.
        var isFirst = place is null;
        if (isWaiting) (place, Choice) = (Place, null);
        isWaiting &= direction == Vector2.Zero && !acts;
        var next = Tip;
        if (IsTouching)
        {
            next = Hold(next, direction);
        }
        else
        {
            if (Choice is null || !Offered.Contains(Choice)) Choice = Find(next);
            if (!isFirst) Hop(direction);
            next = PlaceOf(Choice) ?? next;
        }

        if (IsTouching || (grasp.IsHeld && !(acts && acted) && (isOnly || !isFirst) && Choice is not null)) Touch(next);
        var pointed = next + BesideWord();
        shown = isFirst || Vector2.Distance(shown, pointed) < 1 ? pointed : Vector2.Lerp(shown, pointed, Glide);

        // With nothing to choose, it would only hide what is to be seen.
        if (!IsTouching && (Choice is null || IsExplained?.Invoke() == true)) glove?.Hide();
        else (glove ??= new Glove(Owner, Side)).Show(shown, grasp.IsHeld);
        place = next;
        lastDirection = direction;
        acted = acts;
    }

    protected internal override void Rest()
    {
        base.Rest();
        glove?.Hide();
        grasp = default;
        Choice = null;
        place = null;
        isWaiting = true;
    }

    /// <summary>Where the finger goes from there while the action key is held.</summary>
    protected abstract Vector2 Hold(Vector2 finger, Vector2 direction);

    /// <summary>Goes on to the next choice when a direction key went down, and again and again while it stays so.</summary>
    protected bool Hop(Vector2 direction)
    {
        // A second key counts alone, so that two that are hit together hop around the corner.
        var added = new Vector2(
            direction.X * lastDirection.X > 0 ? 0 : direction.X,
            direction.Y * lastDirection.Y > 0 ? 0 : direction.Y);
        if (added == Vector2.Zero && (direction == Vector2.Zero || Clock.RealNowExact < nextHop)) return false;
        nextHop = Clock.RealNowExact + (added == Vector2.Zero ? SecondsBetweenHops : SecondsToRepeat);
        if (PlaceOf(Choice) is not { } from || Find(from, Vector2.Normalize(added == Vector2.Zero ? direction : added)) is not { } next) return false;
        Choice = next;
        return true;
    }

    /// <summary>Hides the glove. What it pulls goes back first, so that letting go of it does nothing.</summary>
    private void PutDown()
    {
        glove?.Hide();
        var home = PlaceOf(Choice);
        if (IsTouching && home is not null && place != home)
        {
            Touch(home.Value);
            place = home;
            return;
        }

        Lift();
        place = null;
    }

    /// <summary>From the middle of what is chosen to where the glove doesn't cover the word on it.</summary>
    private Vector2 BesideWord() =>
        Choice.Exists() && Choice.GetInChildren<Label>() is not null && Screen.PlaceOf(Choice, Camera, NearCorner) - PlaceOf(Choice) is { } way
            ? way
            : Vector2.Zero;

    /// <summary>The nearest choice; with a direction, the nearest in the quarter around it, or else roughly there.</summary>
    private SceneObject? Find(Vector2 from, Vector2 direction = default)
    {
        // Diagonals belong to up and down alone: left and right stay in their row, and there is a way to everything.
        var diagonals = MathF.Abs(Vector2.Dot(direction, Screen.Up)) > 0.5f ? 1 : -1;
        SceneObject? best = null;
        var (bestIsAhead, bestDistance) = (false, float.PositiveInfinity);
        foreach (var choice in Offered)
        {
            if (PlaceOf(choice) is not { } there) continue;
            var way = there - from;
            var (ahead, aside) = (Vector2.Dot(way, direction), way.X * direction.Y - way.Y * direction.X);
            if (direction != Vector2.Zero && ahead <= MathF.Max(1, MathF.Abs(aside) / 3)) continue;

            var isAhead = MathF.Abs(aside) <= ahead + diagonals;
            if (isAhead == bestIsAhead ? way.Length() >= bestDistance : bestIsAhead) continue;
            (best, bestIsAhead, bestDistance) = (choice, isAhead, way.Length());
        }

        return best;
    }
}
