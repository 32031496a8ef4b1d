/// <summary>The mouth that goes with a face's eyes: it gasps when something hurts and laughs for joy.</summary>
public sealed class Mouth : Component
{
    private SpriteRenderer lips = null!;

    public static Sprite Smile => Load("smile");

    public static Sprite Worry => Load("worry");

    /// <summary>What it shows when nothing happens; none when absent.</summary>
    public Sprite? Usual { get; set; }

    public Sprite Hurt { get; set; } = Load("gasp");

    public Sprite Joyful { get; set; } = Load("laugh");

    internal Eyes Eyes { get; set; } = null!;

    protected override void OnCreated() => lips = Owner.AddSprite(Smile, Eyes.SortingOrder);

    protected override void OnLateFrame() => lips.Sprite = Eyes.Shown switch
    {
        Mood.Ouch => Hurt,
        Mood.Hooray => Joyful,
        _ => Usual,
    };

    private static Sprite Load(string name) => Sprite.Load($"mouths/{name}");
}
