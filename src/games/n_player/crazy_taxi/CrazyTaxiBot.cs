namespace Corvane.NPlayers.CrazyTaxi;

/// <summary>
/// The computer's taxi. It sees the next row of cars and jumps or gives way, but now and then its driver looks elsewhere:
/// the more it leads, the more often.
/// </summary>
public sealed class CrazyTaxiBot : CrazyTaxiEntity
{
    /// <summary>Rows for which it has missed its chance, of either kind.</summary>
    private int failedChangeLaneWaveID = -1;
    private int failedJumpWaveID = -1;

    public CrazyTaxiObstacleManager manager { get; set; } = null!;

    public override void ChangeLane(bool isMovingLeft)
    {
        if (!isChangingLane && !isJumping) base.ChangeLane(isMovingLeft);
    }

    public override void Jump()
    {
        if (!isChangingLane) base.Jump();
    }

    public override void Crash(float obstacleYPosition)
    {
        if (!isStunned) failedChangeLaneWaveID = failedJumpWaveID = -1;
        base.Crash(obstacleYPosition);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (controller.canTap) CheckForObstacles();
    }

    /// <summary>The chance that it misses a row.</summary>
    private float CalculateDificulty()
    {
        var extreme = controller.differenceOfScoreForExtremeDifficulty;
        var lag = Math.Clamp(controller.GetDifferenceInScores() / (float)extreme, -1, 1);
        var interval = controller.GetDifficultyInterval();
        return float.Lerp(interval.Y, interval.X, (lag + 1) / 2);
    }

    private void CheckForObstacles()
    {
        var row = manager.GetInfrontObstacles();
        if (!row.Exists(car => car.lane == currentLane)) return;
        var wave = row[0].waveID;
        var distance = manager.HeightOf(row[0]) - ScreenHeight;
        if (row.Count < 3 && Randomness.Value > 0.5f) GiveWay(row, wave, distance);
        else if (settings.jumpDistanceCurve.Evaluate(velocity) > distance && wave != failedJumpWaveID)
        {
            if (Randomness.Value < CalculateDificulty()) failedJumpWaveID = wave;
            else Jump();
        }
    }

    private void GiveWay(List<CrazyTaxiObstacleInformation> row, int wave, float distance)
    {
        if (distance > settings.minDistanceToEvade || wave == failedChangeLaneWaveID) return;
        var target = currentLane;
        foreach (var car in row)
        {
            if (car.lane == target) target = (target + 1) % 3;
        }

        if (target == currentLane) return;
        if (Randomness.Value < CalculateDificulty()) failedChangeLaneWaveID = wave;
        else ChangeLane(isMovingLeft: target < currentLane);
    }
}
