using Corvane.NPlayers.Tennis;

/// <summary>
/// Sees where the ball will come and flutters about there. With the last flap they try to meet it with the middle of the
/// racket.
/// </summary>
[Plays("61_TENNIS")]
internal sealed class TennisPerson(Seat seat) : Person(seat)
{
    private const float Step = 0.02f;
    private const float Farthest = 3;

    /// <summary>Seconds that a flap carries upwards. The last one that counts need not come sooner.</summary>
    private const float FlapTime = 0.43f;

    /// <summary>Seconds by which they see that they will be too low.</summary>
    private const float Ahead = 0.15f;

    /// <summary>How high it carries, nearly.</summary>
    private const float Reach = 1.5f;

    /// <summary>Where they wait while the ball flies away: who is too low gets up sooner than who is too high comes down.</summary>
    private const float Waiting = -0.3f;

    // Between the lawn and the flags, for the middle of a ball.
    private const float Middle = 0.4f;
    private const float Room = 2.9f;

    /// <summary>The racket's height on the lawn.</summary>
    private const float Lowest = -1.7f;

    /// <summary>How a pig falls.</summary>
    private const float Fall = 18;

    /// <summary>Where a curve ends is harder to judge than where something goes straight ahead.</summary>
    private const float Curve = 4;

    private readonly Wander misjudgement = new(seat.Random, Curve * seat.Skill.Misjudges);

    private static ControllerTennis Tennis => Game.Get<ControllerTennis>()!;

    private PlayerTennis Me => Tennis.players[Side];

    protected override void Watch()
    {
        misjudgement.Move();
        var (height, time) = Foresee();
        height += misjudgement.Now.Y;
        var now = Me.racketNet.Position.Y;
        var isTime = time + Slip > FlapTime
            ? After(now, Me.Speed, MathF.Min(time - FlapTime, Ahead)) < height - Reach
            : MathF.Abs(After(now, Me.jumpForce, time + Slip) - height) < MathF.Abs(After(now, Me.Speed, time + Slip) - height);
        if (isTime) Tap(OwnHalf);
    }

    /// <summary>How high the ball will come to the racket, and in how many seconds. While it flies away, they wait in the middle.</summary>
    private (float Height, float Time) Foresee()
    {
        var ball = See(Tennis.ball);
        var (place, speed) = (ball.Place, ball.Speed);
        var end = Me.racketNet.Position.X;
        if (Tennis.ball.LastStriker == Me || speed.X * end < 0) return (Waiting, Farthest);
        if (speed.X == 0) return (place.Y, Farthest);
        var time = -Skill.Reaction;
        for (; time < Farthest && place.X * MathF.Sign(end) < MathF.Abs(end); time += Step)
        {
            speed += Step * Physics2D.Gravity;
            place += Step * speed;
            var fromMiddle = place.Y - Middle;
            if (fromMiddle * speed.Y > 0 && MathF.Abs(fromMiddle) > Room) speed.Y *= -1;
        }

        return (place.Y, MathF.Max(time, 0));
    }

    /// <summary>How high the racket is that long after it had that height and upward speed.</summary>
    private static float After(float height, float speed, float time) =>
        MathF.Max(Lowest, height + speed * time - Fall * time * time / 2);
}
