namespace Corvane.NPlayers.StackJump;

/// <summary>The tortoise at the desk. All that makes a noise disturbs her reading.</summary>
public sealed class Librarian : Component
{
    private const float BubbleDistance = 0.95f;
    private const float ShushTime = 0.8f;

    private float until;

    public Eyes Eyes { get; set; } = null!;

    /// <summary>She puts it down to complain.</summary>
    public SceneObject Book { get; set; } = null!;

    public SceneObject Bubble { get; set; } = null!;

    public SpriteRenderer BubblePicture { get; set; } = null!;

    public SceneObject Finger { get; set; } = null!;

    public AudioClip ShushSound { get; set; } = null!;

    /// <summary>
    /// Her bubble is on the worm's side, where it hides no book that comes to the other. Where that one has a view of its own, the
    /// view's edge would cut the bubble.
    /// </summary>
    public void Shush(CharacterStackJump worm)
    {
        until = Clock.Now + ShushTime;
        ShushSound.Play();
        Eyes.Target = worm.Transform;
        var side = MathF.Sign(worm.Transform.Position.X - Transform.Position.X);
        Bubble.Transform.LocalPosition = Bubble.Transform.LocalPosition with { X = side * BubbleDistance };
        BubblePicture.FlipX = side < 0;
        foreach (var part in Bubble.GetAllInChildren<Visible>(includeInactive: true)) part.Owner.Layer = worm.Owner.Layer;
        TarselTween.Punch(Bubble, 1.15f, tempo: 0.2f);
    }

    protected override void OnFirstFrame() => Eyes.Lids = Palette.Leaf.Light;

    protected override void OnFrame()
    {
        Bubble.Active = Finger.Active = Clock.Now < until;
        Book.Active = !Bubble.Active;
        if (Book.Active) Eyes.Target = Book.Transform;
    }
}
