namespace Corvane.Lumira.Robot;

/// <content>How it ends.</content>
public sealed partial class Robot
{
    private const float DanceTime = 1.2f;
    private const float DanceTurn = 720;

    public LoosePart[] LooseParts { get; set; } = [];

    /// <summary>Bolts and sparks.</summary>
    public Particles[] Bits { get; set; } = [];

    public AudioClip BreakSound { get; set; } = null!;

    public void FallApart()
    {
        Eyes.Mood = Mood.Ouch;
        Counter.Owner.Active = false;
        myRigid.Velocity = Vector2.Zero;
        BreakSound.Play();
        foreach (var part in LooseParts) part.FlyOff();
        foreach (var bits in Bits) bits.Play();
    }

    public void Dance()
    {
        Eyes.Mood = Mood.Hooray;
        var angle = direzione.LocalAngle;
        TarselTween.Valore(Owner, angle, angle + DanceTurn, DanceTime).SetOnUpdate((float value) => direzione.LocalAngle = value);
    }
}
