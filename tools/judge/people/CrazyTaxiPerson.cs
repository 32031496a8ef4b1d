using Corvane.NPlayers.CrazyTaxi;

/// <summary>
/// Looks at the next row of cars, goes to the nearest free lane, and jumps where there is none. Now and then both looks at a
/// row miss it.
/// </summary>
[Plays("69_CRAZYTAXI")]
internal sealed class CrazyTaxiPerson(Seat seat) : Person(seat)
{
    /// <summary>In the playfield's pixels.</summary>
    private const float Flick = 90;

    /// <summary>Seconds before they meet a row when they look at it, and when it is too late to give way.</summary>
    private const float Foresight = 1.6f;
    private const float TooLate = 0.2f;

    private int row = -1;
    private int lane;
    private bool jumps;
    private float actAt;

    private static new CrazyTaxiController Game => Person.Game.Get<CrazyTaxiController>()!;

    private CrazyTaxiEntity Car => Side == Side.Red ? Game.redCar : Game.blueCar;

    private CrazyTaxiObstacleManager Road => Person.Game.GetAllInChildren<CrazyTaxiObstacleManager>().First(manager => manager.car == Car);

    protected override void Watch()
    {
        Hand.Hover(Screen.MiddleOf(Side));
        var cars = Road.GetInfrontObstacles();

        // Whoever has hit a row sees it anew.
        if (Car.isStunned) row = -1;
        if (cars.Count == 0 || Car.isStunned) return;
        var time = TimeTo(cars[0]);
        if (cars[0].waveID != row && time < Foresight) Decide(cars);
        if (cars[0].waveID != row || Clock.RealNow < actAt) return;
        if (jumps)
        {
            if (time + Slip > Game.settings.carSettings.jumpDuration / 2 + FlickTime) return;
            jumps = false;
            Go(0);
        }
        else if (lane != Car.currentLane && time > TooLate)
        {
            Go(MathF.Sign(lane - Car.currentLane));
        }
    }

    /// <summary>Seconds from when they begin to flick until the taxi obeys, as they have learnt.</summary>
    private float FlickTime => Hand is FingerHand ? 0.11f : Hands.OnePlayer ? 0.06f : 0.1f;

    /// <summary>Whoever has just been stopped still speeds up, and knows it.</summary>
    private float TimeTo(CrazyTaxiObstacleInformation car)
    {
        var traffic = Game.Traffic.currentVelocity;
        var way = car.GetRealPosition(Game.currentTime, traffic, Side) - Car.position;
        var speed = Car.velocity - traffic;
        if (Car.velocity >= Car.currentMaxVelocity) return way / speed;
        var gain = Game.settings.carSettings.acceleration;
        return (MathF.Sqrt(speed * speed + 2 * gain * MathF.Max(0, way)) - speed) / gain;
    }

    private void Decide(List<CrazyTaxiObstacleInformation> cars)
    {
        (row, lane, jumps) = (cars[0].waveID, Car.currentLane, false);
        actAt = Clock.RealNow + Random.Time(Skill.Choice);
        if (!cars.Exists(car => car.lane == lane) || !(Notices() || Notices())) return;
        jumps = cars.Count == 3;
        if (!jumps) lane = Enumerable.Range(0, 3).Where(free => !cars.Exists(car => car.lane == free)).MinBy(free => Math.Abs(free - lane));
    }

    /// <summary>Flicks to a side, or up.</summary>
    private void Go(int way)
    {
        var start = Screen.MiddleOf(Side);
        var up = Screen.Up;
        var end = start + Flick * (way == 0 ? up : way * new Vector2(up.Y, -up.X));
        if (Hand is KeyHand) Tap(end);
        else Hand.Drag(start, end);
    }
}
