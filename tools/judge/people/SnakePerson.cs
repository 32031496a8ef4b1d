using Corvane.Lumira.Snake;

/// <summary>Turns where no scarf lies for a while, rather ahead than aside, and across the rival's way when there is a choice.</summary>
[Plays("82_SNAKE")]
internal sealed class SnakePerson(Seat seat) : Person(seat)
{
    private const float StickReach = 100;

    /// <summary>Seconds that they think ahead.</summary>
    private const float Foresight = 1.4f;

    private Vector2 way;

    /// <summary>Keys know eight.</summary>
    private int Ways => Hand is KeyHand ? 8 : 12;

    protected override void Choose()
    {
        var game = Game.Get<ControllerSnake>()!;
        var (mine, rival) = Side == Side.Red ? (game.serpenteRosso, game.serpenteBlu) : (game.serpenteBlu, game.serpenteRosso);
        var across = Vector2.Normalize(game.Field.Way(mine.Transform.Position2D, See(rival).In(1)));
        way = Best(Enumerable.Range(0, Ways).Select(i => Rotations.Direction(360f * i / Ways)), Rate);

        float Rate(Vector2 choice) =>
            4 * mine.TimeLeft(choice, rival, Foresight) + Vector2.Dot(choice, mine.Heading) + Vector2.Dot(choice, across) / 2 + Random.NextSingle();
    }

    protected override void Watch()
    {
        var stick = (Side == Side.Red ? Game.Get<ControllerSnake>()!.serpenteRosso : Game.Get<ControllerSnake>()!.serpenteBlu).joystick.Owner;
        if (way != Vector2.Zero) Hand.Steer(stick, Pixel(stick) + StickReach * way);
    }
}
