using Corvane.Lumira.Pittura;

/// <summary>Rolls where much isn't painted in their colour yet, and fetches tins that are near.</summary>
[Plays("90_PITTURA")]
internal sealed class PitturaPerson(Seat seat) : Person(seat)
{
    private const float StickReach = 100;
    private const int Ways = 12;

    /// <summary>How far ahead they look, in units of the world, and in steps of that length.</summary>
    private const float Foresight = 3;
    private const float Step = 0.6f;

    /// <summary>What a tin beside them is worth, in steps over the rival's colour.</summary>
    private const float TinValue = 6;

    private Vector2 way;

    private static ControllerPittura Hall => Game.Get<ControllerPittura>()!;

    private RulloPittura Roller => Hall.Rullo(Side.Giocatore);

    protected override void Choose()
    {
        var place = See(Roller).In(Skill.Choice / 2);
        way = Best(Enumerable.Range(0, Ways).Select(static i => Rotations.Direction(360f * i / Ways)), choice => Value(place, choice));
    }

    protected override void Watch()
    {
        var stick = Roller.joystick.Owner;
        if (way != Vector2.Zero) Hand.Steer(stick, Pixel(stick) + StickReach * way);
    }

    private float Value(Vector2 place, Vector2 choice)
    {
        var value = Vector2.Dot(choice, way);
        for (var ahead = 1.5f * Step; ahead < Foresight; ahead += Step) value += ValueAt(place + ahead * choice);
        if (!Hall.powerUpInCampo) return value;
        var tin = Hall.powerUp.Transform.Position2D - place;
        return value + TinValue * Vector2.Dot(choice, Vector2.Normalize(tin)) / MathF.Max(1, tin.Length() / 2);
    }

    /// <summary>What counts twice is the rival's colour: they lose what this side gains.</summary>
    private float ValueAt(Vector2 place)
    {
        if (!Hall.boxPowerUp.IsPositionInside(place.ToVector3())) return -1;
        var color = Hall.scriptCheDisegna.ColorAt(place);
        return color == default ? 1 : color.R > color.B == (Side == Side.Red) ? 0 : 2;
    }
}
