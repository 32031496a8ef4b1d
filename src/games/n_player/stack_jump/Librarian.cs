namespace Corvane.NPlayers.StackJump;

/// <summary>The tortoise at the desk. Every clumsy landing wakes her.</summary>
public sealed class Librarian : Component
{
    private const float ShushTime = 0.8f;

    private float until;

    public Eyes Eyes { get; set; } = null!;

    public SceneObject Bubble { get; set; } = null!;

    public SceneObject Finger { get; set; } = null!;

    public AudioClip ShushSound { get; set; } = null!;

    public void Shush(CharacterStackJump worm)
    {
        until = Clock.Now + ShushTime;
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
