/*
 * Gives the ball its trembling, sounds and bursts, while ControllerPinball serves it and keeps the
 * score. Each frame reads the controller's inited flag. Each new contact is measured once, and
 * that one speed sets both the loudness and whether Burst runs.
 */
namespace Corvane.Lumira.Pinball;

/// <summary>The ball, which toucans take for an egg. It trembles until it may fall, and rings against what it hits.</summary>
public sealed class PallaPinball : Component
{
    private const float LoudestSpeed = 12;
    private const float HardSpeed = 7;

    private const float BurstSize = 0.5f;
    private const int BurstOrder = 30;

    public ControllerPinball controllerLivello { get; set; } = null!;

    public Transform myTransform { get; private set; } = null!;

    public Shaker Trembling { get; set; } = null!;

    public AudioClip WallSound { get; set; } = null!;

    public AudioClip BeakSound { get; set; } = null!;

    protected override void OnCreated() => myTransform = Transform;

    protected override void OnFrame() => Trembling.Enabled = !controllerLivello.inited;

    protected override void OnCollisionStarted(Contact2D contact)
    {
        // Only the speed along the normal counts: a ball that rolls along a wall gives nearly 0,
        // however fast it is.
        var speed = MathF.Abs(Vector2.Dot(contact.RelativeVelocity, contact.Normal));
        var isThrown = contact.Object.Get<BraccioPinball>() is not null;
        (isThrown ? BeakSound : WallSound).PlayHit(speed, LoudestSpeed);
        // At 8 it bursts, at 7 it only sounds.
        if (speed > HardSpeed) Burst(contact.Point.ToVector3(), isThrown);
    }

    private static void Burst(Vector3 place, bool isThrown)
    {
        if (isThrown) VFXManager.Instance!.EsplosioneFrontView(TipoImpatto.RadialePiccolo, place, Color.Black, BurstSize, BurstOrder);
        else Effects.Dust(place, Palette.Floors.Mint.Pattern, 0.7f);
    }
}
