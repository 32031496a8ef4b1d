namespace Corvane.NPlayers.AnimalTower;

/// <summary>Slows a body as the tower slows whatever lands on it.</summary>
internal sealed class AnimalTowerSoftLanding : Component
{
    protected override void OnCollisionStarted(Contact2D contact) => AnimalTowerUtils.SlowDown(Get<Body2D>()!);
}
