namespace Corvane.Lumira.Pittura;

/// <summary>The painter, who thinks about a colour on his ladder until it is nearly too late.</summary>
public sealed class Sloth : Component
{
    private const float ThinkingTime = 2.5f;
    private const float ThinkingVolume = 0.3f;

    private const float ScreamTime = 1.6f;

    private const int FloorOrder = 30;

    private const float FallingTime = 0.4f;

    /// <summary>How large he is on the floor, which is nearer than his ladder.</summary>
    private const float SizeOnFloor = 1.8f;

    /// <summary>From his ladder to where he lands.</summary>
    private static readonly Vector3 Fall = new(0, -2.3f, 0);

    private static readonly Curve Falling = Curve.Smooth((0, 0), (0.3f, -0.06f), (1, 1));

    private static readonly Color[] Colors = [Palette.Red.Base, Palette.Blue.Base];

    private float sinceThought;
    private int thoughts;

    public Figure Figure { get; set; } = null!;

    /// <summary>A cloud with the colour that he likes best at the moment.</summary>
    public SceneObject Thought { get; set; } = null!;

    public SpriteRenderer Paint { get; set; } = null!;

    public AudioClip Hm { get; set; } = null!;

    public AudioClip Scream { get; set; } = null!;

    public AudioClip Landing { get; set; } = null!;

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

    /// <summary>The shock was too much for him: he lands in the winner's colour.</summary>
    public void FallInto(Splat paint)
    {
        Figure.SortingOrder = FloorOrder;
        Figure.Eyes.Mood = Mood.Ouch;
        TarselTween.Scala(Figure.Owner, SizeOnFloor, FallingTime);
        TarselTween.Muovi(Figure.Owner, Fall, FallingTime).SetLocalCoordinate().SetCurvaAnimazione(Falling).SetOnComplete(() =>
        {
            paint.Play(StaysUpright.PlaceOf(Figure.Transform));
            TarselTween.Punch(Figure.Owner, 1.3f * SizeOnFloor, SizeOnFloor);
            Landing.Play();
            Camera.Main!.Shake();
        });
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
