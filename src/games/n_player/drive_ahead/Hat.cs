/*
 * Lets a hat fly off as a physics body and ring when it hits something. Pop adds the collider and
 * the body, and each call would add another pair.
 */
namespace Corvane.NPlayers.DriveAhead;

/// <summary>A hard hat. It protects nobody, but it rings.</summary>
public sealed class Hat : Component
{
    private const float Radius = 0.16f;
    private const float LoudestSpeed = 8;
    private const float Spin = 700;
    private const float Sideways = 2.5f;

    public AudioClip Ring { get; set; } = null!;

    /// <summary>Flies off its head.</summary>
    public void Pop(float speed)
    {
        var way = Randomness.Value < 0.5f ? -1 : 1;
        // Leaves the head first, so that the car no longer carries it along. An arena has to be
        // current by now.
        Transform.SetParent(DriveAheadController.Instance.currentArena!.Transform);
        Owner.Add<CircleCollider2D>(circle => circle.Radius = Radius);
        Owner.Add<Body2D>(body =>
        {
            body.Mass = 0.05f;
            body.Material = new Material2D(0.4f, bounce: 0.6f);
            // Keeps the flying hat from bumping into cars.
            body.ExcludedLayers = Layers.Mask(DriveAheadTemplate.CarLayer);
            body.Velocity = new Vector2(way * Sideways, speed);
            // Its sign is opposite to that of the sideways speed, so pops to the left and right
            // mirror each other.
            body.AngularVelocity = -way * Spin;
        });
        Ring.Play();
    }

    protected override void OnCollisionStarted(Contact2D contact) => Ring.PlayHit(contact.RelativeVelocity.Length(), LoudestSpeed);
}
