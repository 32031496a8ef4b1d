namespace Corvane.NPlayers.AnimalTower;

/// <summary>The washing machine that a muddled tower stands on: its laundry goes round and round, until it throws it out.</summary>
public sealed class AnimalTowerDrum : Component
{
    /// <summary>Degrees a second.</summary>
    private const float Speed = 210;

    public Particles[] Laundry { get; set; } = [];

    public void Burst()
    {
        Owner.Active = false;
        foreach (var bits in Laundry) bits.Play();
    }

    protected override void OnFrame() => Transform.Angle -= Speed * Clock.Delta;
}
