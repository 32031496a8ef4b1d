namespace Corvane.Lumira.Fireworks;

/// <summary>A house with a lit window for each life.</summary>
public sealed class House : Component
{
    private const float RoofJump = 0.35f;

    /// <summary>From the middle of the sky to the wall, and to the end of the eaves.</summary>
    private const float Wall = 4.5f;
    private const float Eaves = 3.9f;

    /// <summary>Of the eaves, above the middle of the sky, and of the roof, which rises behind them.</summary>
    private const float EavesHeight = 1.1f;
    private const float RoofHeight = 0.25f;
    private const float Slope = 0.55f;

    public SpriteRenderer[] Windows { get; set; } = [];

    public Sprite Dark { get; set; } = null!;

    public SceneObject Look { get; set; } = null!;

    public Particles Tiles { get; set; } = null!;

    public Particles[] Flowers { get; set; } = [];

    public AudioClip BigBang { get; set; } = null!;

    /// <summary>Whether one of the houses is there; both have the same shape.</summary>
    public static bool Stands(Vector2 place)
    {
        var behind = MathF.Abs(place.X) - Eaves;
        if (place.Y < EavesHeight) return behind > Wall - Eaves;
        return behind > 0 && place.Y < EavesHeight + RoofHeight + Slope * behind;
    }

    public void TakeHit(Vector2 place, int left)
    {
        Tiles.Transform.Position = place.ToVector3();
        Tiles.Play();
        Windows[left].Sprite = Dark;
        TarselTween.Salta(Look, new Vector3(0, RoofJump / 2, 0), 0.25f).SetLocalCoordinate();
    }

    /// <summary>All that is left in the cellar goes off.</summary>
    public void BlowUp(float seconds)
    {
        BigBang.Play();
        for (var i = 0; i < Flowers.Length; i++) TarselTween.DelayedCall(Owner, Flowers[i].Play, 0.7f * seconds * i / Flowers.Length);
        TarselTween.Salta(Look, new Vector3(0, RoofJump, 0), 0.5f).SetLocalCoordinate();
    }
}
