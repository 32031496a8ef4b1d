using System.Collections;

namespace Corvane.NPlayers.Throw;

/// <summary>How he falls apart and stands up again.</summary>
public sealed partial class ThrowPlayer
{
    private const float GatherTime = 0.2f;
    private const float RestTime = 0.1f;
    private const float SettledTime = 0.1f;

    public ulong groundLayer { get; set; }

    public float minWaitTimeForRagdoll { get; set; } = 1;

    public float maxWaitTimeForRagdoll { get; set; } = 4;

    public float settleVelocityThreshold { get; set; }

    public float settleAngularVelocityThreshold { get; set; }

    /// <summary>The lowest and the highest x at which he may stand.</summary>
    public Vector2 Ground { get; set; } = new(float.NegativeInfinity, float.PositiveInfinity);

    /// <summary>He is a ragdoll.</summary>
    public bool BodyPhysicsActive { get; private set; }

    /// <summary>A hit on the head scatters him; any other takes his balls apart where it was.</summary>
    public void ProjectileHit(ThrowBodyPart struck)
    {
        face.Hit(isHeadshot: struck == head);
        foreach (var part in bodyParts)
        {
            var breaks = struck.BodyPart switch
            {
                ThrowBodyPartType.Head => true,
                ThrowBodyPartType.UpperLeg or ThrowBodyPartType.LowerLeg => part == torso,
                _ => part == torso || part == head,
            };
            if (breaks) part.Untie();
        }
    }

    public void AddPushbackForce(float force, float forceUpwards, Vector2 position)
    {
        foreach (var part in bodyParts) part.AddForceOnPushback(force, forceUpwards, position);
    }

    public void ChangePlayerPhysics(bool simulatePhysics)
    {
        var wasRagdoll = BodyPhysicsActive;
        BodyPhysicsActive = simulatePhysics;
        if (simulatePhysics)
        {
            bodyAnimator.Enabled = false;
            foreach (var part in bodyParts) part.ChangeRigidbodyType(BodyKind.Dynamic);
            foreach (var part in bodyParts) part.Tie(throwDirection);
        }
        else if (wasRagdoll)
        {
            OnResetBodyPosition?.Invoke();
            Run(StopPhysicsAndResetBody());
        }
    }

    public IEnumerator WaitForRagdollSettle()
    {
        for (float waited = 0, settled = 0; waited < maxWaitTimeForRagdoll && settled < SettledTime;)
        {
            waited += Clock.Delta;
            if (waited > minWaitTimeForRagdoll) Array.ForEach(bodyParts, static part => part.Calm());
            settled = waited > minWaitTimeForRagdoll && IsRagdollSettled() ? settled + Clock.Delta : 0;
            yield return null;
        }
    }

    public bool IsRagdollSettled() => Array.TrueForAll(bodyParts, part =>
        part.BodyPartRigidbody.Velocity.Length() <= settleVelocityThreshold
        && MathF.Abs(part.BodyPartRigidbody.AngularVelocity) <= settleAngularVelocityThreshold);

    /// <summary>All his parts hurry back to where he stands up.</summary>
    private IEnumerator StopPhysicsAndResetBody()
    {
        var x = Math.Clamp(torso.BodyPartRigidbody.Position.X, Ground.X, Ground.Y);
        foreach (var part in bodyParts)
        {
            part.Untie();
            part.Gather();
            part.ChangeRigidbodyType(BodyKind.Static);
        }

        Transform.Position2D = new Vector2(x, GetFloorHeight(x));
        for (var time = 0f; time < GatherTime; time += Clock.Delta)
        {
            wholeness = time / GatherTime;
            yield return null;
        }

        wholeness = 1;
        yield return Wait.Seconds(RestTime);
        bodyAnimator.Enabled = true;
        bodyAnimator.Play(ThrowMoves.Idle);
        face.Recover();
    }

    private float GetFloorHeight(float x) =>
        Physics2D.Raycast(new Vector2(x, 100), -Vector2.UnitY, mask: groundLayer) is { } floor ? floor.Point.Y : Transform.Position2D.Y;
}
