using Corvane.Lumira.AirHockey;

/// <summary>Waits before the goal for what comes, and strikes what lies in their own half at the other goal.</summary>
[Plays("2_AIRHOCKEY")]
internal sealed class AirHockeyPerson(Seat seat) : Person(seat)
{
    private const float GoalLine = 10.3f;
    private const float Guard = 8;
    private const float Slow = 9;

    /// <summary>A puck that stays this near to where it was doesn't move.</summary>
    private const float Still = 0.5f;

    /// <summary>Seconds for which they push a puck that is stuck in a corner, and then let go of it, in turns.</summary>
    private const float Push = 1;

    private Vector2 lastPlace;
    private float movedAt;

    private ControllerHockey Hockey => Game.Get<ControllerHockey>()!;

    private HockeyPaddle Paddle => Side == Side.Red ? Hockey.paddleRosso : Hockey.paddleBlu;

    private bool LetsGo => (Clock.RealNow - movedAt) % (2 * Push) > Push;

    protected override void Look()
    {
        var place = See(Hockey.puck).Place;
        if (Vector2.Distance(place, lastPlace) > Still) (lastPlace, movedAt) = (place, Clock.RealNow);
    }

    protected override void Watch()
    {
        var puck = See(Hockey.puck);
        var ahead = puck.In(0);
        var comes = puck.Speed.Y * Up < 0;
        var mine = ahead.Y * Up < 0;
        if (LetsGo) Hand.Steer(Paddle.Owner, Pixel(new Vector2(0, -Up * Guard)));
        else if (mine && (puck.Speed.Length() < Slow || !comes)) Strike(ahead);
        else if (comes) Hand.Steer(Paddle.Owner, Pixel(new Vector2(Crossing(ahead, puck.Speed), -Up * Guard)));
        else Hand.Steer(Paddle.Owner, Pixel(new Vector2(ahead.X / 3, -Up * Guard)));
    }

    /// <summary>Gets behind the puck, then goes through it.</summary>
    private void Strike(Vector2 puck)
    {
        var way = Vector2.Normalize(new Vector2(0, Up * GoalLine) - puck);
        var paddle = Paddle.Transform.Position2D;
        var behind = Vector2.Dot(puck - paddle, way);
        var aside = (puck - paddle - way * behind).Length();
        Hand.Steer(Paddle.Owner, Pixel(behind > 0.5f && aside < 0.7f ? puck + way : puck - way * 2.5f));
    }

    /// <summary>Where the puck will cross the guarded line, rails included.</summary>
    private static float Crossing(Vector2 puck, Vector2 speed)
    {
        const float width = 4.3f;
        var x = puck.X + speed.X * MathF.Abs((MathF.Sign(speed.Y) * Guard - puck.Y) / speed.Y);
        var folded = MathF.Abs((x + width) % (4 * width));
        return Math.Clamp((folded > 2 * width ? 4 * width - folded : folded) - width, -2.7f, 2.7f);
    }
}
