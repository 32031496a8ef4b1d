using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.AnimalTower;

/// <summary>Every value of the game that can be tuned. Times are seconds, lengths are units of the world.</summary>
public sealed class AnimalTowerSettings : SettingsBase
{
    public AnimalTowerBotSettings settingsEasy { get; set; } = new();

    public AnimalTowerBotSettings settingsMedium { get; set; } = new();

    public AnimalTowerBotSettings settingsHard { get; set; } = new();

    public AnimalTowerParameterCoefficients factorCoefficient { get; set; } = new();

    public AnimalTowerWeightSettings easyWeights { get; set; } = new();

    public AnimalTowerWeightSettings mediumWeights { get; set; } = new();

    public AnimalTowerWeightSettings hardWeights { get; set; } = new();

    /// <summary>From the top of the stack to the lower edge of a new animal.</summary>
    public float spawnOffset { get; set; } = 2;

    public float delayForBotPlay { get; set; } = 1;

    public int numRaycasts { get; set; } = 50;

    /// <summary>No wider than the platform: a ray beside it would hit nothing.</summary>
    public float raycastSpreadWidth { get; set; } = 5.7f;

    /// <summary>Share of an animal's underside that is taken to touch.</summary>
    public float contactCountPercentage { get; set; }

    /// <summary>Least and greatest height of the camera's middle above the top of the stack.</summary>
    public Vector2 distanceRangeBetweenCameraAndStackTop { get; set; }

    public float towerHeightToShowOverlay { get; set; }

    public float stableDurationToConsiderStackStable { get; set; } = 0.4f;

    public float animalGravityScale { get; set; } = 1;

    public float maxWaitTimeToAnimalStabilize { get; set; } = 10;

    /// <summary>Between the computer's taps.</summary>
    public float botRotationIntervalTime { get; set; } = 0.2f;

    public float botAnimalMovementVelocity { get; set; } = 1;

    public Curve botMovementCurve { get; set; } = Curve.Smooth((0, 0), (1, 1));

    /// <summary>A longer touch turns nothing.</summary>
    public float maxHoldTimeForRotation { get; set; } = 0.5f;

    public Curve rotationEaseOutCurve { get; set; } = Curve.Smooth((0, 0), (1, 1));

    /// <summary>Share of a turn that a tap makes at once.</summary>
    public float instantRotationRatio { get; set; } = 0.8f;

    /// <summary>Clockwise degrees.</summary>
    public int rotationAmountOnTouch { get; set; } = 15;

    public float rotationDuration { get; set; } = 0.15f;

    /// <summary>A camera's move of two units, and the longest move.</summary>
    public float cameraDurationToMove2Units { get; set; } = 1;

    public float cameraMinimumMoveDuration { get; set; } = 0.5f;

    /// <summary>Seconds in which the background takes the colour of the turn.</summary>
    public float cameraRotationDuration { get; set; } = 0.5f;

    public Curve cameraScrollCurve { get; set; } = Curve.Smooth((0, 0), (1, 1));

    public float tutorialFadeDuration { get; set; } = 0.2f;

    public float tutorialDuration { get; set; } = 3;

    public float dropButtonFadeDuration { get; set; } = 0.2f;

    public float highscoreLineFadeDuration { get; set; } = 1;

    public float highScoreLineFadeInDuration { get; set; } = 1;

    public AudioClip dropSound { get; set; } = null!;

    public AudioClip landingSound { get; set; } = null!;

    public AudioClip stabilizedSound { get; set; } = null!;

    public AudioClip rotationSound { get; set; } = null!;

    public AudioClip highscoreSound { get; set; } = null!;

    /// <summary>Points for a unit of the tower's height.</summary>
    public float heightToScore { get; set; }

    /// <summary>Lower scores are no record worth a line.</summary>
    public int minimumScoreToShowHighScore { get; set; } = 50;

    /// <summary>From that score on, no big animals come to whoever plays alone.</summary>
    public ValueByDifficulty<int> scoreToRemoveBigAnimals { get; set; } = new(0, 0, 0);

    /// <summary>Drag of an animal that is dropped on a tower that does not wobble.</summary>
    public float linearDragAfterFirstCollision { get; set; } = 0.5f;

    public float angularDragAfterFirstCollision { get; set; } = 0.5f;

    /// <summary>Mass of an animal that is dropped on a tower that does not wobble.</summary>
    public float initialMass { get; set; } = 0.01f;

    /// <summary>Mass of each animal in a tower that does not wobble.</summary>
    public float massAfterStable { get; set; } = 1;

    /// <summary>Share of the way to a calm tower that is made in a frame, by the seconds since it is waited for.</summary>
    public Curve stabilizationCurve { get; set; } = Curve.Smooth((0, 0), (10, 1));

    public float stableAngular { get; set; } = 3;

    public float stableLinear { get; set; } = 0.2f;

    public AnimalTowerBotSettings difficultySettings => ByDifficulty(settingsEasy, settingsMedium, settingsHard);

    public AnimalTowerWeightSettings weights => ByDifficulty(easyWeights, mediumWeights, hardWeights);

    /// <summary>Between two rays, and between two points of an underside.</summary>
    public float raycastDistance => raycastSpreadWidth / (numRaycasts - 1);

    private static T ByDifficulty<T>(T easy, T medium, T hard) => new ValueByDifficulty<T>(easy, medium, hard).Get(LevelController.gameView.difficulty);
}
