using Corvane.Lumira.HammerHit;

/// <summary>Strikes to the arm's beat, once they have seen it pass upright.</summary>
[Plays("14_HAMMERHIT")]
internal sealed class HammerHitPerson(Seat seat) : Person(seat)
{
    /// <summary>Seconds from deciding to the strike.</summary>
    private const float HandTime = 0.05f;

    private float angle;
    private float? uprightAt;

    public override bool CanAct => base.CanAct && Match.touchInputButton.Owner.Active;

    private static ControllerHammerHit Match => Game.Get<ControllerHammerHit>()!;

    protected override void Look()
    {
        var last = angle;
        angle = Rotations.Difference(0, Match.pendulum.Transform.Angle);
        if (!Match.pendulum.Enabled) uprightAt = null;
        else if (angle * last < 0) uprightAt = Clock.RealNow;
    }

    protected override void Watch()
    {
        var beat = 0.5f / Match.pendulum.velocita;
        var late = (Clock.RealNow + HandTime + Slip - uprightAt) % beat;
        if (late >= 0 && late < Clock.FrameLength) Tap(Screen.Size / 2);
    }
}
