using System.Collections;

namespace Corvane.NPlayers.AnimalTower;

/// <content>The computer looks, slides it to its place, turns it with a person's taps, and lets go.</content>
public sealed partial class AnimalTowerAnimal
{
    private IEnumerator BotControl()
    {
        yield return Wait.Seconds(controller.settings.delayForBotPlay);
        var surface = controller.platformInfoProvider.GetRaycastHits();
        if (AnimalTowerDeviationCalculator.GetBestDropPositionAndRotation(surface, [Get<AnimalTowerAnimalData>()!], controller.settings) is { } plan)
        {
            yield return MoveBotAnimalToPosition(plan.hitPointLeftX, plan.shapeLeftX);
            yield return RotateBotToAngle(plan.rotation);
        }

        AnimalTowerDropHandler.Drop();
    }

    private IEnumerator MoveBotAnimalToPosition(float hitPointLeft, float shapePointLeft)
    {
        var settings = controller.settings;
        var start = Body.Position.X;
        var shift = hitPointLeft - (start + shapePointLeft);
        var miss = settings.difficultySettings.positionOffsetRange;
        var target = start + shift + Randomness.Range(-miss, miss);
        var duration = MathF.Abs(shift) / settings.botAnimalMovementVelocity;
        for (var t = 0f; t < duration; t += Clock.PhysicsStep)
        {
            MoveTo(float.Lerp(start, target, Math.Clamp(settings.botMovementCurve.Evaluate(t / duration), 0, 1)));
            yield return Wait.PhysicsStep;
        }

        MoveTo(target);
    }

    private IEnumerator RotateBotToAngle(int targetRotation)
    {
        var settings = controller.settings;
        var step = settings.rotationAmountOnTouch;
        var miss = settings.difficultySettings.rotationIndexRange;
        var taps = targetRotation / step + Randomness.Range(-miss, miss + 1);
        if (taps < 0) taps += 360 / step;
        for (; taps > 0; taps--)
        {
            yield return AnimatedRotationRoutine();
            yield return Wait.Seconds(settings.botRotationIntervalTime);
        }
    }
}
