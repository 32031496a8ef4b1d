using Corvane.NPlayers.SlotCars;

/// <summary>Lets go before each bend, and dabs at the pedal in it. Now and then they forget one, and let go only when it whines.</summary>
[Plays("17_SLOTCARS")]
internal sealed class SlotCarsPerson(Seat seat) : Person(seat)
{
    /// <summary>The share of the bends that they don't think of, of what they miss elsewhere: every lap has the same ones.</summary>
    private const float Forgetting = 0.3f;

    /// <summary>The share of a bend's limit below which they hold again.</summary>
    private const float Slow = 0.75f;

    private readonly Wander misjudgement = new(seat.Random, seat.Skill.Misjudges);

    private RaceTrackCurve? expected;
    private bool forgets;
    private float whinesSince;

    private RaceCar Car => Game.Get<SlotCarsController>()!.racingCars[(int)Side];

    protected override void Look()
    {
        misjudgement.Move();
        if (!Car.IsTooFast) whinesSince = Clock.RealNow;
        var (next, _) = Car.Track.NextCurve(Car.Share);
        if (next == expected) return;
        expected = next;
        forgets = Random.Happens(Forgetting * (1 - Skill.Notices));
    }

    protected override void Watch()
    {
        if (Foresee(Slow) < 1) Hand.Hold(Screen.MiddleOf(Side), () => Foresee(1) > 1);
    }

    /// <summary>How fast the car will be in the bend if they let go now, as a share of what it bears there.</summary>
    private float Foresee(float care)
    {
        if (forgets) return Clock.RealNow - whinesSince > Skill.Reaction ? 2 : 0;
        var (curve, distance) = Car.Track.NextCurve(Car.Share);
        var speed = Car.CurrentSpeed * (1 + misjudgement.Now.X);
        var way = MathF.Max(0, distance - Slip * speed);
        return MathF.Sqrt(MathF.Max(0, speed * speed + 2 * Car.DecelerationForce * way)) / (curve.MaxSpeedAllowed * (distance > 0 ? 1 : care));
    }
}
