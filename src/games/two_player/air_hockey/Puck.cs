namespace Corvane.Lumira.AirHockey;

/// <summary>The puck tells of goals and hard hits, and makes them seen and heard.</summary>
public sealed class Puck : Component
{
    private const float LongestFreeze = 0.06f;
    private const float BurstSize = 1.3f;

    private Body2D body = null!;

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
    public Figure Picture { get; set; } = null!;

    /// <summary>Lies still at a serve point.</summary>
    public void StartAgain(Transform punto)
    {
        body.Position = punto.Position2D;
        body.Velocity = Vector2.Zero;
        TarselTween.Cancella(Picture.Owner);
        Picture.Transform.LocalPosition = Vector3.Zero;
        TarselTween.Scala(Picture.Owner, 1, 0.24f).SetFrom(0).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
    }

    protected override void OnCreated() => body = Get<Body2D>()!;

    /// <summary>It keeps an eye on the paddle that may hit it next.</summary>
    protected override void OnFrame()
    {
        var hunter = body.Position.Y > 0 ? controllerLivello.paddleBlu : controllerLivello.paddleRosso;
        Picture.Eyes.Target = hunter.Transform;
    }

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (other.Owner.Tag != "Porta") return;
        body.Velocity = Vector2.Zero;
        trailRenderer.Clear();
        trailRenderer.Emitting = false;
        FallInto(other.Transform.Position);
        controllerLivello.Punto(body.Position.Y > 0 ? Giocatore.ROSSO : Giocatore.BLU);
    }

    protected override void OnCollisionStarted(Contact2D contact)
    {
        var speed = contact.RelativeVelocity.Length();
        if (speed > velocitaSuono) PlayHit(speed);
        if (speed <= velocitaVFX) return;
        if (contact.Object.Tag == "Player") Colpisci(contact, speed);
        else Effects.Dust(contact.Point.ToVector3(), Palette.Floors.Ice.Pattern);
    }

    /// <summary>A hard hit by a paddle.</summary>
    private void Colpisci(Contact2D contact, float speed)
    {
        var strength = MathF.Min(1, speed / velocitaMassima);
        VFXManager.Instance!.Esplosione(
            TipoImpatto.RadialePiccolo, Transform.Position, -Vector3.UnitZ, Vector3.UnitY, new Color(0, 0, 0, 1), strength * BurstSize, 500);
        Picture.Eyes.Show(Mood.Ouch);
        controllerLivello.Freeze(strength * LongestFreeze);
        controllerLivello.telecamera.Push(contact.Normal * strength / 2);
        controllerLivello.PuckCollisione();
    }

    private void PlayHit(float speed)
    {
        var strength = MathF.Min(speed / velocitaMassima, 0.99f);
        suono[(int)(suono.Length * strength)].Play(randomPitch: 0.1f, volume: 0.2f + 0.6f * strength);
    }

    private void FallInto(Vector3 hole)
    {
        TarselTween.Muovi(Picture.Owner, hole, 0.2f).SetCurvaAnimazione(TipoCurvaAnimazione.Logaritmica);
        TarselTween.Scala(Picture.Owner, 0, 0.3f).SetDelay(0.15f).SetCurvaAnimazione(TipoCurvaAnimazione.Esponenziale);
    }
}
