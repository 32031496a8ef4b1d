using System.Collections;

namespace Corvane.NPlayers.AnimalTower;

/// <content>The computer looks, slides it to its place, turns it with a person's taps, and lets go.</content>
public sealed partial class AnimalTowerAnimal
{
    /// <summary>How far it misses its plan, by the height of the tower: its first animal is safe.</summary>
    private static readonly Curve Carelessness = Curve.Through((2, 0), (5, 1), (12, 1.6f));

    private const int MostRehearsals = 6;

    /// <summary>Units that the tower may give way.</summary>
    private const float SmallUnrest = 0.1f;

    private float BotMiss => Carelessness.Evaluate(controller.stackedAnimals.Count);

    private IEnumerator BotControl()
    {
        yield return Wait.Seconds(controller.settings.delayForBotPlay);
        AnimalFallInfo? best = null;
        yield return FindPlan(plan => best = plan);
        if (best is { } plan)
        {
            yield return MoveBotAnimalToPosition(plan.hitPointLeftX, plan.shapeLeftX);
            yield return RotateBotToAngle(plan.rotation);
        }

        AnimalTowerDropHandler.Drop();
    }

    /// <summary>Rehearses the most promising places until the tower bears one.</summary>
    private IEnumerator FindPlan(Action<AnimalFallInfo> found)
    {
        var surface = controller.platformInfoProvider.GetRaycastHits();
        var places = AnimalTowerDeviationCalculator.GetPlaces(surface, Get<AnimalTowerAnimalData>()!, controller.settings)
            .OrderBy(static place => place.Value).Take(MostRehearsals).Select(static place => place.Plan).ToList();
        if (places.Count == 0) yield break;
        found(places[0]);
        using var rehearsal = new AnimalTowerRehearsal(this, controller);
        var least = float.PositiveInfinity;
        foreach (var plan in places)
        {
            yield return rehearsal.Drop(plan.hitPointLeftX - plan.shapeLeftX, -plan.rotation);
            if (rehearsal.Unrest >= least) continue;
            found(plan);
            least = rehearsal.Unrest;
            if (least < SmallUnrest) yield break;
        }
    }

    private IEnumerator MoveBotAnimalToPosition(float hitPointLeft, float shapePointLeft)
    {
        var settings = controller.settings;
        var start = Body.Position.X;
        var shift = hitPointLeft - (start + shapePointLeft);
        var miss = BotMiss * settings.difficultySettings.positionOffsetRange;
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
        var miss = (int)(BotMiss * settings.difficultySettings.rotationIndexRange);
        var taps = targetRotation / step + Randomness.Range(-miss, miss + 1);
        if (taps < 0) taps += 360 / step;
        for (; taps > 0; taps--)
        {
            yield return AnimatedRotationRoutine();
            yield return Wait.Seconds(settings.botRotationIntervalTime);
        }
    }
}
