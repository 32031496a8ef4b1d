/*
 * Freezes its body when created and frees it when a wrestler's limb touches it; other contacts
 * leave it hanging.
 */
namespace Corvane.NPlayers.Wrestle;

/// <summary>Hangs still until a wrestler hits it.</summary>
public sealed class ReleaseRigidbodyOnHit : Component
{
    /// <summary>
    /// The Body2D must be on the object by now.
    /// </summary>
    protected override void OnCreated() => Get<Body2D>()!.Freeze();

    protected override void OnCollisionStarted(Contact2D contact)
    {
        if (WrestlerEntity.OfLimb(contact.Object) is not null) Get<Body2D>()!.Unfreeze();
    }
}
