namespace Corvane.NPlayers.RudeRace;

/// <summary>Around a trolley: while that is immune, obstacles let it through.</summary>
public sealed class ImmuneTriggerRudeRace : Component
{
    public CarRudeRace car { get; set; } = null!;

    protected override void OnTriggerStayed(Collider2D other)
    {
        if (car.isImmune && other.Owner.TryGet<ObstacleRudeRace>(out var obstacle)) obstacle.LetPass();
    }
}
