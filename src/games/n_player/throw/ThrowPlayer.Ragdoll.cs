using System.Collections;

namespace Corvane.NPlayers.Throw;

/// <summary>How he falls apart and stands up again.</summary>
public sealed partial class ThrowPlayer
{
    private const float GatherTime = 0.2f;
    private const float RestTime = 0.1f;
    private const float SettledTime = 0.1f;

    /// <summary>From where the ground is looked for.</summary>
    private const float Sky = 100;

    public ulong groundLayer { get; set; }

    /// <summary>Half of his lowest ball.</summary>
    public float Breadth { get; set; }

    /// <summary>From the middle to where the nets leave room for his arms.</summary>
    public float Room { get; set; }

    public float minWaitTimeForRagdoll { get; set; } = 1;

    public float maxWaitTimeForRagdoll { get; set; } = 4;

    public float settleVelocityThreshold { get; set; }

    public float settleAngularVelocityThreshold { get; set; }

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

    /// <summary>All his parts hurry back together where he lies.</summary>
    private IEnumerator StopPhysicsAndResetBody()
    {
        var x = Math.Clamp(torso.BodyPartRigidbody.Position.X, -Room, Room);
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

    /// <summary>As low as his lowest ball gets there: on a slope, he stands on it and not in it.</summary>
    private float GetFloorHeight(float x) =>
        Physics2D.CircleCast(new Vector2(x, Sky), Breadth, -Vector2.UnitY, mask: groundLayer) is { } floor ? Sky - floor.Distance - Breadth : Transform.Position2D.Y;
}
