namespace Corvane.NPlayers.SlotCars;

/// <summary>Whoever takes a bend too fast lands in the soup.</summary>
public sealed class Tureen : Component
{
    private const float SplashTime = 0.5f;
    private const float SettlingTime = 0.35f;

    /// <summary>Height of a splash: from the soup to its highest point, and down to the waves around whoever is still in it.</summary>
    private static readonly Curve Rise = Curve.Smooth((0, 0.2f), (0.2f, 1.1f), (0.45f, 0.95f), (1, 0.4f));

    /// <summary>Each with its picture behind the car and the one before it.</summary>
    public PerSide<SceneObject> Splashes { get; set; } = null!;

    public Particles Drops { get; set; } = null!;

    public AudioClip SplashSound { get; set; } = null!;

    /// <summary>Where in the world a car's pin has to be, and how it has to be turned, to be seen in the soup.</summary>
    public (Vector2 Place, float Angle) PlaceFor(Side side)
    {
        var spot = Splashes[side].Transform;
        var angle = StaysUpright.AngleOf(spot);
        return (StaysUpright.PlaceOf(spot) + SlotCarsTemplate.PinDistance * Rotations.Direction(angle + 90), angle);
    }

    public void Splash(Side side)
    {
        SplashSound.Play(randomPitch: 0.05f);
        Camera.Main?.Shake(0.5f);
        Drops.Transform.Position = Splashes[side].Transform.Position;
        Drops.Play();
        var splash = Splashes[side];
        splash.Active = true;
        TarselTween.Cancella(splash);
        TarselTween.Valore(splash, 0, 1, SplashTime).SetOnUpdate((float time) => splash.Transform.LocalScale = new Vector3(1, Rise.Evaluate(time), 1));
    }

    /// <summary>Nobody is in it there any more.</summary>
    public void Settle(Side side)
    {
        var splash = Splashes[side];
        TarselTween.DelayedCall(splash, () => splash.Active = false, SettlingTime);
    }

    protected override void OnCreated()
    {
        foreach (var splash in Splashes) splash.Active = false;
    }
}
