using Corvane.Lumira.PullTheRope;

/// <summary>Taps one spot as fast as the hand goes.</summary>
[Plays("31_PULLTHEROPE")]
internal sealed class PullTheRopePerson(Seat seat) : Person(seat)
{
    /// <summary>Seconds between two taps of a fresh hand that has all the skill there is.</summary>
    private const float Fastest = 0.14f;

    private float nextTap;

    public override bool CanAct => base.CanAct && Match.isGameRunning;

    private static ControllerPullTheRope Match => Game.Get<ControllerPullTheRope>()!;

    protected override void Watch()
    {
        if (Clock.RealNow < nextTap) return;
        nextTap = Clock.RealNow + Fastest + MathF.Abs(Slip);
        Tap(OwnHalf);
    }
}
