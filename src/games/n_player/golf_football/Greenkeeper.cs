namespace Corvane.NPlayers.GolfFootball;

/// <summary>He hates footballers, and drags his green away like a rug.</summary>
public sealed class Greenkeeper : Component
{
    private const float Reach = 1.1f;
    private const float Lean = 14;
    private const int GoalsToFury = 10;

    private static readonly Color Fury = Palette.Red.Light;

    private int goals;

    public Figure Figure { get; set; } = null!;

    /// <summary>He stands around it, and balls bounce off it.</summary>
    public SceneObject Belly { get; set; } = null!;

    public SceneObject Rug { get; set; } = null!;

    public SceneObject Flag { get; set; } = null!;

    public Particles Steam { get; set; } = null!;

    /// <summary>From a grumble to a roar.</summary>
    public AudioClip[] Grunts { get; set; } = [];

    public AudioClip Drag { get; set; } = null!;

    /// <summary>He pulls from the side to which the green goes.</summary>
    public void Tug(int way, float seconds)
    {
        TarselTween.MuoviX(Belly, way * Reach, 0.15f).SetLocalCoordinate();
        TarselTween.RuotaZ(Figure.Owner, -way * Lean, seconds).SetAdditivo().SetCurvaAnimazione(CurvaAnimazione.Pulse());
        TarselTween.ScalaX(Rug, 1.1f, seconds).SetCurvaAnimazione(CurvaAnimazione.Pulse());
        Drag.Play(randomPitch: 0.1f, volume: 0.5f);
    }

    /// <summary>Another ball in his hole: he hops higher, reddens and steams more each time.</summary>
    public void Rage()
    {
        var rage = MathF.Min(++goals / (float)GoalsToFury, 1);
        Figure.Body.Color = Color.Lerp(Color.White, Fury, rage);
        Figure.Eyes.Show(Mood.Ouch, 0.5f);
        TarselTween.Salta(Figure.Owner, new Vector3(0, 0.3f + 0.5f * rage, 0), 0.35f).SetLocalCoordinate().SetOnComplete(Figure.Squash);
        TarselTween.RuotaZ(Flag, 360, 0.5f).SetAdditivo();
        Grunts[(int)(rage * (Grunts.Length - 1))].Play(pitch: 1 + 0.15f * rage, volume: 0.6f + 0.4f * rage);
        Steam.Burst = (int)(12 * rage);
        Steam.Play();
    }

    /// <summary>A ball went past his hole.</summary>
    public void Gloat() => Figure.Eyes.Show(Mood.Hooray);

    /// <summary>A ball hit him.</summary>
    public void Suffer()
    {
        Figure.Eyes.Show(Mood.Ouch);
        Figure.Squash();
    }

    protected override void OnFirstFrame() => Figure.Eyes.Lids = Palette.Steel.Shade;
}
