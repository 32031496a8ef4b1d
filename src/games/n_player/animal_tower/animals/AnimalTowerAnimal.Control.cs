using System.Collections;

namespace Corvane.NPlayers.AnimalTower;

/// <content>A person drags it sideways, and turns it by taps.</content>
public sealed partial class AnimalTowerAnimal
{
    /// <summary>Units that a finger may move and still tap. A wide window shows them large, and a mouse that nudges moves little.</summary>
    private const float touchThreshold = 0.06f;

    private Vector2 touchStartPosition;
    private float touchOffset;
    private bool isDragging;
    private float minScreenSizeX;
    private float maxScreenSizeX;

    private (int FingerId, Vector2 Place, float Time) tap;
    private Sequence? rotation;
    private float finalRotationTarget;

    private void DefineScreenBounds()
    {
        var view = controller.mainCamera.View;
        (minScreenSizeX, maxScreenSizeX) = (view.X, view.Right);
    }

    private void HandlePlayerMovement() => controller.dragManager.CheckForTouch(touch =>
    {
        var place = PlaceOf(touch);
        if (touch.Phase == TouchPhase.Began)
        {
            isDragging = false;
            touchStartPosition = place;
            touchOffset = place.X - Body.Position.X;
            return !touch.IsOverUI();
        }

        isDragging |= MathF.Abs(place.X - touchStartPosition.X) >= touchThreshold;
        if (isDragging && touch.Phase == TouchPhase.Moved) MoveTo(place.X - touchOffset);
        return true;
    });

    private void MoveTo(float x) => Body.MovePosition(new Vector2(Math.Clamp(x, minScreenSizeX, maxScreenSizeX), Body.Position.Y));

    private void HandlePlayerRotation()
    {
        foreach (var touch in InputUtil.touches)
        {
            var place = PlaceOf(touch);
            if (touch.Phase == TouchPhase.Began && !touch.IsOverUI()) tap = (touch.FingerId, place, Clock.Now);
            if (touch.Phase != TouchPhase.Ended || touch.FingerId != tap.FingerId) continue;
            var isTap = Clock.Now - tap.Time <= controller.settings.maxHoldTimeForRotation && Vector2.Distance(place, tap.Place) <= touchThreshold;
            if (!isTap) continue;
            CancelAnimatedRotationRoutine();
            rotation = Run(AnimatedRotationRoutine());
            controller.settings.rotationSound.Play(volume: 0.5f);
            Haptic.LightFeedback();
        }
    }

    /// <summary>Most of the turn is made at once, so that the tap is felt; the rest follows softly.</summary>
    private IEnumerator AnimatedRotationRoutine()
    {
        var settings = controller.settings;
        var (before, step) = (Body.Angle, -settings.rotationAmountOnTouch);
        finalRotationTarget = before + step;
        var start = before + settings.instantRotationRatio * step;
        for (var elapsed = 0f; elapsed < settings.rotationDuration; elapsed += Clock.Delta)
        {
            Body.Angle = float.Lerp(start, finalRotationTarget, settings.rotationEaseOutCurve.Evaluate(elapsed / settings.rotationDuration));
            yield return null;
        }

        Body.Angle = finalRotationTarget;
        rotation = null;
    }

    /// <summary>A turn that still goes on is at its end at once.</summary>
    private void CancelAnimatedRotationRoutine()
    {
        if (rotation is null) return;
        rotation.Stop();
        rotation = null;
        Body.Angle = finalRotationTarget;
    }

    private Vector2 PlaceOf(Touch touch) => controller.mainCamera.ScreenToWorld(touch.Position).ToVector2();
}
