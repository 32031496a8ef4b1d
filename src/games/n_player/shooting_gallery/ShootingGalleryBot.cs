using System.Collections;

namespace Corvane.NPlayers.ShootingGallery;

/// <summary>Taps for blue. It foresees where a car will be when its sight can get there, or shoots just anywhere.</summary>
public sealed class ShootingGalleryBot : Component
{
    /// <summary>The share of a car around its middle that it aims at.</summary>
    private const float Care = 0.1f;

    private Vector2[] quadrants = [];
    private Sequence? routine;

    public ControllerShootingGallery controller { get; set; } = null!;

    public ShootingGalleryPlayerController playerController { get; set; } = null!;

    /// <summary>Where it aims.</summary>
    public Rect playArea { get; set; }

    /// <summary>How many points it considers there.</summary>
    public Vector2Int slices { get; set; } = new(50, 150);

    private ShootingGalleryCrosshair Crosshair => playerController.crosshair;

    private bool AimsAtMiddle => controller.difficultySetting == Difficulty.Hard && controller.checkBullseye;

    /// <summary>Begins anew, also when its sight got lost.</summary>
    public void Play()
    {
        routine?.Stop();
        routine = Run(BotRoutine());
    }

    /// <summary>Where a shot would bring the most points; none while nothing can be hit.</summary>
    public Vector2? GetTargetPosition()
    {
        var wanted = ChooseTargets();
        var (best, bestScore) = ((Vector2?)null, 0);
        foreach (var point in quadrants)
        {
            if (TimeToGetToPoint(point) is not { } time) continue;
            var (middle, score) = ((Vector2?)null, 0);
            foreach (var target in wanted)
            {
                if (Foresee(target, time) is not { } place || !place.Contains(point)) continue;
                middle ??= place.Center;
                score += AimsAtMiddle ? target.bullseyeScore : target.score;
            }

            if (score > bestScore) (best, bestScore) = (middle, score);
        }

        return best;
    }

    protected override void OnCreated() => quadrants =
    [
        .. from x in Enumerable.Range(0, slices.X)
           from y in Enumerable.Range(0, slices.Y)
           select new Vector2(playArea.X + playArea.Width * x / slices.X, playArea.Y + playArea.Height * y / slices.Y),
    ];

    private IEnumerator BotRoutine()
    {
        while (!controller.gameWon)
        {
            yield return Wait.Seconds(controller.delayToRespawnCrosshair + Randomness.Range(controller.CurrentDifficultySettings.Frequency));
            yield return Wait.Until(() => playerController.currentStep == PlayerStep.Idle);
            var aim = GetRandomPosition();
            if (Randomness.Value < controller.difficultyCalculated) yield return Wait.Until(() => HasTarget(ref aim));
            playerController.OnTapButton();
            yield return Wait.Until(() => Crosshair.Transform.Position.Y >= aim.Y);
            playerController.OnTapButton();
            yield return Wait.Until(() => Vector2.Dot(aim - Crosshair.Transform.Position2D, Crosshair.Direction) <= 0);
            playerController.OnTapButton();
        }
    }

    private Vector2 GetRandomPosition() => new(Randomness.Range(playArea.X, playArea.Right), Randomness.Range(playArea.Y, playArea.Top));

    private bool HasTarget(ref Vector2 aim)
    {
        if (GetTargetPosition() is not { } place) return false;
        if (playArea.Contains(place)) aim = place;
        return true;
    }

    /// <summary>Sometimes it is set on one kind of cars.</summary>
    private List<ShootingGalleryTarget> ChooseTargets()
    {
        var draw = Randomness.Value;
        foreach (var (id, priority) in controller.CurrentDifficultySettings.TargetSettings)
        {
            draw -= priority;
            if (draw < 0 && controller.Targets.FindAll(target => target.ID == id) is { Count: > 0 } wanted) return wanted;
        }

        return controller.Targets;
    }

    private Rect? Foresee(ShootingGalleryTarget target, float time)
    {
        var (part, size) = AimsAtMiddle ? (target.Bullseye, new Vector2(2 * target.BullseyeRadius)) : (target.Cabin, Care * target.Cabin.Scale.X * target.Size);
        return target.SimulatePositionInTime(part, time) is { } place ? Rect.Around(place, size) : null;
    }

    /// <summary>Seconds up and across; none for what lies behind the sight.</summary>
    private float? TimeToGetToPoint(Vector2 point)
    {
        var times = (point - Crosshair.Transform.Position2D) / (playerController.directionMultiplier * controller.CrosshairSpeed);
        return times is { X: >= 0, Y: >= 0 } ? times.X + times.Y : null;
    }
}
