using Corvane.Lumira.Rigori;

/// <summary>Kicks anywhere into the goal. In goal it waits to see where the ball goes, or else trusts its luck as that is kicked.</summary>
[Plays("63_RIGORI")]
internal sealed class RigoriPerson(Seat seat) : Person(seat)
{
    /// <summary>Degrees from straight up, as far as nobody flicks too flatly.</summary>
    private const float Aside = 30;

    /// <summary>In the playfield's pixels.</summary>
    private const float Flick = 160;

    private float? actAt;
    private bool isGuessing;

    public override bool CanAct => base.CanAct && (IsKicker ? !Shootout.pallaLanciata : !Shootout.isDiving);

    private static ControllerRigori Shootout => Game.Get<ControllerRigori>()!;

    private bool IsKicker => IsMine(Shootout.turno);

    protected override void Watch()
    {
        if (IsKicker) return;
        Hand.Hover(Screen.MiddleOf(Side));
        if (!Shootout.isLaunching)
        {
            actAt = null;
            return;
        }

        if (actAt is null)
        {
            isGuessing = !Notices();
            actAt = Clock.RealNow + Random.Time(isGuessing ? Skill.Reaction : Skill.Choice);
        }

        if (Clock.RealNow < actAt) return;
        var side = isGuessing ? Random.Next(-1, 2) : MathF.Abs(Shootout.palla.Transform.Position.X) > 0.1f ? MathF.Sign(Shootout.palla.Transform.Position.X) : 0;
        if (side != 0) Go(side);
        actAt = float.PositiveInfinity;
    }

    protected override void Choose()
    {
        if (IsKicker) Go(Random.Next(-1, 2));
    }

    private void Go(int side)
    {
        var start = Screen.MiddleOf(Side);
        var end = start + Flick * Rotations.Direction(90 - Aside * side);
        if (Hand is KeyHand) Tap(end);
        else Hand.Drag(start, end);
    }
}
