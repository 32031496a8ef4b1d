using Corvane.Lumira.Stercorari;

/// <summary>Walks around the ball to its far side, and pushes it home.</summary>
[Plays("89_STERCORARI")]
internal sealed class StercorariPerson(Seat seat) : Person(seat)
{
    private const float StickReach = 100;

    /// <summary>Between the middles of a beetle and the ball when it goes around it.</summary>
    private const float Room = 1.15f;

    /// <summary>Between two who are in each other's way.</summary>
    private const float Nearness = 1.1f;

    private Vector2 way;

    private static ControllerStercorari Meadow => Game.Get<ControllerStercorari>()!;

    private Stercorario Me => Side == Side.Red ? Meadow.stercorarioRosso : Meadow.stercorarioBlu;

    private Stercorario Rival => Side == Side.Red ? Meadow.stercorarioBlu : Meadow.stercorarioRosso;

    protected override void Watch()
    {
        var stick = Me.joystick.Owner;
        var me = See(Me).In(0);
        Hand.Steer(stick, Pixel(stick) + StickReach * Dodge(me, Choose(me, See(Meadow.letame).In(0))));
    }

    /// <summary>Two who meet head-on pass each other on the right.</summary>
    private Vector2 Dodge(Vector2 me, Vector2 way)
    {
        var toRival = See(Rival).In(0) - me;
        return toRival.Length() < Nearness && Vector2.Dot(toRival, way) > 0.8f * toRival.Length() ? Rotations.Turn(way, -60) : way;
    }

    private Vector2 Choose(Vector2 me, Vector2 ball)
    {
        var home = Side.Forward * -Vector2.UnitY;
        var fromBall = me - ball;
        var behind = -Vector2.Dot(fromBall, home);
        var aside = fromBall.X == 0 ? Side.Forward : fromBall.X;
        if (behind > 0 && MathF.Abs(aside) < 0.35f * behind + 0.1f) way = Vector2.Normalize(ball + 0.3f * home - me);
        else if (behind > 0.7f) way = Vector2.Normalize(ball - Room * home - me);
        else way = Vector2.Normalize(ball + new Vector2(MathF.CopySign(Room, aside), 0) - 0.8f * home - me);
        return way;
    }
}
