namespace Corvane.NPlayers.CrazyTaxi;

/// <summary>Sleeps through every crash, and opens an eye at each sign.</summary>
public sealed class Passenger : Component
{
    private const float BreathTime = 2.4f;
    private const float PeekTime = 1;
    private const float SmallestBubble = 0.35f;

    /// <summary>Of its seat, a unit of the taxi's speed up or down.</summary>
    private const float Float = 0.012f;

    private float breath;
    private float peekEnd;
    private bool isAwake;
    private Vector3 seat;
    private float offset;
    private float offsetSpeed;
    private float lastHeight;

    public SpriteRenderer Picture { get; set; } = null!;

    public Sprite Asleep { get; set; } = null!;

    public Sprite Peeking { get; set; } = null!;

    public Sprite Awake { get; set; } = null!;

    public Transform Bubble { get; set; } = null!;

    public AudioClip SnoreSound { get; set; } = null!;

    public AudioClip PeekSound { get; set; } = null!;

    public AudioClip WakeSound { get; set; } = null!;

    /// <summary>Are we there yet?</summary>
    public void Peek()
    {
        peekEnd = Clock.Now + PeekTime;
        PeekSound.Play();
    }

    /// <summary>We are.</summary>
    public void WakeUp()
    {
        isAwake = true;
        WakeSound.Play(volume: 0.8f);
    }

    protected override void OnCreated()
    {
        seat = Transform.LocalPosition;

        // Two never breathe in step.
        breath = Randomness.Range(0, BreathTime);
    }

    protected override void OnLateFrame()
    {
        var isPeeking = Clock.Now < peekEnd;
        Picture.Sprite = isAwake ? Awake : isPeeking ? Peeking : Asleep;
        Bubble.Owner.Active = Picture.Sprite == Asleep;
        Breathe();
        FloatInSeat();
    }

    private void Breathe()
    {
        breath += Clock.Delta;
        if (breath > BreathTime)
        {
            breath -= BreathTime;
            if (Bubble.Owner.Active) SnoreSound.Play(volume: 0.35f, randomPitch: 0.03f);
        }

        var size = (1 - MathF.Cos(2 * MathF.PI * breath / BreathTime)) / 2;
        Bubble.LocalScale = new Vector3(float.Lerp(SmallestBubble, 1, size));
    }

    /// <summary>It stays behind when the taxi leaps, and hangs in the air when that falls.</summary>
    private void FloatInSeat()
    {
        var height = Transform.Parent!.Position.Y;
        var speed = Clock.Delta > 0 ? (height - lastHeight) / Clock.Delta : 0;
        lastHeight = height;
        offset = Approach.Step(offset, -speed * Float, ref offsetSpeed, 0.15f, Clock.Delta);
        Transform.LocalPosition = seat + new Vector3(0, offset, 0);
    }
}
