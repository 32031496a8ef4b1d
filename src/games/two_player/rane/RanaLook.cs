namespace Corvane.Lumira.Rane;

/// <summary>What is seen and heard of a frog.</summary>
public sealed class RanaLook : Component
{
    private const float JumpHeight = 1.35f;

    private bool isWet;

    public Figure Figure { get; set; } = null!;

    /// <summary>Shows where it would jump.</summary>
    public SceneObject Gaze { get; set; } = null!;

    /// <summary>Worn after a bath.</summary>
    public SceneObject Bathrobe { get; set; } = null!;

    public Particles splashAcqua { get; set; } = null!;

    public AudioClip[] suoni { get; set; } = [];

    /// <summary>Of the croak.</summary>
    public float Pitch { get; set; }

    public AudioClip suonoSplash { get; set; } = null!;

    public AudioClip Shiver { get; set; } = null!;

    public AudioClip[] suoniSlurp { get; set; } = [];

    public AudioClip suonoCapocciata { get; set; } = null!;

    public void Jump(float seconds)
    {
        Gaze.Active = false;
        suoni.Play(pitch: Pitch, randomPitch: 0.05f);
        TarselTween.Punch(Figure.Owner, JumpHeight, tempo: seconds);
        if (isWet) TakeBathrobe();
        isWet = false;
    }

    public void Land(SceneObject pad)
    {
        Gaze.Active = true;
        Figure.Squash();
        Figure.Eyes.Mood = Mood.Awake;
        TarselTween.Punch(pad, 0.92f, tempo: 0.2f);
    }

    public void Eat(Vector3 place, int points)
    {
        suoniSlurp.Play(randomPitch: 0.05f);
        Figure.Eyes.Show(Mood.Hooray, 0.6f);
        Effects.FloatingText(place, $"+{points}", points > 1 ? Palette.Sun : Palette.Leaf, points > 1 ? 1.3f : 0.9f);
        if (points > 1) Effects.Sparkles(place, Palette.Sun.Light);
    }

    public void Bump()
    {
        suonoCapocciata.Play(channel: 5);
        Figure.Eyes.Mood = Mood.Ouch;
    }

    public void Sink()
    {
        Gaze.Active = false;
        isWet = true;
        splashAcqua.Owner.Transform.Position = Transform.Position;
        splashAcqua.Play();
        suonoSplash.Play(randomPitch: 0.05f);
        Figure.Eyes.Mood = Mood.Ouch;
    }

    private void TakeBathrobe()
    {
        Shiver.Play(randomPitch: 0.05f);
        Bathrobe.Active = true;
        TarselTween.DelayedCall(Owner, () => Bathrobe.Active = false, 2);
    }
}
