namespace Corvane.Lumira.AirHockey;

/// <summary>The puck tells of goals and hard hits, and makes them seen and heard.</summary>
public sealed class Puck : Component
{
    private const float FermoMassimo = 0.06f;
    private const float DimensioneVFX = 1.3f;

    private Body2D corpo = null!;

    /// <summary>Hits faster than this are heard.</summary>
    public float velocitaSuono { get; set; }

    /// <summary>Paddle hits faster than this burst and tire the computer.</summary>
    public float velocitaVFX { get; set; }

    /// <summary>It never gets faster, and is at its loudest then.</summary>
    public float velocitaMassima { get; set; }

    public ControllerHockey controllerLivello { get; set; } = null!;

    /// <summary>From the softest hit to the hardest.</summary>
    public AudioClip[] suono { get; set; } = [];

    public TrailRenderer trailRenderer { get; set; } = null!;

    /// <summary>What falls into the goal, while the puck itself waits there.</summary>
    public SceneObject figura { get; set; } = null!;

    /// <summary>Lies still at a serve point.</summary>
    public void Riparti(Transform punto)
    {
        corpo.Position = punto.Position2D;
        corpo.Velocity = Vector2.Zero;
        TarselTween.Cancella(figura);
        figura.Transform.LocalPosition = Vector3.Zero;
        TarselTween.Scala(figura, 1, 0.24f).SetFrom(0).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
    }

    protected override void OnCreated() => corpo = Get<Body2D>()!;

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (other.Owner.Tag != "Porta") return;
        corpo.Velocity = Vector2.Zero;
        trailRenderer.Clear();
        trailRenderer.Emitting = false;
        CadiIn(other.Transform.Position);
        controllerLivello.Punto(corpo.Position.Y > 0 ? Giocatore.ROSSO : Giocatore.BLU);
    }

    protected override void OnCollisionStarted(Contact2D contact)
    {
        var velocita = contact.RelativeVelocity.Length();
        if (velocita > velocitaSuono) Suona(velocita);
        if (velocita <= velocitaVFX) return;
        if (contact.Object.Tag == "Player") Colpisci(contact, velocita);
        else Effects.Dust(contact.Point.ToVector3(), Palette.Floors.Ice.Pattern);
    }

    /// <summary>A hard hit by a paddle.</summary>
    private void Colpisci(Contact2D contact, float velocita)
    {
        var forza = MathF.Min(1, velocita / velocitaMassima);
        VFXManager.Instance!.Esplosione(
            TipoImpatto.RadialePiccolo, Transform.Position, -Vector3.UnitZ, Vector3.UnitY, new Color(0, 0, 0, 1), forza * DimensioneVFX, 500);
        controllerLivello.Ferma(forza * FermoMassimo);
        controllerLivello.telecamera.Push(contact.Normal * forza / 2);
        controllerLivello.PuckCollisione();
    }

    private void Suona(float velocita)
    {
        var forza = MathF.Min(velocita / velocitaMassima, 0.99f);
        suono[(int)(suono.Length * forza)].Play(randomPitch: 0.1f, volume: 0.2f + 0.6f * forza);
    }

    private void CadiIn(Vector3 buca)
    {
        TarselTween.Muovi(figura, buca, 0.2f).SetCurvaAnimazione(TipoCurvaAnimazione.Logaritmica);
        TarselTween.Scala(figura, 0, 0.3f).SetDelay(0.15f).SetCurvaAnimazione(TipoCurvaAnimazione.Esponenziale);
    }
}
