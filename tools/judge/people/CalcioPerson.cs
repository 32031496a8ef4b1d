using Corvane.Lumira.Calcio;

/// <summary>Runs behind the ball with whoever is nearest to it. When it flies at their own goal, they think of the keeper.</summary>
[Plays("57_CALCIO")]
internal sealed class CalcioPerson(Seat seat) : Person(seat)
{
    private const float StickReach = 100;
    private const float GoalLine = 16;
    private const float HalfGoal = 3;
    private const float Fast = 8;

    /// <summary>How far behind the ball they want to meet it.</summary>
    private const float Behind = 1.5f;

    private Runner chaser = null!;
    private bool isKeeping;

    private static ControllerCalcio Match => Game.Get<ControllerCalcio>()!;

    private Team Team => Match.squadre[Side];

    private Runner Keeper => Team.Runners[^1];

    protected override void Choose()
    {
        var ball = See(Match.palla);
        chaser = Team.Runners.SkipLast(1).MinBy(runner => Vector2.Distance(runner.Body.Position, ball.In(0)))!;
        isKeeping = ball.Speed.Y * Up < -Fast && ball.In(0).Y * Up < 0 && Notices();
    }

    protected override void Watch()
    {
        if (chaser is null) return;
        var ball = See(Match.palla);
        var way = isKeeping
            ? new Vector2(Crossing(ball) - Keeper.Body.Position.X, 0)
            : ball.In(0.1f) - new Vector2(0, Up * Behind) - chaser.Body.Position;
        var stick = Team.Stick.Owner;
        if (way.Length() > 0.5f) Hand.Steer(stick, Pixel(stick) + StickReach * Vector2.Normalize(way));
        else Hand.LetGo();
    }

    /// <summary>Where the ball will reach the goal line.</summary>
    private float Crossing(Sight ball)
    {
        var seconds = Math.Clamp((-Up * GoalLine - ball.In(0).Y) / ball.Speed.Y, 0, 2);
        return Math.Clamp(ball.In(seconds).X, -HalfGoal, HalfGoal);
    }
}
