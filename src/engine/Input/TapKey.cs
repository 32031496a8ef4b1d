namespace Engine;

/// <summary>A key that touches one place for as long as it is held.</summary>
public sealed class TapKey : HandBinding
{
    private double? landing;
    private bool wasDown;

    public HandKey Key { get; set; } = HandKey.Action;

    /// <summary>
    /// Seconds until its finger is there when two play. Without them a key would beat every hand that must find its way on
    /// the screen.
    /// </summary>
    public float Way { get; set; }

    public override IEnumerable<HandKey> Keys => [Key];

    protected internal override void MoveFinger()
    {
        var isDown = IsDown(Key);
        if (isDown && !wasDown) landing = Clock.RealNowExact + (Hands.OnePlayer ? 0 : Way);
        wasDown = isDown;
        if (landing is null)
        {
            if (!isDown) Lift();
        }
        else if (Clock.RealNowExact >= landing)
        {
            // The finger stays where it went down, even when the target runs away.
            Touch(Place);
            landing = null;
        }
    }

    protected internal override void Rest()
    {
        base.Rest();
        landing = null;
        wasDown = false;
    }
}
