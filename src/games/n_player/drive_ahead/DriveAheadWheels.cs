/*
 * Turns a wheel's hard landings into sound and dust, and remembers the surface under it. A contact
 * that starts sets both currentSurface and isColliding, but one that ends clears only the flag, so
 * the last surface stays known while the wheel is in the air.
 */
namespace Corvane.NPlayers.DriveAhead;

/// <summary>Notices what a wheel lands on.</summary>
public sealed class DriveAheadWheels : Component
{
    private const float LoudestLanding = 12;

    private static readonly Color Dust = Color.White.WithAlpha(0.7f);

    public Collider2D carBody { get; set; } = null!;

    public SceneObject opponentDriverHead { get; set; } = null!;

    /// <summary>The storey that it touched last.</summary>
    public DriveAheadSurface? currentSurface { get; private set; }

    public bool isColliding { get; private set; }

    public AudioClip carLandSound => Settings.carLandSound;

    private static DriveAheadSettings Settings => DriveAheadController.Instance.driveAheadSettings;

    protected override void OnCollisionStarted(Contact2D contact)
    {
        // Contacts with its own car and the rival's head give neither sound nor dust, and leave
        // the surface as it was.
        if (contact.Other == carBody || contact.Other.Owner == opponentDriverHead) return;
        // Only the vertical part counts, so a sideways bump is silent. At the threshold of 3 the
        // dust gets 3 / 12 = 0.25, and above 12 it gets more than 1.
        var speed = MathF.Abs(contact.RelativeVelocity.Y);
        if (speed >= Settings.minimumImpactForceToPlayWheelSound)
        {
            carLandSound.PlayHit(speed, LoudestLanding);
            Effects.Dust(contact.Point.ToVector3(), Dust, speed / LoudestLanding);
        }

        if (contact.Other.Owner.Get<DriveAheadSurface>() is not { } surface) return;
        currentSurface = surface;
        isColliding = true;
    }

    protected override void OnCollisionEnded(Contact2D contact)
    {
        // When a wheel rolls onto another surface, the new contact may start before the old one
        // ends. The late end then doesn't match currentSurface, and the flag stays set.
        if (contact.Other.Owner.Get<DriveAheadSurface>() != currentSurface) return;
        isColliding = false;
    }
}
