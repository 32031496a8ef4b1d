using System.Collections;

namespace Corvane.NPlayers.Wheelie;

/// <content>Too far: the baker gets his cake, and then another moped.</content>
public abstract partial class WheelieEntity
{
    private Sequence? overturnRoutine;

    public Crash Crash { get; set; } = null!;

    private IEnumerator OverturnRoutine()
    {
        canMove = false;
        speed = 0;
        StopEmitters();
        ChangeState(State.Dead);
        soundManager.OnCapsize();
        Crash.Begin();
        ResetCameraPos();
        yield return Wait.Seconds(settings.delayToSetScaleZero);

        Crash.End();
        Transform.LocalScale = Vector3.Zero;
        PutOnWheels();
        yield return Wait.Seconds(settings.delayToAnimateMovement);

        Transform.LocalScale = Vector3.One;
        var from = startPosition with { X = settings.respawnStartXPosition };
        for (var time = 0f; time < settings.respawnMovementDuration; time += Clock.Delta)
        {
            var share = settings.respawnMovementCurve.Evaluate(time / settings.respawnMovementDuration);
            Transform.LocalPosition = Vector3.Lerp(from, startPosition, share);
            yield return null;
        }

        Transform.LocalPosition = startPosition;
        yield return Wait.Seconds(settings.delayToPrepare);
        ChangeState(State.Preparing);
        yield return Wait.Seconds(settings.delayToSetGrounded);
        overturnRoutine = null;
        ReleaseBiker();
    }

    private void ResetCameraPos()
    {
        if (cameraTransform is null) return;
        TarselTween.MuoviY(cameraTransform.Owner, settings.cameraStartYPosition, settings.cameraPosResetDuration)
            .SetLocalCoordinate()
            .SetCurvaAnimazione(settings.cameraPosResetCurve);
    }

    private void PutOnWheels()
    {
        rotationAngle = rotationVelocity = 0;
        speed = settings.startSpeed;
        Lean();
    }

    /// <summary>Whoever lies under his cake stays there; whoever is on his way back arrives, and rolls out, too.</summary>
    private void StopOverturn()
    {
        if (overturnRoutine is null) return;
        overturnRoutine.Stop();
        overturnRoutine = null;
        if (Crash.IsOn) return;
        Transform.LocalScale = Vector3.One;
        Transform.LocalPosition = startPosition;
        ReleaseBiker();
    }
}
