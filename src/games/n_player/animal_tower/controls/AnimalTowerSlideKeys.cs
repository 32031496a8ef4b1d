namespace Corvane.NPlayers.AnimalTower;

/// <summary>Direction keys that drag the animal to the side: a short press by a hair, a long one faster and faster.</summary>
public sealed class AnimalTowerSlideKeys : HandBinding
{
    /// <summary>The playfield's pixels that a finger must move before it drags.</summary>
    private const float Start = 8;
    private const float TopSpeed = 420;
    private const float TimeToTopSpeed = 0.5f;

    private Vector2 finger;
    private float firstStep;
    private float speed;

    public override IEnumerable<HandKey> Keys => [HandKey.Left, HandKey.Right];

    public override HandGesture Gesture { get; set; } = HandGesture.Steer;

    protected override void MoveFinger()
    {
        var way = (IsDown(HandKey.Right) ? 1 : 0) - (IsDown(HandKey.Left) ? 1 : 0);
        if (!IsTouching)
        {
            if (way == 0) return;
            (finger, firstStep, speed) = (Place, way * Start, 0);
            Touch(finger);
            return;
        }

        // A key that is up again already makes its first step, too: a finger that stays where it is would turn the animal.
        finger.X += firstStep + way * speed * Clock.FrameLength;
        firstStep = 0;
        speed = MathF.Min(speed + TopSpeed * Clock.FrameLength / TimeToTopSpeed, TopSpeed);
        Touch(finger);
        if (way == 0) Lift();
    }
}
