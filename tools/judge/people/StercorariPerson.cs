using Corvane.Lumira.Stercorari;

/// <summary>Walks around the ball to its far side, and pushes it home.</summary>
[Plays("12_STERCORARI")]
internal sealed class StercorariPerson(Seat seat) : Person(seat)
{
    private const float StickReach = 100;

    /// <summary>Between the middles of a beetle and the ball when it goes around it.</summary>
    private const float Room = 1.15f;

    private Vector2 way;

    private static ControllerStercorari Meadow => Game.Get<ControllerStercorari>()!;

    private Stercorario Me => Side == Side.Red ? Meadow.stercorarioRosso : Meadow.stercorarioBlu;

    protected override void Watch()
    {
        var stick = Me.joystick.Owner;
        Hand.Steer(stick, Pixel(stick) + StickReach * Choose(See(Me).In(0), See(Meadow.letame).In(0)));
    }

    private Vector2 Choose(Vector2 me, Vector2 ball)
    {
        var home = Side.Forward * -Vector2.UnitY;
        var fromBall = me - ball;
        var behind = -Vector2.Dot(fromBall, home);
        var aside = fromBall.X;
        if (behind > 0 && MathF.Abs(aside) < 0.35f * behind + 0.1f) way = Vector2.Normalize(ball + 0.3f * home - me);
        else if (behind > 0.7f) way = Vector2.Normalize(ball - Room * home - me);
        else way = Vector2.Normalize(ball + new Vector2(MathF.CopySign(Room, aside), 0) - 0.8f * home - me);
        return way;
    }
}
