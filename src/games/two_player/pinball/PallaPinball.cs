namespace Corvane.Lumira.Pinball;

/// <summary>The ball, which toucans take for an egg. It trembles until it may fall, and rings against what it hits.</summary>
public sealed class PallaPinball : Component
{
    private const float LoudestSpeed = 12;
    private const float DustSpeed = 7;

    public ControllerPinball controllerLivello { get; set; } = null!;

    public Transform myTransform { get; private set; } = null!;

    public Shaker Trembling { get; set; } = null!;

    public AudioClip WallSound { get; set; } = null!;

    public AudioClip BeakSound { get; set; } = null!;

    protected override void OnCreated() => myTransform = Transform;

    protected override void OnFrame() => Trembling.Enabled = !controllerLivello.inited;

    protected override void OnCollisionStarted(Contact2D contact)
    {
        var speed = MathF.Abs(Vector2.Dot(contact.RelativeVelocity, contact.Normal));
        var isBeak = contact.Object.Get<BraccioPinball>() is not null;
        (isBeak ? BeakSound : WallSound).PlayHit(speed, LoudestSpeed);
        if (speed > DustSpeed) Effects.Dust(contact.Point.ToVector3(), Palette.Floors.Mint.Pattern, 0.7f);
    }
}
