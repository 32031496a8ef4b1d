namespace Corvane.NPlayers.RudeRace;

/// <content>What makes the race. The lists hold a value for each difficulty.</content>
public sealed partial class ContollerRudeRace
{
    public PerSide<RoadRudeRace> roads { get; set; } = null!;

    /// <summary>Sideways, on a road that stands still.</summary>
    public float carSideMovementSpeed { get; set; }

    /// <summary>What it gains for each unit a second of the road.</summary>
    public float carSideMovementRatioToCarSpeed { get; set; }

    public bool shouldCarEase { get; set; }

    /// <summary>The share of a change of direction that a trolley makes in a physics step.</summary>
    public float carEaseRatio { get; set; }

    public bool shouldCarRotate { get; set; }

    /// <summary>Cycles a second on a fast road.</summary>
    public float wheenAnimationSpeed { get; set; }

    public float carSize { get; set; }

    public float obsacleDestroyScaleAnimationTime { get; set; }

    public float immuneTimeAfterGettingHit { get; set; }

    /// <summary>Seconds for which a shelf sends a trolley back, whatever its driver does.</summary>
    public float lockDirectionAfterHittingWallDuration { get; set; }

    public float repelFromWallSpeed { get; set; }

    public AudioClip explosionSound { get; set; } = null!;

    public AudioClip gettingHitSound { get; set; } = null!;

    public AudioClip carCrashSound { get; set; } = null!;

    public AudioClip pointGained { get; set; } = null!;

    /// <summary>The wheels. There is one that squeaks.</summary>
    public MotorSound carSound { get; set; } = null!;

    public List<Template> obstaclePrefabs { get; set; } = [];

    /// <summary>Pairs of obstacles, more than the aisles can hold.</summary>
    public int poolCount { get; set; }

    /// <summary>Holds the obstacles that aren't in play.</summary>
    public Transform readyObstaclesParent { get; set; } = null!;

    /// <summary>Where pieces of the ground come back that have left at <see cref="lowEnd"/>.</summary>
    public Transform highEnd { get; set; } = null!;

    public Transform lowEnd { get; set; } = null!;

    /// <summary>Units a second, at first and at most, and what each road adds in a second.</summary>
    public List<float> movementSpeeds { get; set; } = [];

    public List<float> maxMovementSpeeds { get; set; } = [];

    public List<float> movementIncreaseRatios { get; set; } = [];

    /// <summary>Seconds between two obstacles, at first and at least, and what each road takes off in a second.</summary>
    public List<float> obstacleSpawnIntervals { get; set; } = [];

    public List<float> minSpawnIntervals { get; set; } = [];

    public List<float> obstacleSpawnSpeedIncreaseRatios { get; set; } = [];

    public List<float> obstacleSizes { get; set; } = [];

    /// <summary>Factors, so that whoever plays an easy match may graze something.</summary>
    public List<float> obstacleColliderSizes { get; set; } = [];

    public List<int> startingLives { get; set; } = [];

    /// <summary>How many seconds the computer pays attention, when it is strongest (x) and weakest (y).</summary>
    public List<Vector2> botLifespans { get; set; } = [];

    /// <summary>Seconds between two kicks of a computer that steers.</summary>
    public Vector2 botTapRate { get; set; }

    /// <summary>Seconds between two kicks of a computer that only rolls to and fro.</summary>
    public Vector2 botTapRateSlow { get; set; }
}
