namespace Corvane.NPlayers.CrazyTaxi;

/// <content>How the race goes.</content>
internal static partial class CrazyTaxiTemplate
{
    private const float ViewDistance = 1200;

    /// <summary>How far the eye is behind the taxi.</summary>
    private const float EyeDistance = 150;

    private const float TopSpeed = 440;
    private const float TrafficSpeed = 100;
    private const float JumpTime = 0.66f;
    private const float JumpHeight = 2.6f;

    private static CrazyTaxiSettings CreateSettings() => new()
    {
        carSettings = new CarSettings
        {
            changeLaneDuration = 0.24f,
            maxRotationAngle = 14,
            changeLaneCurve = Curve.Smooth((0, 0), (0.4f, 1), (1, 0)),
            jumpDuration = JumpTime,
            jumpHeightEMH = new Vector3(JumpHeight),
            maxVelocity = TopSpeed,
            acceleration = 380,
            breakDuration = 0.7f,
            stunDuration = 0.6f,
            unblockingJumpOnLaneChangeRatio = 0.6f,
            unblockingLaneChangeOnJumpRatio = 0.6f,
            unblockingLaneChangeOnJumpRatioInSequences = 0.8f,
            changeLaneBufferingRatio = 0.6f,
            hardCrashMultiplier = 0.3f,
            softCrashMultiplier = 0.8f,
            onChangingLaneCrashMultiplier = 0.6f,
            crashEffectsCooldownTime = 0.4f,
        },
        minumumVelocityForSkidMark = 60,
        jumpDistanceCurve = CreateJumpDistances(),
        minDistanceToEvade = HeightAbove(230),
        endGameDelay = 2,
        roadLength = 16500,
        maxScore = 6,
        milestonesCount = 5,
        maxDistanceToCrashEMH = new Vector3(0.35f),
        maxJumpHeightToCrashEMH = new Vector3(0.82f * JumpHeight),
        swipeUpThreshold = 50,
        swipeDownThreshold = 20,
        horizontalSwipeThreshold = 50,
        alphaCurve = Curve.Through((0.06f, 0), (0.075f, 1)),
        scaleCurve = Curve.Through((0, 1.3f * (Horizon - NearEdge) / (Horizon - TaxiHeight)), (1, 0)),
        obstacleYPosition = CreatePerspective(),
        obstacleLooks = [LoadLook("hatchback", new(160, 128), 0.84f), LoadLook("van", new(168, 180), 1.2f), LoadLook("estate", new(184, 178), 0.89f)],
        obstacleVelocity = new Vector3(TrafficSpeed),
        firstSpawnPositionOffset = 750,
        rowsSequenceRange = (1, 3),
        waveGapMultiplierRangeEMH = [(160, 320), (40, 160), (20, 120)],
        easyDifficultyRowCarCountChance = new Vector2(0.45f, 0.4f),
        mediumDifficultyRowCarCountChance = new Vector2(0.25f, 0.5f),
        hardDifficultyRowCarCountChance = new Vector2(0.2f, 0.5f),
        distanceBetweenRows = 255,
        propsPrefabs = [new Template("Palm", BuildPalm)],
        milestonePrefab = new Template("Sign", BuildSign),
        endPointPrefab = new Template("Finish", BuildFinish),
        startPointPosition = 60,
        distanceBetweenPropsRange = new Vector2(130, 260),
        endPointPositionOffset = 200,
        maxAdjacentAmplitudeDifference = 0.25f,
        curveMaxAmplitude = 0.35f,
        curveEasing = Curve.Smooth((0, 0), (1, 1)),
        distanceBetweenCurvesRange = new Vector2(700, 1400),
        ViewDistance = ViewDistance,
        milestoneTriggerPositionOffset = 0.3f,
        endPointTriggerPositionOffset = 0.3f,
        endParticlesCount = 5,
        EndParticlesPause = 0.14f,
    };

    /// <summary>What is twice as far from the eye is half as far below the horizon.</summary>
    private static Curve CreatePerspective()
    {
        float[] distances = [-100, -85, -70, -55, -35, -15, 10, 40, 80, 140, 220, 330, 480, 700, 950, ViewDistance];
        return new Curve([.. distances.Select(distance =>
        {
            var below = (Horizon - TaxiHeight) * EyeDistance / (EyeDistance + distance) / (Horizon - NearEdge);
            var slope = below / (EyeDistance + distance) * 2 * ViewDistance;
            return new CurveKey((ViewDistance + distance) / (2 * ViewDistance), 1 - below, slope, slope);
        })]);
    }

    /// <summary>How far above the taxi something is seen that is so far ahead of it.</summary>
    private static float HeightAbove(float distance) => (Horizon - TaxiHeight) * distance / (EyeDistance + distance);

    /// <summary>The computer jumps so that it is highest above the car.</summary>
    private static Curve CreateJumpDistances() => Curve.Through(
        [.. new[] { TrafficSpeed, 200, 300, TopSpeed }.Select(speed => (speed, HeightAbove((speed - TrafficSpeed) * JumpTime / 2)))]);

    private static IEnumerable<RoadMark> CreateMarks(CrazyTaxiSettings settings, CrazyTaxiRoad road)
    {
        Vector2[] up = [new(-0.5f, 0), new(-0.5f, 90), new(-1.5f, 90), new(0, 220), new(1.5f, 90), new(0.5f, 90), new(0.5f, 0)];
        Vector2[] aside = [new(-1.6f, 20), new(-1.6f, 36), new(0.1f, 36), new(0.1f, 60), new(1.7f, 27), new(0.1f, 0), new(0.1f, 20)];
        var start = settings.startPointPosition;
        yield return new RoadMark(start + 60, Palette.Sun.Base, up);
        foreach (var way in new[] { -1, 1 })
        {
            yield return new RoadMark(start, Palette.Sun.Base, [.. aside.Select(corner => new Vector2(way * (road.LaneX(2) + corner.X), corner.Y))]);
        }

        yield return CreateFinish(settings.FinishPosition);
    }

    private static RoadMark CreateFinish(float position)
    {
        const int Across = 12;
        const int Along = 3;
        const float Length = 25;
        var width = 2 * HalfRoad / Across;
        var squares = from row in Enumerable.Range(0, Along)
            from column in Enumerable.Range(0, Across)
            where (row + column) % 2 == 0
            let corner = new Vector2(-HalfRoad + column * width, row * Length)
            select new[] { corner, corner + new Vector2(width, 0), corner + new Vector2(width, Length), corner + new Vector2(0, Length) };
        return new RoadMark(position, Palette.Shell.Base, [.. squares]);
    }
}
