using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.AnimalTower;

/// <summary>Carries the camera up with the tower, and shows all of it when it falls.</summary>
public sealed class AnimalTowerCamera : Component
{
    private const float TimeToStepBack = 0.35f;
    private const float RoomAboveFall = 1;

    private float usualSize;

    public AnimalTowerController controller { get; set; } = null!;

    public Camera mainCamera { get; set; } = null!;

    public AnimalTowerSettings settings { get; set; } = null!;

    /// <summary>Steps back until the ground and the top of the tower can be seen.</summary>
    public void ShowFall()
    {
        var top = AnimalTowerUtils.GetTopOfStack() + RoomAboveFall;
        var size = MathF.Max(usualSize, (top + usualSize) / 2);
        Run(ZoomRoutine(size, size - usualSize, TimeToStepBack));
    }

    protected override void OnCreated()
    {
        usualSize = mainCamera.Size;
        AnimalTowerController.onGameStateChanged += OnStateChanged;
    }

    protected override void OnDestroyed() => AnimalTowerController.onGameStateChanged -= OnStateChanged;

    private void OnStateChanged(AnimalTowerGameState state)
    {
        if (state == AnimalTowerGameState.Restart) Restart();
        if (state == AnimalTowerGameState.PreparingCamera) Run(ChangeTurnRoutine());
    }

    private void Restart()
    {
        StopSequences();
        Transform.Position2D = Vector2.Zero;
        mainCamera.Size = usualSize;
    }

    private IEnumerator ChangeTurnRoutine()
    {
        var (height, target) = (Transform.Position.Y, GetTargetHeight());
        if (mainCamera.Size != usualSize || MathF.Abs(target - height) > 1e-3f)
        {
            var (shortest, longest) = (settings.cameraMinimumMoveDuration, settings.cameraDurationToMove2Units);
            yield return ZoomRoutine(usualSize, target, Math.Clamp(MathF.Abs(target - height) * longest / 2, shortest, longest));
        }

        controller.FinishStateAndNotify(AnimalTowerGameState.PreparingCamera);
    }

    private float GetTargetHeight()
    {
        var height = mainCamera.Size == usualSize ? Transform.Position.Y : 0;
        var distance = height - AnimalTowerUtils.GetTopOfStack();
        var (least, greatest) = (settings.distanceRangeBetweenCameraAndStackTop.X, settings.distanceRangeBetweenCameraAndStackTop.Y);
        if (distance < least) return height + least - distance;
        return distance > greatest ? MathF.Max(height - distance + greatest, 0) : height;
    }

    private IEnumerator ZoomRoutine(float size, float height, float duration)
    {
        var (startSize, startHeight) = (mainCamera.Size, Transform.Position.Y);
        for (var t = 0f; t < 1;)
        {
            t = MathF.Min(t + Clock.RealDelta / duration, 1);
            var share = Math.Clamp(settings.cameraScrollCurve.Evaluate(t), 0, 1);
            mainCamera.Size = float.Lerp(startSize, size, share);
            Transform.Position2D = new Vector2(0, float.Lerp(startHeight, height, share));
            yield return null;
        }
    }
}
