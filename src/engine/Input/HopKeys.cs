namespace Engine;

/// <summary>
/// A glove that hops from one thing that can be chosen to the next. The action key touches it; held, it drags what it
/// touches from hop to hop.
/// </summary>
public sealed class HopKeys : ChoosingKeys
{
    private bool drags;

    /// <summary>How fast it drags, in the playfield's pixels a second, so that a mouse is a match for it.</summary>
    public float DragSpeed { get; set; } = float.PositiveInfinity;

    protected internal override void MoveFinger()
    {
        if (!IsTouching) drags = false;
        base.MoveFinger();
    }

    protected override Vector2 Hold(Vector2 finger, Vector2 direction)
    {
        drags |= Hop();
        return drags && PlaceOf(Choice) is { } place ? Approach(finger, place, DragSpeed * Clock.FrameLength) : finger;
    }
}
