using Corvane.Lumira.Rigori;

/// <summary>Kicks anywhere into the goal. In goal it trusts its eyes, or else its luck.</summary>
[Plays("12_RIGORI")]
internal sealed class RigoriPerson(Seat seat) : Person(seat)
{
    /// <summary>Degrees from straight up, as far as nobody flicks too flatly.</summary>
    private const float Aside = 30;

    /// <summary>In the playfield's pixels.</summary>
    private const float Flick = 160;

    private float? actAt;

    /// <summary>In this turn it waits to see where the ball goes.</summary>
    private bool? isPatient;

    public override bool CanAct => base.CanAct && (IsKicker ? !Shootout.pallaLanciata : !Shootout.isDiving);

    private static ControllerRigori Shootout => Game.Get<ControllerRigori>()!;

    private bool IsKicker => IsMine(Shootout.turno);

    protected override void Look()
    {
        if (!Shootout.canTap) (actAt, isPatient) = (null, null);
        else if (Shootout.isLaunching && !IsKicker) actAt ??= Clock.RealNow + Random.Time(Skill.Choice);
    }

    protected override void Watch()
    {
        if (isPatient is false) return;
        Hand.Hover(Screen.MiddleOf(Side));
        if (Clock.RealNow < actAt || actAt is null) return;
        var side = Shootout.palla.Transform.Position.X;
        if (MathF.Abs(side) > 0.1f) Go(MathF.Sign(side));
        isPatient = false;
    }

    protected override void Choose()
    {
        if (!IsKicker)
        {
            if (isPatient is not null) return;
            isPatient = Notices();
            if (isPatient.Value) return;
        }

        Go(Random.Next(-1, 2));
    }

    private void Go(int side)
    {
        var start = Screen.MiddleOf(Side);
        var end = start + Flick * Rotations.Direction(90 - Aside * side);
        if (Hand is KeyHand) Tap(end);
        else Hand.Drag(start, end);
    }
}
