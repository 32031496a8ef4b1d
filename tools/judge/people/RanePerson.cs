using Corvane.Lumira.Rane;

/// <summary>Jumps when the frog should look at a pad behind an insect or, after a while, at any pad.</summary>
[Plays("37_RANE")]
internal sealed class RanePerson(Seat seat) : Person(seat)
{
    private const float FrameOfTheTouch = 0.02f;
    private const float Patience = 2.5f;

    private float lastJump;
    private float landing;

    public override bool CanAct => base.CanAct && Frog.IsReady;

    private static ControllerRane Pond => Game.Get<ControllerRane>()!;

    private Rana Frog => Side == Side.Red ? Pond.ranaRossa : Pond.ranaBlu;

    /// <summary>Those with quick eyes see during a jump where the frog will look. Others have to look first.</summary>
    private bool KnowsItsWay => Skill.Reaction < Frog.velocitaSalto || Clock.RealNow > landing + Skill.Choice;

    protected override void Look()
    {
        if (!Frog.IsReady) landing = Clock.RealNow;
    }

    protected override void Watch()
    {
        if (!KnowsItsWay) return;
        var ahead = Rotations.Direction(90 + See(Frog).AngleIn(FrameOfTheTouch + Slip));
        if (!Meets(ahead, Frog.layerMaskNinfee)) return;
        if (!Meets(ahead, Frog.layerMaskInsetti) && Clock.RealNow < lastJump + Patience) return;
        lastJump = Clock.RealNow;
        Tap(new Vector2(Screen.Width / 2, Screen.Height * (Side == Side.Red ? 0.2f : 0.8f)));
    }

    /// <summary>Nobody aims at the very edge of a thing.</summary>
    private bool Meets(Vector2 ahead, ulong layer) =>
        Physics2D.CircleCast(Frog.Transform.Position2D + ahead, 0, ahead, Frog.distanzaMassimaSalto - 0.5f, layer) is not null;
}
