namespace Corvane.NPlayers.SlotCars;

/// <summary>Hovers over the car that leads, and flies to the other one when that overtakes.</summary>
public sealed class LeaderCrown : Component
{
    /// <summary>Laps that make a lead.</summary>
    private const float LeastLead = 0.01f;

    private const float FlightTime = 0.12f;

    /// <summary>What is left of its flight to the car that leads.</summary>
    private Vector2 way;
    private Vector2 speed;
    private float crownTimer;

    public RaceCar? carWithCrown { get; private set; }

    /// <summary>Seconds that it stays with a car at least.</summary>
    public float crownEffectInterval { get; set; }

    public AudioClip crownLeader { get; set; } = null!;

    public void CheckPolePosition(RaceCar leader, RaceCar other)
    {
        crownTimer += Clock.Delta;
        if (leader == carWithCrown || crownTimer < crownEffectInterval || leader.TrackProgress - other.TrackProgress <= LeastLead) return;
        if (carWithCrown is { } last) way += PlaceOn(last) - PlaceOn(leader);
        carWithCrown = leader;
        crownTimer = 0;
        crownLeader.Play(volume: 0.5f);
        Owner.Active = true;
    }

    protected override void OnLateFrame()
    {
        if (carWithCrown is null) return;
        way = Approach.Step(way, Vector2.Zero, ref speed, FlightTime, Clock.Delta);
        Transform.Position2D = PlaceOn(carWithCrown) + way;
    }

    private static Vector2 PlaceOn(RaceCar car) => car.Look.Eyes.Transform.Position2D;
}
