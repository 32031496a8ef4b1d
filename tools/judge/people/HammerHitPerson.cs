using Corvane.Lumira.HammerHit;

/// <summary>Strikes when the arm should be upright.</summary>
[Plays("8_HAMMERHIT")]
internal sealed class HammerHitPerson(Seat seat) : Person(seat)
{
    private const float FrameOfTheTouch = 0.02f;

    public override bool CanAct => base.CanAct && Match.touchInputButton.Owner.Active;

    private static ControllerHammerHit Match => Game.Get<ControllerHammerHit>()!;

    protected override void Watch()
    {
        var arm = See(Match.pendulum);
        var now = Rotations.Difference(0, arm.AngleIn(FrameOfTheTouch + Slip));
        var next = Rotations.Difference(0, arm.AngleIn(FrameOfTheTouch + Slip + Clock.FrameLength));
        if (now * next <= 0 && MathF.Abs(now) < 90) Tap(Screen.Size / 2);
    }
}
