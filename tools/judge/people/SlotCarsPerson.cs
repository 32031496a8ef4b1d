using Corvane.NPlayers.SlotCars;

/// <summary>
/// Lets go before each bend, and holds again as soon as the car won't get too fast before its end. Now and then they forget
/// a bend, and let go only when the car whines in it.
/// </summary>
[Plays("68_SLOTCARS")]
internal sealed class SlotCarsPerson(Seat seat) : Person(seat)
{
    /// <summary>The share of the bends that they don't think of, of what they miss elsewhere: every lap has the same ones.</summary>
    private const float Forgetting = 0.3f;

    /// <summary>The share of a bend's limit below which nobody waits any longer.</summary>
    private const float Crawl = 0.5f;

    private readonly Wander misjudgement = new(seat.Random, seat.Skill.Misjudges);

    private RaceTrackCurve? expected;
    private bool forgets;
    private float whinesSince;

    private RaceCar Car => Game.Get<SlotCarsController>()!.racingCars[Side];

    private bool HearsIt => Clock.RealNow - whinesSince > Skill.Reaction;

    protected override void Look()
    {
        misjudgement.Move();
        if (Car.Track.CurveAt(Car.Share) is not { } here || Car.CurrentSpeed <= here.MaxSpeedAllowed) whinesSince = Clock.RealNow;
        var (next, _) = Car.Track.NextCurve(Car.Share);
        if (next == expected) return;
        expected = next;
        forgets = Random.Happens(Forgetting * (1 - Skill.Notices));
    }

    protected override void Watch()
    {
        if (IsTimeToHold()) Hand.Hold(Screen.MiddleOf(Side), IsTimeToLetGo);
    }

    private bool IsTimeToHold()
    {
        var (curve, distance) = Car.Track.NextCurve(Car.Share);
        if (distance > 0) return !IsTimeToLetGo();
        return Car.CurrentSpeed < Crawl * curve.MaxSpeedAllowed || SpeedAfter(curve.End - Car.Share, Car.AccelerationForce) < curve.MaxSpeedAllowed;
    }

    private bool IsTimeToLetGo()
    {
        var (curve, distance) = Car.Track.NextCurve(Car.Share);
        return distance == 0 || forgets ? HearsIt : SpeedAfter(distance, Car.DecelerationForce) > curve.MaxSpeedAllowed;
    }

    /// <summary>As they judge it, a moment too early or too late.</summary>
    private float SpeedAfter(float way, float force)
    {
        var speed = Car.CurrentSpeed * (1 + misjudgement.Now.X);
        return MathF.Sqrt(MathF.Max(0, speed * speed + 2 * force * (way - Slip * speed)));
    }
}
