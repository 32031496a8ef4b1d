using System.Collections;

namespace Corvane.NPlayers.SlingPuck;

/// <summary>Wants to sleep. The more clocks tick on its side, the wider its eyes.</summary>
public sealed class Sleeper : Component
{
    private const int MostClocks = 14;
    private const float SmallestEyes = 0.75f;
    private const float LargestEyes = 2.25f;
    private const float ClosedEyes = 1.5f;
    private const float WidenTime = 0.35f;
    private const float SecondsBetweenZs = 0.45f;

    public Figure Figure { get; set; } = null!;

    /// <summary>On the open eyes.</summary>
    public SpriteRenderer Lids { get; set; } = null!;

    /// <summary>How low they hang, from the last clock on.</summary>
    public Sprite[] LidsByClocks { get; set; } = [];

    /// <summary>On the floor before the bed.</summary>
    public TextRenderer Count { get; set; } = null!;

    public AudioClip Gasp { get; set; } = null!;

    public AudioClip Sigh { get; set; } = null!;

    /// <summary>On its side.</summary>
    public int Clocks
    {
        get;
        set
        {
            if (field == value) return;
            var before = field;
            field = value;
            Count.Text = $"{value}";
            TarselTween.Punch(Count.Owner, 1.2f);
            Show();
            if (value == 0) Run(Snore());
            else if (before > 0) (value > before ? Gasp : Sigh).Play(randomPitch: 0.05f, volume: 0.7f);
        }
    }

    private Eyes Eyes => Figure.Eyes;

    protected override void OnLateFrame() => Lids.Owner.Active = Eyes.Shown == Mood.Awake;

    private void Show()
    {
        Eyes.Mood = Clocks == 0 ? Mood.Asleep : Mood.Awake;
        var size = Clocks == 0 ? ClosedEyes : float.Lerp(SmallestEyes, LargestEyes, (Clocks - 1f) / (MostClocks - 1));
        TarselTween.Scala(Eyes.Owner, size, WidenTime).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        Lids.Sprite = LidsByClocks.ElementAtOrDefault(Clocks - 1);
    }

    private IEnumerator Snore()
    {
        while (true)
        {
            Effects.FloatingText(Eyes.Transform.Position + new Vector3(1.9f, -0.5f, 0), "Z", Palette.Shell);
            yield return Wait.Seconds(SecondsBetweenZs);
        }
    }
}
