using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.CrazyTaxi;

/// <summary>
/// What can be set of a race. Positions and distances count along the road, heights as a side's view shows them. Three
/// values in one are those for each difficulty.
/// </summary>
public sealed class CrazyTaxiSettings : SettingsBase
{
    public CarSettings carSettings { get; init; } = new();

    /// <summary>A slower taxi's tyres leave nothing on the road.</summary>
    public float minumumVelocityForSkidMark { get; init; }

    /// <summary>The computer's taxi: how near on the screen a car is when it jumps, by its speed.</summary>
    public Curve jumpDistanceCurve { get; init; } = new();

    /// <summary>The computer's taxi: how near on the screen a car is when it changes lanes.</summary>
    public float minDistanceToEvade { get; init; }

    /// <summary>Seconds between the finish and the victory screen.</summary>
    public float endGameDelay { get; init; }

    public float roadLength { get; init; }

    /// <summary>Points for the finish; at each pair of signs before it they are one less.</summary>
    public int maxScore { get; init; }

    /// <summary>How near a car has to be to be hit, and how high a jump has to be to clear it.</summary>
    public Vector3 maxDistanceToCrashEMH { get; init; }

    public Vector3 maxJumpHeightToCrashEMH { get; init; }

    /// <summary>Ways of a finger that jumps, that only comes back, and that changes lanes, in the playfield's pixels.</summary>
    public float swipeUpThreshold { get; init; }

    public float swipeDownThreshold { get; init; }

    public float horizontalSwipeThreshold { get; init; }

    /// <summary>How clearly things are seen, from 0 at the horizon to 1 at the near end.</summary>
    public Curve alphaCurve { get; init; } = new();

    /// <summary>How large things are, from 0 at the near end to 1 at the horizon.</summary>
    public Curve scaleCurve { get; init; } = new();

    /// <summary>
    /// From how far ahead something is, 0 as far behind as one sees ahead, 0.5 beside the taxi and 1 out of sight, to its
    /// share of the way up to the horizon.
    /// </summary>
    public Curve obstacleYPosition { get; init; } = new();

    /// <summary>Kinds of cars, which follow each other in a row.</summary>
    public TrafficLook[] obstacleLooks { get; init; } = [];

    /// <summary>The traffic's speed.</summary>
    public Vector3 obstacleVelocity { get; init; }

    public float firstSpawnPositionOffset { get; init; }

    /// <summary>Rows in a group, both ends included.</summary>
    public (int Least, int Most) rowsSequenceRange { get; init; }

    /// <summary>For each difficulty, what a group keeps from the next beyond the distance between rows, both ends included.</summary>
    public (int Least, int Most)[] waveGapMultiplierRangeEMH { get; init; } = [];

    /// <summary>How often a row has one car, and two; the others have three. Two people get the medium ones.</summary>
    public Vector2 easyDifficultyRowCarCountChance { get; init; }

    public Vector2 mediumDifficultyRowCarCountChance { get; init; }

    public Vector2 hardDifficultyRowCarCountChance { get; init; }

    public float distanceBetweenRows { get; init; }

    /// <summary>Pairs of signs along the road.</summary>
    public int milestonesCount { get; init; }

    /// <summary>What stands beside the road.</summary>
    public Template[] propsPrefabs { get; init; } = [];

    public required Template milestonePrefab { get; init; }

    public required Template endPointPrefab { get; init; }

    public float startPointPosition { get; init; }

    public Vector2 distanceBetweenPropsRange { get; init; }

    /// <summary>Road behind the finish.</summary>
    public float endPointPositionOffset { get; init; }

    /// <summary>How much the road's bend changes at most from one place to the next.</summary>
    public float maxAdjacentAmplitudeDifference { get; init; }

    public float curveMaxAmplitude { get; init; }

    public Curve curveEasing { get; init; } = new();

    public Vector2 distanceBetweenCurvesRange { get; init; }

    /// <summary>How far one sees ahead.</summary>
    public float ViewDistance { get; init; }

    /// <summary>How far above the taxi's wheels a sign or the finish counts as passed.</summary>
    public float milestoneTriggerPositionOffset { get; init; }

    public float endPointTriggerPositionOffset { get; init; }

    /// <summary>Pairs of confetti behind the finish.</summary>
    public int endParticlesCount { get; init; }

    /// <summary>Seconds between them.</summary>
    public float EndParticlesPause { get; init; }

    public float FinishPosition => roadLength - endPointPositionOffset;

    public Vector2 GetRowCarCountChance(Difficulty difficulty) =>
        difficulty.Pick(easyDifficultyRowCarCountChance, mediumDifficultyRowCarCountChance, hardDifficultyRowCarCountChance);
}
