using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Cornhole;

/// <summary>Hibernates below the board. Each bag that drops down the hole is one more pillow, on which he snores deeper.</summary>
public sealed class Marmot : Component
{
    private const float Breath = 3.4f;
    private const float BreathDepth = 0.035f;
    private const float PillowScale = 0.62f;
    private const float Tone = 0.89f;
    private const float QuietSnore = 0.2f;
    private const float LetterSize = 2;

    /// <summary>Beside his head, in the order in which they are filled: to the right for blue, mirrored for red.</summary>
    private static readonly Vector2[] PillowPlaces = [new(3.9f, 0.3f), new(3.1f, 2.2f), new(6.2f, -0.2f), new(5.4f, 2), new(7.8f, 1.9f)];

    private static readonly Vector2 NextLayer = new(0.7f, 1);

    private readonly List<CornBag> pillows = [];
    private float time;

    public Figure Figure { get; set; } = null!;

    /// <summary>Where his breath goes.</summary>
    public Transform Nose { get; set; } = null!;

    public Particles Feathers { get; set; } = null!;

    public AudioClip Snore { get; set; } = null!;

    public AudioClip PillowSound { get; set; } = null!;

    /// <summary>Bags that dropped down the hole.</summary>
    public IReadOnlyList<CornBag> Pillows => pillows;

    /// <summary>A bag comes out under his head.</summary>
    public void TakePillow(CornBag bag)
    {
        var number = pillows.Count(pillow => pillow.Player == bag.Player);
        pillows.Add(bag);
        var place = (PillowPlaces[number % PillowPlaces.Length] + number / PillowPlaces.Length * NextLayer) * new Vector2(-bag.Player.Side.Forward, 1);
        bag.Transform.Position2D = Transform.Position2D + place * new Vector2(1, 0.4f);
        bag.Picture.Get<SortingGroup>()!.SortingOrder = Figure.SortingOrder - 1;
        TarselTween.Muovi(bag.Owner, Transform.Position + place.ToVector3(), 0.35f).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        TarselTween.Scala(bag.Owner, PillowScale, 0.35f).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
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
        Effects.FloatingText(Nose.Position, "z", Palette.Shell, LetterSize * (1 + 0.1f * pillows.Count), order: 60);
    }
}
