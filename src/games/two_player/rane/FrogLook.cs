namespace Corvane.Lumira.Rane;

/// <summary>What is seen and heard of a frog.</summary>
public sealed class FrogLook : Component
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

    /// <summary>Pitch of the croak.</summary>
    public float Pitch { get; set; }

    public AudioClip suonoSplash { get; set; } = null!;

    public AudioClip Shiver { get; set; } = null!;

    public AudioClip[] suoniSlurp { get; set; } = [];

    /// <summary>A dragonfly takes some chewing.</summary>
    public AudioClip Munch { get; set; } = null!;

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
        TarselTween.Punch(pad, 0.92f, tempo: 0.2f);
    }

    public void Eat(Vector3 place, int points)
    {
        var isFeast = points > 1;
        if (isFeast) Munch.Play(randomPitch: 0.05f);
        else suoniSlurp.Play(randomPitch: 0.05f);
        Figure.Eyes.Show(Mood.Hooray, isFeast ? 1.2f : 0.6f);
        Effects.FloatingText(place, $"+{points}", isFeast ? Palette.Sun : Palette.Shell, isFeast ? 1.3f : 0.9f);
        if (isFeast) Effects.Sparkles(place, Palette.Sun.Light);
    }

    /// <summary>What the other frog did is a joy or a pity.</summary>
    public void Watch(Mood mood) => Figure.Eyes.Show(mood, 1);

    public void Bump()
    {
        suonoCapocciata.Play(channel: 5);
        Figure.Eyes.Show(Mood.Ouch);
    }

    public void Sink()
    {
        Gaze.Active = false;
        isWet = true;
        splashAcqua.Owner.Transform.Position = Transform.Position;
        splashAcqua.Play();
        suonoSplash.Play(randomPitch: 0.05f);
        Figure.Eyes.Show(Mood.Ouch, 1.5f);
    }

    /// <summary>A laugh upside down would look like sleep.</summary>
    protected override void OnFrame()
    {
        Figure.Eyes.Transform.LocalAngle = Rotations.Direction(90 + Transform.Angle).Y < 0 ? 180 : 0;
    }

    private void TakeBathrobe()
    {
        Shiver.Play(randomPitch: 0.05f);
        Bathrobe.Active = true;
        TarselTween.DelayedCall(Bathrobe, () => Bathrobe.Active = false, 2).SetCancellaTweenSimili();
    }
}
