namespace Corvane.NPlayers.Arkanoid;

/// <content>The values and objects that the template sets.</content>
public sealed partial class ControllerArkanoid
{
    /// <summary>The speed limit of a ball when it is served.</summary>
    public float startingShotPower { get; set; }

    /// <summary>By how much each paddle hit raises a ball's speed limit.</summary>
    public float powerIncreasePerShot { get; set; }

    /// <summary>How steeply a ball leaves a paddle for each unit from its middle.</summary>
    public float hitAngleMultiplier { get; set; }

    public Vector2 hitAngleRandomize { get; set; }

    /// <summary>The shortest time between two paddle hits of one ball.</summary>
    public float ballHitTimeSpace { get; set; }

    /// <summary>A ball that moves more slowly than this along the field gets a push after a while.</summary>
    public float ballMinimumSpeedx { get; set; }

    public float redirectBallWhenStuckAfterSeconds { get; set; }

    /// <summary>The smallest angle to the y axis, in degrees, that a ball should have after a bounce.</summary>
    public float minimumBallWallsReflectAngle { get; set; } = 30;

    /// <summary>The share of the way to that angle by which it is turned.</summary>
    public float redirectAngleRate { get; set; } = 0.5f;

    /// <summary>The share of its way that a paddle covers in a physics step.</summary>
    public float paddleMovementRatio { get; set; }

    public float startShotDelay { get; set; }

    public float vitoryScreenDelay { get; set; }

    public float delayBetweenScoreAndWallClose { get; set; }

    public float wallOpenAndCloseDuration { get; set; }

    public Curve wallOpenCurve { get; set; } = null!;

    public Curve wallCloseCurve { get; set; } = null!;

    /// <summary>Whether the sliding walls should be open.</summary>
    public bool isWallOpen { get; set; }

    /// <summary>Broken blocks come back.</summary>
    public bool respawnBlocks { get; set; }

    public Vector2 respawnBlocksTime { get; set; }

    public Camera gameCamera { get; set; } = null!;

    public Template ball { get; set; } = null!;

    /// <summary>Where balls wait for their launch.</summary>
    public PerSide<Transform> ballServPos { get; set; } = null!;

    public PlayerArkanoid redPlayer { get; set; } = null!;

    public PlayerArkanoid bluePlayer { get; set; } = null!;

    public PlayerArkanoid[] players { get; set; } = [];

    public GameObjectRandomizerArkanoid layOutRandomizer { get; set; } = null!;

    /// <summary>How far up paddles go, and where the upper wall stands when it is open.</summary>
    public Transform dynamicObjectsTopEdge { get; set; } = null!;

    public Transform dynamicObjectsBotEdge { get; set; } = null!;

    public Transform scoringColliderBlue { get; set; } = null!;

    public Transform scoringColliderRed { get; set; } = null!;

    public SceneObject topBackgroundWall { get; set; } = null!;

    public SceneObject botBackgroundWall { get; set; } = null!;

    /// <summary>Holds the balls in play.</summary>
    public SceneObject activeBallObjects { get; set; } = null!;

    public Template paddleHitEffect { get; set; } = null!;

    /// <summary>The scale of what is dropped; that of red's paddle.</summary>
    public float currentScale { get; private set; }

    /// <summary>In percent, for every broken block.</summary>
    public int powerUpDropChance { get; set; }

    /// <summary>One for each <see cref="PowerUpsArkanoid.powerUpType"/>, in their order.</summary>
    public IReadOnlyList<Template> powerUpPrefabs { get; set; } = [];

    /// <summary>In percent, for each of <see cref="powerUpPrefabs"/>; they sum to 100.</summary>
    public IReadOnlyList<int> powerUpsArkanoidDropChanceForEachPower { get; set; } = [];

    public float powerupFallSpeed { get; set; }

    public Transform spawnedPowerUpsParent { get; set; } = null!;

    /// <summary>Length of both paddles against the easy, medium and hard computer.</summary>
    public Vector3 panelSizePerDifficulty { get; set; }

    /// <summary>How far ahead the easy, medium and hard computer sends its paddle.</summary>
    public Vector3 panelMaxSpeedPerDifficultyForBot { get; set; }

    public AudioClip soundSendingOutBall { get; set; } = null!;

    public AudioClip soundBallHitPaddle { get; set; } = null!;

    public AudioClip soundBallHitStageBlock { get; set; } = null!;

    public AudioClip soundBallhitHardBlock { get; set; } = null!;

    public AudioClip soundBallhitWall { get; set; } = null!;

    public AudioClip soundGoalkeeperBlockdestroyed { get; set; } = null!;

    public AudioClip soundGoal { get; set; } = null!;

    public AudioClip soundPowerupSpawn { get; set; } = null!;

    public AudioClip soundPowerUpGot { get; set; } = null!;
}
