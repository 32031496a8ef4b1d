namespace Corvane.Lumira.Pittura;

/// <summary>The painter, who naps on his ladder until it is nearly too late.</summary>
public sealed class Sloth : Component
{
    private const float SnoreInterval = 3;
    private const float SnoreVolume = 0.3f;

    private const float ScreamTime = 1.6f;

    private const int FloorOrder = 30;

    private const float FallingTime = 0.4f;

    /// <summary>How large he is on the floor, which is nearer than his ladder.</summary>
    private const float SizeOnFloor = 1.8f;

    /// <summary>From his ladder to where he lands.</summary>
    private static readonly Vector3 Fall = new(0, -2.3f, 0);

    private static readonly Curve Falling = Curve.Smooth((0, 0), (0.3f, -0.06f), (1, 1));

    private float sinceSnore;

    public Figure Figure { get; set; } = null!;

    public Particles Dreams { get; set; } = null!;

    public AudioClip Snore { get; set; } = null!;

    public AudioClip Scream { get; set; } = null!;

    public AudioClip Landing { get; set; } = null!;

    public void WakeUp()
    {
        Enabled = false;
        Figure.Eyes.Mood = Mood.Awake;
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
        sinceSnore += Clock.Delta;
        if (sinceSnore < SnoreInterval) return;
        sinceSnore -= SnoreInterval;
        Figure.Squash();
        Dreams.Emit(1);
        Snore.Play(volume: SnoreVolume);
    }
}
