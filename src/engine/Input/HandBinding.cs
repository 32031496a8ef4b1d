namespace Engine;

/// <summary>
/// Turns keys of one side's hand into a finger on the screen, which obeys the same rules as a real one:
/// what covers its place, covers it for the keys, too.
/// </summary>
public abstract class HandBinding : Component
{
    private bool pressing;

    public Side Side { get; set; }

    /// <summary>The object that the finger goes to.</summary>
    public SceneObject? Target { get; set; }

    /// <summary>Where the finger goes without a target, in the playfield's pixels; else to the middle of its side's half.</summary>
    public Vector2? Point { get; set; }

    /// <summary>The camera through which the target is meant, where several show it.</summary>
    public Camera? Camera { get; set; }

    /// <summary>The keys that it listens to.</summary>
    public abstract IEnumerable<HandKey> Keys { get; }

    internal int FingerId { get; private set; }

    protected Vector2 Place => PlaceOfTarget ?? Point ?? new Vector2(Screen.Width / 2, Screen.Height * (Side == Side.Red ? 0.25f : 0.75f));

    private Vector2? PlaceOfTarget
    {
        get
        {
            if (!Target.Exists()) return null;
            var place = Target.Transform is RectTransform element
                ? element.ToWorld(new Vector3(element.Rect.Center, 0))
                : Target.Transform.Position;
            if (Canvas.Of(Target.Transform) is { Space: CanvasSpace.Screen }) return new Vector2(place.X, place.Y);
            return (Camera.OrNone() ?? Camera.Showing(place, Target.Layer))?.WorldToScreen(place);
        }
    }

    /// <summary>Once a frame, before its touches are gathered.</summary>
    protected internal abstract void MoveFinger();

    protected internal override void OnEnabled() => FingerId = Hands.Add(this);

    protected internal override void OnDisabled()
    {
        Hands.Remove(this);
        if (pressing) Fingers.Release(FingerId, canceled: true);
        pressing = false;
    }

    protected bool IsDown(HandKey key) => Hands.IsDown(Side, key);

    /// <summary>The way that the keys show, as the player sees the playfield. Length 1 at most.</summary>
    protected Vector2 Direction(HandKey up, HandKey left, HandKey down, HandKey right)
    {
        var direction = new Vector2(
            (IsDown(right) ? 1 : 0) - (IsDown(left) ? 1 : 0),
            (IsDown(up) ? 1 : 0) - (IsDown(down) ? 1 : 0));
        if (direction == Vector2.Zero) return direction;
        return Vector2.Normalize(Screen.Turned ? new Vector2(-direction.Y, direction.X) : direction);
    }

    /// <summary>Puts the finger down, or moves it there when it already is.</summary>
    protected void Touch(Vector2 position)
    {
        if (pressing) Fingers.Move(FingerId, position);
        else Fingers.Press(FingerId, position);
        pressing = true;
    }

    protected void Lift()
    {
        if (pressing) Fingers.Release(FingerId);
        pressing = false;
    }
}
