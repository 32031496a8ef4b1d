namespace Corvane.Lumira.Turret;

/// <summary>
/// The enormous alpaca whose wool the hill is. She watches every ball, and hums at every crater, each time one tone more
/// offended.
/// </summary>
public sealed class Alpaca : Component
{
    /// <summary>A whole tone.</summary>
    private const float Tone = 1.1225f;

    private const int MostTones = 7;

    /// <summary>Craters until her lids sink.</summary>
    private const int Patience = 3;

    private int craters;

    public Figure Figure { get; set; } = null!;

    public Eyes Eyes => Figure.Eyes;

    public Mouth Mouth { get; set; } = null!;

    public Color Lids { get; set; }

    public SceneObject Blush { get; set; } = null!;

    /// <summary>Her skin.</summary>
    public Transform Skin { get; set; } = null!;

    public AudioClip Hum { get; set; } = null!;

    public Wool Wool { get; set; } = null!;

    /// <summary>Hears that a crater was cut into her.</summary>
    public void LoseWool(Vector2 place, float radius)
    {
        Wool.Shear(place, radius);
        Hum.Play(pitch: MathF.Pow(Tone, Math.Min(craters++, MostTones)), channel: 5);
        Figure.Squash();
        Eyes.Show(Mood.Ouch, 0.4f);
        if (craters != Patience) return;
        Eyes.Lids = Lids;
        Mouth.Usual = Mouth.Worry;
    }

    /// <summary>There she stands, bare, and looks down at herself.</summary>
    public void Undress()
    {
        Wool.FallOff();
        Eyes.Target = Skin;
        Eyes.Lids = null;
        Mouth.Usual = Mouth.Hurt;
        Blush.Active = true;
    }
}
