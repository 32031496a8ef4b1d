namespace Engine;

/// <summary>A key that touches one place for as long as it is held.</summary>
public sealed class TapKey : HandBinding
{
    public HandKey Key { get; set; } = HandKey.Action;

    public override IEnumerable<HandKey> Keys => [Key];

    protected internal override void MoveFinger()
    {
        // The finger stays where it went down, even when the target runs away.
        if (!IsDown(Key)) Lift();
        else if (!IsTouching) Touch(Place);
    }
}
