namespace Corvane.Lumira.Cornhole;

/// <summary>Hibernates beside the board. Each bag that drops down the hole is one more pillow below him, on which he snores deeper.</summary>
public sealed class Marmot : Component
{
    private const float Breath = 3.4f;
    private const float BreathDepth = 0.035f;
    private const float PillowScale = 0.95f;

    /// <summary>How flat a pillow gets below him.</summary>
    private const float Weight = 0.38f;

    /// <summary>More of them than there are bags.</summary>
    private const int MostPillows = 25;

    private const float PillowHeight = 1.45f;
    private const float Untidiness = 0.3f;
    private const float RiseTime = 0.35f;
    private const float Tone = 0.92f;
    private const float QuietSnore = 0.2f;
    private const float LetterSize = 2;

    private readonly List<CornBag> pillows = [];
    private float time;

    /// <summary>His head, which lies on the pillows.</summary>
    public Figure Figure { get; set; } = null!;

    /// <summary>Where his breath goes.</summary>
    public Transform Nose { get; set; } = null!;

    public Particles Feathers { get; set; } = null!;

    public AudioClip Snore { get; set; } = null!;

    public AudioClip PillowSound { get; set; } = null!;

    /// <summary>Bags that dropped down the hole.</summary>
    public IReadOnlyList<CornBag> Pillows => pillows;

    /// <summary>A bag comes out under his head, and lifts him.</summary>
    public void TakePillow(CornBag bag)
    {
        var height = pillows.Count * PillowHeight;
        pillows.Add(bag);
        bag.Transform.SetParent(Transform);
        bag.Transform.Angle = 0;
        bag.Transform.LocalPosition = new Vector3(pillows.Count % 2 == 0 ? Untidiness : -Untidiness, height, 0);
        bag.Picture.Get<SortingGroup>()!.SortingOrder = Figure.SortingOrder - MostPillows + pillows.Count;
        TarselTween.Cancella(bag.Picture);
        bag.Picture.Get<SquashStretch>()!.stretch = -Weight;
        TarselTween.Scala(bag.Owner, PillowScale, RiseTime).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        TarselTween.MuoviY(Figure.Owner, height + PillowHeight, RiseTime).SetLocalCoordinate().SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        Feathers.Play();
        PillowSound.Play();
        Figure.Squash();
        time = 0;
        BreatheOut(1);
    }

    protected override void OnFrame()
    {
        time += Clock.Delta;
        Figure.Stretch = BreathDepth * MathF.Sin(time / Breath * MathF.Tau);
        if (time < Breath) return;
        time -= Breath;
        BreatheOut(QuietSnore);
    }

    private void BreatheOut(float volume)
    {
        Snore.Play(MathF.Pow(Tone, pillows.Count), volume: volume);
        Effects.FloatingText(StaysUpright.PlaceOf(Nose).ToVector3(), "z", Palette.Shell, LetterSize * (1 + 0.1f * pillows.Count), order: 70);
    }
}
