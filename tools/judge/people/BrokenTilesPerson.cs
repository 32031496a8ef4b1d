using Corvane.NPlayers.BrokenTiles;

/// <summary>Runs where much ice is left, turns before holes, and shoves a rival who stands before one.</summary>
[Plays("102_BROKENTILES")]
internal sealed class BrokenTilesPerson(Seat seat) : Person(seat)
{
    private const float StickReach = 100;
    private const int Ways = 12;

    /// <summary>How far ahead they look, in cubes, and in steps of that length.</summary>
    private const float Foresight = 3;
    private const float Step = 0.5f;

    /// <summary>How near a hole in their way makes them choose anew.</summary>
    private const float Fright = 0.9f;

    /// <summary>How near a rival has to be for a shove, and a hole behind them.</summary>
    private const float Arm = 1.5f;

    private Vector2 way;
    private float calmUntil;

    private static BrokenTilesController Jug => Game.Get<BrokenTilesController>()!;

    private SceneObject Stick => Game.Find($"{Side} stick")!.GetInChildren<JoystickMobile>()!.Owner;

    private Vector2 Place => See(Jug[Side]).In(0);

    protected override void Choose()
    {
        var toRival = See(Jug[Side.Other]).In(0) - Place;
        if (toRival.Length() < Arm && !Holds(Place + toRival + Vector2.Normalize(toRival)) && Notices()) way = Vector2.Normalize(toRival);
        else way = Best(Enumerable.Range(0, Ways).Select(static i => Rotations.Direction(360f * i / Ways)), choice => Value(Place, choice));
    }

    protected override void Watch()
    {
        if (Clock.Now > calmUntil && !Holds(Place + Fright * way))
        {
            calmUntil = Clock.Now + Skill.Reaction;
            Choose();
        }

        if (way != Vector2.Zero) Hand.Steer(Stick, Pixel(Stick) + StickReach * way);
    }

    /// <summary>The ice on the way, up to the first hole.</summary>
    private static float Value(Vector2 place, Vector2 choice)
    {
        var value = 0f;
        for (var ahead = Step; ahead <= Foresight && Holds(place + ahead * choice); ahead += Step)
        {
            var cube = Jug.GetTile(Jug.FindPlayerTileIndex(place + ahead * choice))!;
            value += cube.tileStates.Length - cube.state;
        }

        return value;
    }

    private static bool Holds(Vector2 place) => Jug.GetUnderlyingTiles(place).Any(cube => !cube.IsGivingWay);
}
