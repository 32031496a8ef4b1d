using Corvane.Lumira.Pirati;

/// <summary>Holds the umbrella where the ball that arrives first will cross its line.</summary>
[Plays("93_PIRATI")]
internal sealed class PiratiPerson(Seat seat) : Person(seat)
{
    /// <summary>From the middle to where balls bounce.</summary>
    private const float Edge = 3.94f;

    protected override void Watch()
    {
        var game = Game.Get<ControllerPirati>()!;
        var ship = Side == Side.Red ? game.naveRossa : game.naveBlu;
        var y = ship.scudo.Position.Y;
        var next = game.poolPalleCannone.oggettiPool
            .Where(ball => ball.Active)
            .Select(See)
            .Where(ball => ball.Speed.Y * Side.Forward < 0 && (ball.Place.Y - y) * Side.Forward > 0)
            .MinBy(ball => (y - ball.Place.Y) / ball.Speed.Y);
        var x = next is null ? 0 : Fold(next.Place.X + next.Speed.X * (y - next.Place.Y) / next.Speed.Y);
        Hand.Steer(ship.scudo.Owner, Pixel(new Vector2(x, y)));
    }

    private static float Fold(float x)
    {
        var way = MathF.Abs((x + Edge) % (4 * Edge));
        return (way > 2 * Edge ? 4 * Edge - way : way) - Edge;
    }
}
