using Corvane.NPlayers.Arkanoid;

/// <summary>Holds the paddle where the nearest ball that comes will cross its line.</summary>
[Plays("9_ARKANOID")]
internal sealed class ArkanoidPerson(Seat seat) : Person(seat)
{
    protected override void Watch()
    {
        var game = Game.Get<ControllerArkanoid>()!;
        var paddle = Side == Side.Red ? game.redPlayer : game.bluePlayer;
        var x = paddle.Transform.Position2D.X;
        var next = game.activeBallObjects.Transform.Children
            .Select(ball => See(ball.Owner))
            .Where(ball => ball.Speed.X * x > 0)
            .MinBy(ball => (x - ball.Place.X) / ball.Speed.X);
        var y = next is null ? 0 : Fold(next.Place.Y + next.Speed.Y * (x - next.Place.X) / next.Speed.X, game.dynamicObjectsTopEdge.Position.Y);
        Hand.Steer(paddle.Owner, Pixel(new Vector2(x, y)));
    }

    /// <summary>Where a ball comes that bounces off the walls at both sides.</summary>
    private static float Fold(float y, float wall)
    {
        var way = MathF.Abs((y + wall) % (4 * wall));
        return (way > 2 * wall ? 4 * wall - way : way) - wall;
    }
}
