namespace Corvane.NPlayers.StackJump;

/// <summary>The tortoise at the desk. All that makes a noise wakes her.</summary>
public sealed class Librarian : Component
{
    private float until;

    public Eyes Eyes { get; set; } = null!;

    public SceneObject Bubble { get; set; } = null!;

    public SceneObject Finger { get; set; } = null!;

    public AudioClip ShushSound { get; set; } = null!;

    public void Shush(CharacterStackJump worm, float seconds = 0.8f)
    {
        until = Clock.Now + seconds;
        ShushSound.Play();
        Eyes.Target = worm.Transform;
        TarselTween.Punch(Bubble, 1.15f, tempo: 0.2f);
    }

    protected override void OnFirstFrame() => Eyes.Lids = Palette.Leaf.Light;

    protected override void OnFrame()
    {
        Bubble.Active = Finger.Active = Clock.Now < until;
        Eyes.Mood = Clock.Now < until ? Mood.Awake : Mood.Asleep;
    }
}
