namespace Corvane.Lumira.Pittura;

/// <summary>The painter, who thinks about a colour on his ladder until it is nearly too late.</summary>
public sealed class Sloth : Component
{
    private const float ThinkingTime = 2.5f;
    private const float ThinkingVolume = 0.3f;

    private const float ScreamTime = 1.6f;

    private static readonly Color[] Colors = [Palette.Red.Base, Palette.Blue.Base];

    private float sinceThought;
    private int thoughts;

    public Figure Figure { get; set; } = null!;

    /// <summary>A cloud with the colour that he likes best at the moment.</summary>
    public SceneObject Thought { get; set; } = null!;

    public SpriteRenderer Paint { get; set; } = null!;

    public AudioClip Hm { get; set; } = null!;

    public AudioClip Scream { get; set; } = null!;

    /// <summary>Looks down at last.</summary>
    public void SeeFloor()
    {
        Enabled = false;
        Thought.Scompari();
        Figure.Eyes.Lids = null;
        Figure.Eyes.Show(Mood.Ouch, ScreamTime);
        Figure.Squash();
        Scream.Play();
    }

    protected override void OnFrame()
    {
        sinceThought += Clock.Delta;
        if (sinceThought < ThinkingTime) return;
        sinceThought -= ThinkingTime;
        Paint.Color = Colors[thoughts++ % Colors.Length];
        TarselTween.Punch(Thought, 1.2f);
        Hm.Play(volume: ThinkingVolume, randomPitch: 0.08f);
    }
}
