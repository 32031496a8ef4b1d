namespace Corvane.NPlayers.CrazyTaxi;

/// <summary>Has an ice cream, and after every crash has it in the face.</summary>
public sealed class Passenger : Component
{
    private const float LickInterval = 1.3f;
    private const float LickTime = 0.45f;
    private const float SmearTime = 1.6f;

    /// <summary>How far it rises from its seat for each unit of the taxi's speed up or down.</summary>
    private const float Float = 0.012f;

    private float sinceLick;
    private float smearEnd;
    private bool hasArrived;
    private Vector3 seat;
    private float offset;
    private float offsetSpeed;
    private float lastHeight;

    public SpriteRenderer Picture { get; set; } = null!;

    public Sprite Eating { get; set; } = null!;

    public Sprite Licking { get; set; } = null!;

    public Sprite Smeared { get; set; } = null!;

    public Sprite Amazed { get; set; } = null!;

    public AudioClip RelishSound { get; set; } = null!;

    public AudioClip SmearSound { get; set; } = null!;

    public AudioClip AmazedSound { get; set; } = null!;

    /// <summary>Enjoys the ride, and says so.</summary>
    public void Relish()
    {
        sinceLick = LickInterval;
        RelishSound.Play();
    }

    /// <summary>The taxi stopped sooner than the ice cream.</summary>
    public void Smear()
    {
        smearEnd = Clock.Now + SmearTime;
        SmearSound.Play(volume: 0.7f, randomPitch: 0.04f);
        TarselTween.Punch(Picture.Owner, 1.2f);
    }

    /// <summary>There, long before the ice cream is eaten.</summary>
    public void Arrive()
    {
        hasArrived = true;
        AmazedSound.Play(volume: 0.8f);
    }

    protected override void OnCreated()
    {
        seat = Transform.LocalPosition;

        // Two never lick in step.
        sinceLick = Randomness.Range(0, LickInterval);
    }

    protected override void OnLateFrame()
    {
        sinceLick = (sinceLick + Clock.Delta) % (LickInterval + LickTime);
        var calm = sinceLick > LickInterval ? Licking : Eating;
        Picture.Sprite = hasArrived ? Amazed : Clock.Now < smearEnd ? Smeared : calm;
        FloatInSeat();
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
