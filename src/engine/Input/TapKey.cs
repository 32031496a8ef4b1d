namespace Engine;

/// <summary>A key that touches one place for as long as it is held.</summary>
public sealed class TapKey : HandBinding
{
    private bool held;
    private double? arrival;

    public HandKey Key { get; set; } = HandKey.Action;

    /// <summary>
    /// Seconds that the finger takes to its place. Where the quicker choice wins, a key gets as many as a hand on the mouse
    /// needs.
    /// </summary>
    public float Reach { get; set; }

    public override IEnumerable<HandKey> Keys => [Key];

    protected internal override void MoveFinger()
    {
        var isDown = IsDown(Key);
        if (isDown && !held) arrival = Clock.RealNowExact + Reach;
        held = isDown;
        if (arrival <= Clock.RealNowExact)
        {
            // The finger stays where it went down, even when the target runs away.
            if (!IsTouching) Touch(Place);
            arrival = null;
        }
        else if (!isDown)
        {
            Lift();
        }
    }

    protected internal override void Rest()
    {
        base.Rest();
        (held, arrival) = (false, null);
    }
}
