using Corvane.Lumira.Fireworks;

/// <summary>Waits until the rocket should point at the other house.</summary>
[Plays("94_FIREWORKS")]
internal sealed class FireworksPerson(Seat seat) : Person(seat)
{
    private const float FrameOfTheTouch = 0.02f;

    /// <summary>Degrees past the right direction at which they see that it is too late.</summary>
    private const float TooLate = 20;

    private readonly Vector2 place = Screen.MiddleOf(seat.Side);

    private static ControllerFireworks Night => Game.Get<ControllerFireworks>()!;

    private GirandolaRazzi Mine => Side == Side.Red ? Night.girandolaRossa : Night.girandolaBlu;

    protected override void Watch()
    {
        var wheel = See(Mine.girandola.Owner).AngleIn(FrameOfTheTouch + Slip);
        if (!Mine.isRazzoDisponibile) return;
        if (Side.Forward * Rotations.Difference(Mine.Transform.Angle, wheel) is >= 0 and < TooLate) Tap(place);
    }
}
