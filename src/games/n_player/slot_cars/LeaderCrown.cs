namespace Corvane.NPlayers.SlotCars;

/// <summary>Hovers over the car that leads, and flies to the other one when that overtakes.</summary>
public sealed class LeaderCrown : Component
{
    /// <summary>Laps that make a lead.</summary>
    private const float LeastLead = 0.01f;

    private const float FlightTime = 0.12f;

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
        if (carWithCrown is null) Transform.Position = leader.Look.Eyes.Transform.Position;
        carWithCrown = leader;
        crownTimer = 0;
        crownLeader.Play(volume: 0.5f);
        Owner.Active = true;
    }

    protected override void OnLateFrame()
    {
        if (carWithCrown is null) return;
        Transform.Position2D = Approach.Step(Transform.Position2D, carWithCrown.Look.Eyes.Transform.Position2D, ref speed, FlightTime, Clock.Delta);
    }
}
