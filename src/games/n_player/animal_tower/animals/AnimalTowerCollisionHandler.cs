namespace Corvane.NPlayers.AnimalTower;

/// <summary>Notices when an animal lands, on the tower or beside it.</summary>
public sealed class AnimalTowerCollisionHandler : Component
{
    public AnimalTowerAnimal animal { get; set; } = null!;

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (animal.isDead || other.Owner.Get<AnimalTowerHole>() is not { } hole) return;
        hole.Swallow(animal);
        animal.Die();
    }

    protected override void OnCollisionStarted(Contact2D contact)
    {
        if (animal.HasLanded) return;
        Haptic.LightFeedback();
        animal.Land(contact);
    }
}
