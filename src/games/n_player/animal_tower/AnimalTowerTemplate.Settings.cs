/*
 * Creates the one settings object that Build shares among the controller, the selector, the camera
 * and the others. Whatever is not set here keeps its default from AnimalTowerSettings, such as the
 * 0.4 seconds of stillness and the limit of 10 seconds.
 */
namespace Corvane.NPlayers.AnimalTower;

/// <content>How the game is tuned.</content>
internal static partial class AnimalTowerTemplate
{
    /// <summary>From one end of the tortoise's shell to the other.</summary>
    private const float PlatformWidth = 3.8f;

    /// <summary>
    /// Some values work together. A tap of 30 degrees makes 12 positions in a full turn; 50 rays
    /// over 3.8 units lie about 0.078 apart; and at 10 points a unit, big animals stop at a height
    /// of 6 units on easy, 9 on medium and 12 on hard.
    /// </summary>
    internal static AnimalTowerSettings CreateSettings() => new()
    {
        settingsEasy = new AnimalTowerBotSettings
        {
            positionOffsetRange = 1.1f,
            rotationIndexRange = 1,
        },
        settingsMedium = new AnimalTowerBotSettings { positionOffsetRange = 0.2f },
        settingsHard = new AnimalTowerBotSettings { positionOffsetRange = 0 },
        factorCoefficient = new AnimalTowerParameterCoefficients
        {
            deviation = 1,
            size = -0.015f,
            position = 0.05f,
        },
        easyWeights = new AnimalTowerWeightSettings { defaultWeight = new ValueByDifficulty<float>(1, 1, 0.5f) },
        spawnOffset = 0.35f,
        delayForBotPlay = 0.4f,
        raycastSpreadWidth = PlatformWidth,
        contactCountPercentage = 0.9f,
        distanceRangeBetweenCameraAndStackTop = new Vector2(-0.5f, 4),
        botRotationIntervalTime = 0.05f,
        botAnimalMovementVelocity = 2.5f,
        rotationAmountOnTouch = 30,
        cameraDurationToMove2Units = 0.3f,
        cameraMinimumMoveDuration = 0.2f,
        cameraRotationDuration = 0.2f,
        highscoreLineFadeDuration = 0.3f,
        highScoreLineFadeInDuration = 0.5f,
        heightToScore = 10,
        scoreToRemoveBigAnimals = new ValueByDifficulty<int>(60, 90, 120),
        dropSound = Elements.Swish(),
        landingSound = Things.Pillow(),
        stabilizedSound = Signals.Point(),
        rotationSound = Things.Clack(),
        highscoreSound = Signals.Record(),
    };
}
