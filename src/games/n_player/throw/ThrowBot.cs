namespace Corvane.NPlayers.Throw;

/// <summary>
/// Plans the computer's throws: it aims somewhere in a circle around its opponent, tries every force with both angles that
/// lead there, and takes one of the ways that nothing blocks.
/// </summary>
public sealed class ThrowBot : Component
{
    private const float TimeStep = 0.05f;
    private const float LongestFlight = 5;
    private const float NearEnough = 0.3f;

    private readonly List<ThrowBotPlayData> plays = [];
    private ThrowBotAim aim = null!;
    private float targetRadius;
    private Vector2 throwForceRange;
    private Vector2 throwAngleRange;
    private ThrowBotPlayData? fallbackPlay;
    private float fallbackPlayClosest;

    public ThrowBotAim aimForEasy { get; set; } = null!;

    public ThrowBotAim aimForMedium { get; set; } = null!;

    public ThrowBotAim aimForHard { get; set; } = null!;

    /// <summary>From the target to the middle of the circle, in its radii.</summary>
    public Vector2 targetAreaOffsetRatio { get; set; }

    /// <summary>What blocks a ball's way.</summary>
    public ulong trajectoryObstacleMask { get; set; }

    /// <summary>Degrees above or below the horizontal at which it throws as flat and as steep as it can.</summary>
    public Vector2 minMaxAngle { get; set; } = new(0, 30);

    private static float gravity => MathF.Abs(Physics2D.Gravity.Y);

    public void SetDifficulty(Difficulty difficulty)
    {
        aim = difficulty.Pick(aimForEasy, aimForMedium, aimForHard);
        targetRadius = aim.targetAreaVariance.Y;
    }

    /// <param name="angleRange">In degrees.</param>
    public void SetThrowLimits(Vector2 forceRange, Vector2 angleRange)
    {
        throwForceRange = forceRange;
        throwAngleRange = Vector2.DegreesToRadians(angleRange);
    }

    /// <param name="difficulty">0 when the computer is at its best, 1 at its worst.</param>
    public void SetDifficultyCalculated(float difficulty)
    {
        var variance = aim.targetAreaVariance;
        targetRadius = difficulty <= 0.5f
            ? TarselFramework.Lerpa(variance.X, variance.Y, 2 * difficulty)
            : TarselFramework.Lerpa(variance.Y, variance.Z, 2 * difficulty - 1);
    }

    public Vector2 CalculateThrowVelocity(Vector2 launchPosition, Vector2 targetPosition)
    {
        var point = GetRandomPointInsideTargetArea(targetPosition);
        plays.Clear();
        fallbackPlay = null;
        fallbackPlayClosest = float.MaxValue;
        foreach (var force in GenerateForcesToTest(aim.numberOfCalculations))
        {
            var play = new ThrowBotPlayData(launchPosition, point, force);
            if (!GetValidThrowAngles(play, out var low, out var high)) continue;
            foreach (var angle in (ReadOnlySpan<float>)[low, high])
            {
                if (IsTrajectoryValidWithAngle(play with { throwAngle = angle })) plays.Add(play with { throwAngle = angle });
            }
        }

        if (plays.Count > 0) return SelectPlayByArcStyle(plays, GetSteepness(point - launchPosition)).GetThrowVelocity();
        return fallbackPlay?.GetThrowVelocity() ?? ThrowSomewhere(point.X - launchPosition.X);
    }

    public List<float> GenerateForcesToTest(int numberOfSteps) =>
        [.. Enumerable.Range(0, numberOfSteps + 1).Select(step => TarselFramework.Lerpa(throwForceRange, (float)step / numberOfSteps))];

    /// <summary>The flat and the steep way to the target; false when it is too far for that force.</summary>
    public static bool GetValidThrowAngles(ThrowBotPlayData play, out float lowAngle, out float highAngle)
    {
        var way = play.targetPosition - play.launchPosition;
        var square = play.throwForce * play.throwForce;
        var discriminant = square * square - gravity * (2 * way.Y * square + gravity * way.X * way.X);
        lowAngle = highAngle = 0;
        if (discriminant < 0) return false;
        lowAngle = MathF.Atan2(square - MathF.Sqrt(discriminant), gravity * way.X);
        highAngle = MathF.Atan2(square + MathF.Sqrt(discriminant), gravity * way.X);
        return true;
    }

    /// <summary>The steeper the target lies above or below, the steeper the throw.</summary>
    public static ThrowBotPlayData SelectPlayByArcStyle(List<ThrowBotPlayData> plays, float steepness)
    {
        plays.Sort(static (a, b) => a.throwAngle.CompareTo(b.throwAngle));
        return plays[(int)MathF.Round((plays.Count - 1) * (1 - steepness))];
    }

    private Vector2 GetRandomPointInsideTargetArea(Vector2 target) =>
        target + targetRadius * targetAreaOffsetRatio + Randomness.InsideCircle(targetRadius);

    private float GetSteepness(Vector2 way)
    {
        var angle = float.RadiansToDegrees(MathF.Abs(MathF.Atan2(way.Y, MathF.Abs(way.X))));
        return Math.Clamp((angle - minMaxAngle.X) / (minMaxAngle.Y - minMaxAngle.X), 0, 1);
    }

    /// <summary>Nothing stands in the way. Of the blocked ways one is kept, in case there is no other.</summary>
    private bool IsTrajectoryValidWithAngle(ThrowBotPlayData play)
    {
        var previous = play.launchPosition;
        for (var time = 0f; time < LongestFlight; time += TimeStep)
        {
            var point = play.GetPosition(time);
            var way = point - previous;
            if (way != Vector2.Zero && Physics2D.Raycast(previous, way, way.Length(), trajectoryObstacleMask) is { } obstacle)
            {
                if (obstacle.Distance >= fallbackPlayClosest) return false;
                fallbackPlay = play;
                fallbackPlayClosest = obstacle.Distance;
                return false;
            }

            if (Vector2.Distance(point, play.targetPosition) < NearEnough) return true;
            previous = point;
        }

        return false;
    }

    /// <summary>As far as it can, towards the target.</summary>
    private Vector2 ThrowSomewhere(float way)
    {
        var angle = Randomness.Range(0.35f, 0.75f) * throwAngleRange.Y;
        return throwForceRange.Y * new Vector2(MathF.CopySign(MathF.Cos(angle), way), MathF.Sin(angle));
    }
}
