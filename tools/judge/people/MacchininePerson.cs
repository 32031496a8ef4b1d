using Corvane.Lumira.Macchinina;

/// <summary>Holds a way for a while, towards the road that lies ahead then.</summary>
[Plays("55_MACCHININE")]
internal sealed class MacchininePerson(Seat seat) : Person(seat)
{
    private const float StickReach = 100;

    /// <summary>As a share of a lap.</summary>
    private const float LookAhead = 0.08f;

    private Vector2 way;

    protected override void Choose()
    {
        var car = Car;
        var place = See(car).In(Skill.Choice / 2);
        var road = car.controllerMacchinine.Track.Way;
        var goal = road.PointAlong(road.NearestTo(place.ToVector3()) + LookAhead).ToVector2();
        way = Vector2.Normalize(goal - place);
    }

    protected override void Watch()
    {
        var stick = Car.joystick.Owner;
        if (way != Vector2.Zero) Hand.Steer(stick, Pixel(stick) + StickReach * way);
    }

    private Macchinina Car
    {
        get
        {
            var game = Game.Get<ControllerMacchinine>()!;
            return Side == Side.Red ? game.macchininaRossa : game.macchininaBlu;
        }
    }
}
