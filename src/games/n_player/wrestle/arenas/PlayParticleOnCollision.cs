using System.Collections;

namespace Corvane.NPlayers.Wrestle;

/// <summary>Bursts when a wrestler hits it. Then it is gone, or it comes back to where it was and falls anew.</summary>
public sealed class PlayParticleOnCollision : Component
{
    private static readonly Vector2 Nudge = new(0.01f);

    private Vector2 originPosition;
    private Body2D body = null!;
    private Sequence? reset;

    public bool destroyOnCollision { get; set; }

    public bool resetPositionOnCollision { get; set; }

    /// <summary>Seconds that it hangs there before it falls again.</summary>
    public Vector2 releaseDelayRange { get; set; }

    public List<Particles> myParticles { get; set; } = [];

    protected override void OnFirstFrame()
    {
        originPosition = Transform.Position2D;
        body = Get<Body2D>()!;
    }

    protected override void OnCollisionStarted(Contact2D contact)
    {
        if (WrestlerEntity.OfLimb(contact.Object) is null) return;
        if (destroyOnCollision)
        {
            foreach (var particles in myParticles) particles.Transform.SetParent(WrestleArenaManager.instance.currentArena!.Transform);

            // A head that hit it must still learn what it was.
            TarselTween.DelayedCall(Owner, Owner.Destroy, 0);
        }
        else if (resetPositionOnCollision && reset is not { Finished: false })
        {
            reset = Run(ResetPosition());
        }

        foreach (var particles in myParticles) particles.Play();
    }

    private IEnumerator ResetPosition()
    {
        yield return Wait.Seconds(0.1f);
        yield return Wait.PhysicsStep;
        body.Position = originPosition;
        body.Velocity = Vector2.Zero;
        body.AngularVelocity = 0;
        body.Freeze();
        yield return Wait.Seconds(Randomness.Range(releaseDelayRange));
        yield return Wait.PhysicsStep;
        body.Unfreeze();
        body.Velocity = Nudge;
    }
}
