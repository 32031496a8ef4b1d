namespace Corvane.Lumira.Pinball;

/// <summary>
/// The ball, which toucans take for an egg. It trembles until it may fall, and rings against what it hits. When it has
/// been tossed about in one half for long, somebody inside has had enough: it trembles again, and the next beak that
/// snaps at it sends it across.
/// </summary>
public sealed class PallaPinball : Component
{
    private const float LoudestSpeed = 12;
    private const float HardSpeed = 7;

    private const float BurstSize = 0.5f;
    private const int BurstOrder = 30;

    private const float Patience = 5;
    private const float LeapSpeed = 10;

    /// <summary>From the middle of the table: there it gets past the gongs.</summary>
    private const float LeapWay = 1.3f;

    private int half;
    private float arrival;

    public ControllerPinball controllerLivello { get; set; } = null!;

    public Transform myTransform { get; private set; } = null!;

    public Shaker Trembling { get; set; } = null!;

    public AudioClip WallSound { get; set; } = null!;

    public AudioClip BeakSound { get; set; } = null!;

    public AudioClip Peep { get; set; } = null!;

    private bool HasHadEnough => controllerLivello.canTap && Clock.Now > arrival + Patience;

    protected override void OnCreated() => myTransform = Transform;

    protected override void OnFrame()
    {
        // Where each point begins, it is in neither.
        var now = MathF.Sign(myTransform.Position.Y);
        if (now != half) arrival = Clock.Now;
        half = now;

        if (HasHadEnough && !Trembling.Enabled) Peep.Play();
        Trembling.Enabled = !controllerLivello.inited || HasHadEnough;
    }

    protected override void OnCollisionStarted(Contact2D contact)
    {
        var speed = MathF.Abs(Vector2.Dot(contact.RelativeVelocity, contact.Normal));
        var beak = contact.Object.Get<BraccioPinball>();
        (beak is null ? WallSound : BeakSound).PlayHit(speed, LoudestSpeed);
        var leaps = HasHadEnough && beak is { alzato: true };
        if (leaps) Leap();
        if (leaps || speed > HardSpeed) Burst(contact.Point.ToVector3(), isThrown: beak is not null);
    }

    private static void Burst(Vector3 place, bool isThrown)
    {
        if (isThrown) VFXManager.Instance!.EsplosioneFrontView(TipoImpatto.RadialePiccolo, place, Color.Black, BurstSize, BurstOrder);
        else Effects.Dust(place, Palette.Floors.Mint.Pattern, 0.7f);
    }

    private void Leap()
    {
        var place = myTransform.Position2D;
        var way = new Vector2(place.Y < 0 ? LeapWay : -LeapWay, 0) - place;
        controllerLivello.pallina.Velocity = LeapSpeed * Vector2.Normalize(way);
    }
}
