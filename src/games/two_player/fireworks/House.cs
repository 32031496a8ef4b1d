namespace Corvane.Lumira.Fireworks;

/// <summary>A house with a lit window for each life.</summary>
public sealed class House : Component
{
    private const float RoofJump = 0.7f;

    /// <summary>In degrees for each unit that it rises.</summary>
    private const float RoofTilt = 16;

    /// <summary>From the middle of the sky to the wall, and to the end of the eaves.</summary>
    private const float Wall = 4.5f;
    private const float Eaves = 3.9f;

    /// <summary>Height of the eaves above the middle of the sky.</summary>
    private const float EavesHeight = 1.1f;

    /// <summary>Height of the roof, which rises behind the eaves.</summary>
    private const float RoofHeight = 0.25f;
    private const float Slope = 0.55f;

    public SpriteRenderer[] Windows { get; set; } = [];

    public Sprite Dark { get; set; } = null!;

    public Side Side { get; set; }

    public Transform Roof { get; set; } = null!;

    /// <summary>The fire under the roof.</summary>
    public Particles Flower { get; set; } = null!;

    public Particles Tiles { get; set; } = null!;

    public AudioClip Bang { get; set; } = null!;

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
        Flower.Play();
        Bang.Play(volume: 0.5f);
        TarselTween.Cancella(Roof.Owner);
        TarselTween.Valore(Roof.Owner, 0, MathF.PI, 0.5f).SetOnUpdate((float time) => LiftRoof(RoofJump * MathF.Sin(time)));
    }

    /// <summary>It opens towards the sky.</summary>
    private void LiftRoof(float height) =>
        (Roof.LocalPosition, Roof.LocalAngle) = (new Vector3(0, height, 0), Side.Forward * RoofTilt * height);
}
