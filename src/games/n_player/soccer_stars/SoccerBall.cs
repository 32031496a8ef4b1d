namespace Corvane.Norvik.SoccerStars;

/// <summary>The last sweet is the ball. What lives in a goal swallows it, and spits it out for the next kick-off.</summary>
public sealed class SoccerBall : SoccerPiece
{
    private const float SwallowingTime = 0.16f;

    private bool canSpawnHitParticle;

    /// <summary>What is seen of it.</summary>
    public SceneObject Look { get; set; } = null!;

    public TrailRenderer trailRenderer { get; set; } = null!;

    public void GetSwallowed(Vector2 mouth)
    {
        GlideTo(mouth, SwallowingTime);
        TarselTween.Scala(Look, 0, SwallowingTime).SetCurvaAnimazione(TipoCurvaAnimazione.Esponenziale);
    }

    /// <summary>Only the first hit after this one bursts.</summary>
    public void AwaitHit() => canSpawnHitParticle = true;

    public override void Reset()
    {
        base.Reset();
        TarselTween.Scala(Look, 1, SwallowingTime);
        trailRenderer.Clear();
    }

    protected override void OnCollisionStarted(Contact2D contact)
    {
        base.OnCollisionStarted(contact);
        if (!canSpawnHitParticle || contact.Object.Get<SoccerPlayer>() is null) return;
        canSpawnHitParticle = false;
        VFXManager.Instance!.EsplosioneFrontView(TipoImpatto.RadialePiccolo, contact.Point.ToVector3(), Color.Black, 0.7f, 90);
    }
}
