namespace Engine;

/// <summary>
/// Turns keys of one side's hand into a finger on the screen, which obeys the same rules as a real one:
/// what covers its place, covers it for the keys, too.
/// </summary>
public abstract class HandBinding : Component
{
    public Side Side { get; set; }

    /// <summary>The object that the finger goes to.</summary>
    public SceneObject? Target { get; set; }

    /// <summary>Where the finger goes without a target, in the playfield's pixels; else to the middle of its side's half.</summary>
    public Vector2? Point { get; set; }

    /// <summary>The camera through which the target is meant, where several show it.</summary>
    public Camera? Camera { get; set; }

    /// <summary>The keys that it listens to.</summary>
    public abstract IEnumerable<HandKey> Keys { get; }

    /// <summary>Play does without its keys, so nobody is shown them beforehand.</summary>
    public bool IsExtra { get; set; }

    /// <summary>What people are told to do. A key that does nothing before it is held needs to say so.</summary>
    public virtual HandGesture Gesture { get; set; }

    /// <summary>A line of the playfield, where only the directions along it count.</summary>
    public Vector2? Line { get; set; }

    /// <summary>Which way of the playfield people are shown, where it isn't the one that goes without saying.</summary>
    public Vector2? ShownWay { get; set; }

    /// <summary>Where its finger is, or would go down now, in the playfield's pixels.</summary>
    public virtual Vector2 Tip => Place;

    /// <summary>Its finger is down.</summary>
    public bool IsTouching { get; private set; }

    /// <summary>What it leads to still has to be dragged.</summary>
    internal virtual bool OnlyChooses => false;

    internal int FingerId { get; private set; }

    /// <summary>The finger is its own, and down.</summary>
    public bool Holds(int fingerId) => IsTouching && FingerId == fingerId;

    /// <summary>Where the thing is that somebody with the mouse would take over from them, if any.</summary>
    internal virtual Vector2? Held => IsTouching ? Tip : null;

    /// <summary>Fingers take hold of it so near to its middle, in the playfield's pixels.</summary>
    protected virtual float Grip => 150;

    protected Vector2 Place => PlaceOf(Target) ?? Point ?? Screen.MiddleOf(Side);

    /// <summary>A finger that goes down there takes hold of the same thing.</summary>
    internal bool HoldsAt(Vector2 place) => Held is { } thing && Vector2.Distance(thing, place) < Grip;

    /// <summary>The keys that count where the playfield lies like that.</summary>
    public virtual IEnumerable<HandKey> KeysIn(FieldView view) =>
        Keys.Where(key => Line is not { } line || key.Way == Vector2.Zero || Vector2.Dot(key.Way, view.Upright(line)) != 0);

    /// <summary>What people are shown of it, one after the other.</summary>
    public virtual IEnumerable<HandMove> MovesIn(FieldView view) => KeysIn(view).Select(key => new HandMove(Gesture, key));

    /// <summary>Home, unless another way is to be shown.</summary>
    protected Vector2 ShownWayIn(FieldView view) => ShownWay is { } way ? view.Upright(way) : view.WayHome(Side);

    /// <summary>Once a frame, before its touches are gathered.</summary>
    protected internal abstract void MoveFinger();

    /// <summary>Takes the finger away: the binding is switched off, or the other side is in turn.</summary>
    protected internal virtual void Rest()
    {
        if (IsTouching) Fingers.Release(FingerId, canceled: true);
        IsTouching = false;
    }

    protected internal override void OnEnabled() => FingerId = Hands.Add(this);

    protected internal override void OnDisabled()
    {
        Hands.Remove(this);
        Rest();
    }

    /// <summary>The middle of an object, in the playfield's pixels.</summary>
    protected Vector2? PlaceOf(SceneObject? item) => item.Exists() ? Screen.PlaceOf(item, Camera) : null;

    /// <summary>The side's owner plays without keys, and needs to see nothing that they lead.</summary>
    protected bool PlaysWithoutKeys => Presses.PlaysWithoutKeys(Side);

    protected bool IsDown(HandKey key) => Hands.IsDown(Side, key);

    /// <summary>The way that the keys show, as the player sees the playfield. Length 1 at most.</summary>
    protected Vector2 Direction(HandKey up, HandKey left, HandKey down, HandKey right)
    {
        var direction = new Vector2(
            (IsDown(right) ? 1 : 0) - (IsDown(left) ? 1 : 0),
            (IsDown(up) ? 1 : 0) - (IsDown(down) ? 1 : 0));
        if (direction == Vector2.Zero) return direction;
        return Vector2.Normalize(Screen.IsLying ? new Vector2(-direction.Y, direction.X) : direction);
    }

    protected static Vector2 Approach(Vector2 from, Vector2 to, float step)
    {
        var way = to - from;
        return way.Length() <= step ? to : from + Vector2.Normalize(way) * step;
    }

    /// <summary>Puts the finger down, or moves it there when it already is.</summary>
    protected void Touch(Vector2 position)
    {
        if (IsTouching) Fingers.Move(FingerId, position);
        else Fingers.Press(FingerId, position, Side);
        IsTouching = true;
    }

    protected void Lift()
    {
        if (IsTouching) Fingers.Release(FingerId);
        IsTouching = false;
    }
}
