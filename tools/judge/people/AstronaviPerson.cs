using Corvane.Lumira.Astronavi;

/// <summary>Steers at the star, and against the ship's drift; between two stars to the middle.</summary>
[Plays("7_ASTRONAVI")]
internal sealed class AstronaviPerson(Seat seat) : Person(seat)
{
    private const float Foresight = 0.4f;
    private const float StickReach = 100;

    protected override void Watch()
    {
        var game = Game.Get<ControllerAstronavi>()!;
        var ship = Side == Side.Red ? game.astronaveRosso : game.astronaveBlu;
        var goal = game.stella.Active ? See(game.stella).Place : Vector2.Zero;
        var way = goal - See(ship).In(Foresight);
        var stick = ship.joystick.Owner;
        Hand.Steer(stick, Pixel(stick) + Vector2.Normalize(way) * StickReach * MathF.Min(1, way.Length()));
    }
}
