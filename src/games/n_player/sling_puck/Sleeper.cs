using System.Collections;

namespace Corvane.NPlayers.SlingPuck;

/// <summary>Wants to sleep: its lids sink with each clock that leaves its side, and fly open with each that comes.</summary>
public sealed class Sleeper : Component
{
    private const float LightestLids = 0.25f;
    private const float HeaviestLids = 0.8f;

    private const float SleepyEyes = 1.45f;
    private const float AwakeEyes = 1.8f;
    private const float LargestEyes = 2.3f;
    private const float WidenTime = 0.35f;
    private const float SecondsBetweenZs = 0.45f;
    private const float LoudnessOfAClock = 0.02f;

    /// <summary>With more clocks than that, it is wide awake.</summary>
    public int FairShare { get; set; }

    public Figure Figure { get; set; } = null!;

    public HeavyLids Lids { get; set; } = null!;

    public AudioClip Gasp { get; set; } = null!;

    public AudioClip Sigh { get; set; } = null!;

    /// <summary>All clocks on its side. One alone can hardly be heard.</summary>
    public AudioSource Ticking { get; set; } = null!;

    /// <summary>How many clocks lie on its side.</summary>
    public int Clocks
    {
        get;
        set
        {
            if (field == value) return;
            var before = field;
            field = value;
            Ticking.Volume = LoudnessOfAClock * value;
            Show();
            if (value == 0) Run(Snore());
            else if (before > value) Drowse();
            else if (before > 0) Startle();
        }
    }

    private Eyes Eyes => Figure.Eyes;

    private void Show()
    {
        Eyes.Mood = Clocks == 0 ? Mood.Asleep : Mood.Awake;
        var isAwake = Clocks > FairShare;
        Lids.Weight = isAwake ? 0 : float.Lerp(HeaviestLids, LightestLids, (Clocks - 1f) / (FairShare - 1));
        var size = isAwake ? float.Lerp(AwakeEyes, LargestEyes, (Clocks - FairShare) / (float)FairShare) : SleepyEyes;
        TarselTween.Scala(Eyes.Owner, size, WidenTime).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
    }

    private void Startle()
    {
        Gasp.Play(randomPitch: 0.05f, volume: 0.7f);
        Figure.Squash();
    }

    private void Drowse()
    {
        Sigh.Play(randomPitch: 0.05f, volume: 0.7f);
        BreatheZ(0.6f);
    }

    private void BreatheZ(float size) =>
        Effects.FloatingText(Eyes.Transform.Position + new Vector3(1.9f, -0.5f, 0), "Z", Palette.Shell, size);

    private IEnumerator Snore()
    {
        while (true)
        {
            BreatheZ(1);
            yield return Wait.Seconds(SecondsBetweenZs);
        }
    }
}
