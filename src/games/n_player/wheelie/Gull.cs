/*
 * Flaps and bobs on one sine wave each frame, faster and wider while it laughs. Laugh only sets
 * the time until which OnFrame shows the laughing picture, so another call starts that time anew.
 */
namespace Corvane.NPlayers.Wheelie;

/// <summary>Flies along, for the cake.</summary>
public sealed class Gull : Component
{
    private const float LaughTime = 1.1f;

    private float laughsUntil;
    private Vector3 place;

    public SpriteRenderer Look { get; set; } = null!;

    public Sprite Waiting { get; set; } = null!;

    public Sprite Laughing { get; set; } = null!;

    /// <summary>The left one and the right one.</summary>
    public Transform[] Wings { get; set; } = [];

    public Eyes Eyes { get; set; } = null!;

    public AudioClip LaughSound { get; set; } = null!;

    private bool IsLaughing => Clock.Now < laughsUntil;

    public void Laugh()
    {
        laughsUntil = Clock.Now + LaughTime;
        Eyes.Show(Mood.Hooray, LaughTime);
        LaughSound.Play();
    }

    /// <summary>
    /// The bobbing is added to this resting place each frame, so it can't add up to a drift.
    /// </summary>
    protected override void OnCreated() => place = Transform.LocalPosition;

    protected override void OnFrame()
    {
        Look.Sprite = IsLaughing ? Laughing : Waiting;
        var (rate, reach) = IsLaughing ? (5, 26) : (1.6f, 18);
        var beat = MathF.Sin(MathF.Tau * rate * Clock.Now);
        // The wings mirror each other. The second swings between -38 and -2 degrees while waiting,
        // and between -46 and 6 while laughing.
        Wings[0].LocalAngle = -(Wings[1].LocalAngle = reach * beat - 20);
        Transform.LocalPosition = place - new Vector3(0, 0.09f * beat, 0);
    }
}
