using Corvane.Lumira.Macchinina;

/// <summary>Steers to the middle of the road a little ahead.</summary>
[Plays("12_MACCHININE")]
internal sealed class MacchininePerson(Seat seat) : Person(seat)
{
    private const float Foresight = 0.15f;
    private const float StickReach = 100;

    /// <summary>As a share of a lap.</summary>
    private const float LookAhead = 0.08f;

    protected override void Watch()
    {
        var game = Game.Get<ControllerMacchinine>()!;
        var car = Side == Side.Red ? game.macchininaRossa : game.macchininaBlu;
        var place = See(car).In(Foresight);
        var road = game.Track.Middle;
        var goal = road.PointAlong(road.NearestTo(place.ToVector3()) + LookAhead).ToVector2();
        var stick = car.joystick.Owner;
        Hand.Steer(stick, Pixel(stick) + StickReach * Vector2.Normalize(goal - place));
    }
}
