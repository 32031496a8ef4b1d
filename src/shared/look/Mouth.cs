/// <summary>The mouth that goes with a face's eyes: it gasps when something hurts and laughs for joy.</summary>
public sealed class Mouth : Component
{
    private SpriteRenderer lips = null!;

    public static Sprite Smile => Load("smile");

    public static Sprite Worry => Load("worry");

    public static Sprite Gasp => Load("gasp");

    /// <summary>What it shows when nothing happens; none when absent.</summary>
    public Sprite? Usual { get; set; }

    internal Eyes Eyes { get; set; } = null!;

    protected override void OnCreated() => lips = Owner.AddSprite(Smile, Eyes.SortingOrder);

    protected override void OnLateFrame() => lips.Sprite = Eyes.Shown switch
    {
        Mood.Ouch => Gasp,
        Mood.Hooray => Load("laugh"),
        _ => Usual,
    };

    private static Sprite Load(string name) => Sprite.Load($"mouths/{name}");
}
