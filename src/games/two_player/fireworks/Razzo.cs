namespace Corvane.Lumira.Fireworks;

/// <summary>A rocket. In flight it bends towards the other house, until it touches something.</summary>
public sealed class Razzo : Component
{
    private const float AppearingTime = 0.15f;
    private const float ExplosionTime = 0.3f;
    private const float SmallFlame = 0.6f;

    /// <summary>In the blue half of the sky.</summary>
    private static readonly Vector2 BesideRoof = new(1.8f, 2.3f);

    private static readonly StringaTradotta OwnRoof = new("Own roof!");

    private bool isPartito;

    public GirandolaRazzi girandola { get; set; } = null!;

    /// <summary>Units a second.</summary>
    public float velocitaRazzo { get; set; }

    /// <summary>The share of a turn that it makes up for in a second.</summary>
    public float velocitaCorrezione { get; set; } = 10;

    /// <summary>Half of the sky that is seen. Beyond that it is lost.</summary>
    public Vector2 Sky { get; set; }

    public Particles particelleEsplosione { get; set; } = null!;

    public Particles Crash { get; set; } = null!;

    public Transform Flame { get; set; } = null!;

    public TrailRenderer Trail { get; set; } = null!;

    public AudioClip suonoEsplosione { get; set; } = null!;

    public AudioClip suonoPartenza { get; set; } = null!;

    /// <summary>Sits on a pinwheel and turns with it.</summary>
    public void Spawna(Transform wheel)
    {
        Owner.Active = true;
        Transform.SetParent(wheel);
        (Transform.LocalPosition, Transform.LocalAngle) = (Vector3.Zero, 0);
        Trail.Emitting = false;
        Flame.LocalScale = new Vector3(SmallFlame);
        TarselTween.Scala(Owner, 1, AppearingTime).SetFrom(0).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
    }

    public void Parti()
    {
        isPartito = true;
        Transform.SetParent(girandola.Transform);
        Trail.Emitting = true;
        Flame.LocalScale = Vector3.One;
        suonoPartenza.Play(pitch: girandola.giocatore.IsRosso() ? 1 : 0.9f);
    }

    protected override void OnFrame()
    {
        if (!isPartito) return;
        Transform.LocalAngle += Rotations.Difference(Transform.LocalAngle, 0) * MathF.Min(1, velocitaCorrezione * Clock.Delta);
        Transform.Position2D += velocitaRazzo * Clock.Delta * Rotations.Direction(Transform.Angle + 90);
        Touch(Transform.Position2D);
    }

    private void Touch(Vector2 place)
    {
        var game = girandola.controllerFireworks;
        if (game.powerUp.Touches(place))
        {
            game.powerUp.Preso();
            girandola.drago.Spawna();
        }

        var dragon = girandola.Avversario().drago;
        var isAtDragon = dragon.Touches(place);
        if (dragon.TouchesHead(place)) dragon.Ridi();
        var isAtHouse = House.Stands(place);
        if (isAtHouse) Hit(place.X < 0 ? game.girandolaRossa : game.girandolaBlu, place);
        if (isAtHouse || isAtDragon || MathF.Abs(place.X) > Sky.X || MathF.Abs(place.Y) > Sky.Y) Esplodi();
    }

    private void Hit(GirandolaRazzi owner, Vector2 place)
    {
        if (owner == girandola) Effects.FloatingText(new Vector3(MathF.Sign(place.X) * BesideRoof.X, BesideRoof.Y, 0), OwnRoof, Palette.Sun);
        girandola.controllerFireworks.MuroColpito(owner, place);
    }

    private void Esplodi()
    {
        isPartito = false;
        foreach (var burst in new[] { particelleEsplosione, Crash })
        {
            burst.Transform.Position = Transform.Position;
            burst.Play();
        }

        suonoEsplosione.Play(volume: 0.6f, randomPitch: 0.1f);
        Owner.Active = false;
        girandola.StopAiming();
        girandola.CreaRazzo(ExplosionTime);
    }
}
