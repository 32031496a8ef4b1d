using Corvane.Lumira.HotPotato;

/// <summary>Lets go at the moment in which the holder should face the next one.</summary>
[Plays("17_HOTPOTATO")]
internal sealed class HotPotatoPerson(Seat seat) : Person(seat)
{
    /// <summary>Degrees past the next one at which it still seems worth a try.</summary>
    private const float TooLate = 60;

    /// <summary>Nobody lets go before that many degrees.</summary>
    private const float TooEarly = 120;

    /// <summary>Seconds that a finger needs to go down.</summary>
    private const float PressTime = 0.05f;

    public override bool CanAct => base.CanAct && Holder is not null;

    private Character? Holder => Array.Find(HotPotatoController.instance.characters, character => character.hasBall && IsMine(character.color));

    protected override void Watch()
    {
        foreach (var character in HotPotatoController.instance.characters) See(character);
        if (Holder is not { isFirst: false, totalRotated: > TooEarly } holder) return;
        var past = Rotations.Difference(See(holder).AngleIn(PressTime + Slip), holder.aimingEulerAngle);
        if (past is >= 0 and < TooLate) Tap(OwnHalf);
    }

    protected override void Choose()
    {
        if (Holder is { isFirst: true }) Tap(OwnHalf);
    }
}
