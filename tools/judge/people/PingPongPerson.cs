using Corvane.NPlayers.PingPong;

/// <summary>Waits behind their end of the table, runs to where the ball will come, and swings into it.</summary>
[Plays("67_PINGPONG")]
internal sealed class PingPongPerson(Seat seat) : Person(seat)
{
    private const float Waiting = 16.5f;

    /// <summary>How far before the bat the swing begins.</summary>
    private const float SwingLength = 4.5f;

    /// <summary>How far to the side they swing at most, to place the ball.</summary>
    private const float WidestSwing = 4;

    private float aim;
    private bool isSwinging;

    private Pallina Ball => Game.Get<ControllerPingPong>()!.Ball;

    private Racchetta Bat => Side == Side.Red ? Ball.racchettaSud : Ball.racchettaNord;

    protected override void Watch()
    {
        var ball = See(Ball);
        var now = ball.In(0);
        var comes = ball.Speed.Y * Up < -1;
        if (Ball.isServing)
        {
            if (IsMine(Ball.giocatoreCheServe)) Serve(now);
            else GoTo(new Vector2(0, -Up * Waiting));
        }
        else if (!comes)
        {
            aim = Random.Normal(WidestSwing / 2);
            GoTo(new Vector2(0, -Up * Waiting));
        }
        else
        {
            var left = now.Y * Up + Waiting;
            if (left < SwingLength) Swing(now);
            else GoTo(new Vector2(ball.In(left / MathF.Abs(ball.Speed.Y)).X, -Up * Waiting));
        }
    }

    /// <summary>Draws back, and swings.</summary>
    private void Serve(Vector2 ball)
    {
        isSwinging = Bat.Transform.Position2D.Y * Up < (isSwinging ? ball.Y * Up : -Waiting + 1);
        if (isSwinging) Swing(ball);
        else GoTo(new Vector2(ball.X, -Up * Waiting));
    }

    private void Swing(Vector2 ball) => GoTo(ball + new Vector2(Math.Clamp(aim, -WidestSwing, WidestSwing), 3 * Up));

    private void GoTo(Vector2 place) => Hand.Steer(Bat.Owner, Pixel(place));
}
