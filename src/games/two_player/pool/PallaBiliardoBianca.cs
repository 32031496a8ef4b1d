namespace Corvane.Lumira.Pool;

/// <summary>The white ball remembers whom it met first: that decides whether a shot was a foul.</summary>
public sealed class PallaBiliardoBianca : Component
{
    private const float RollingVolume = 0.4f;
    private const float LoudestSpeed = 35;

    public Body2D myRigidbody { get; set; } = null!;

    /// <summary>After a faster hit, a burst is seen.</summary>
    public float sogliaVelocita { get; set; }

    public ControllerPool controllerLivello { get; set; } = null!;

    /// <summary>In this shot.</summary>
    public TipoPallaBiliardo primaPallaColpita { get; set; } = TipoPallaBiliardo.NESSUNA;

    /// <summary>Over the felt.</summary>
    public AudioSource Rolling { get; set; } = null!;

    protected override void OnFrame() => Rolling.Volume = RollingVolume * MathF.Min(1, myRigidbody.Velocity.Length() / LoudestSpeed);

    protected override void OnCollisionStarted(Contact2D contact)
    {
        if (controllerLivello.biancaHaColpito || contact.Other.Body is null) return;
        controllerLivello.biancaHaColpito = true;
        if (contact.Object.Get<TagPallaBiliardo>() is { } ball)
        {
            primaPallaColpita = ball.tipoPalla;
            controllerLivello.JudgeFirstHit(ball.tipoPalla);
        }

        if (myRigidbody.Velocity.Length() <= sogliaVelocita) return;
        VFXManager.Instance!.Esplosione(
            TipoImpatto.RadialePiccolo, Transform.Position, -Vector3.UnitZ, -myRigidbody.Velocity.ToVector3(), Color.Black, 0.4f, 250);
    }
}
