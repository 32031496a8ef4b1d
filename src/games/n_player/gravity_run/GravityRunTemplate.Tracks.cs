using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.GravityRun;

/// <content>How fast it goes, and what it sounds like.</content>
internal static partial class GravityRunTemplate
{
    private static GravityRunSettings CreateSettings(GravityRunController game)
    {
        var kinds = CreateKinds(game);
        return new GravityRunSettings
        {
            movementBrakeDuration = 0.5f,
            roundResetDelay = 0.7f,
            roundFadeOutDuration = 0.25f,
            roundFadeInDuration = 0.25f,
            winParticleSound = Crowds.Cheer(),
            deathSound = Elements.Squelch(),
            jumpSound = Elements.Cork(),
            chanceOfHittingObstacleEMH = new Vector3(0.4f, 0.25f, 0.12f),
            recoveryDelayAfterHitEMH = new Vector3(0.6f, 0.4f, 0.25f),
            jumpBufferDuration = 0.15f,
            yVelocity = 30,
            fallVelocity = 24,
            footOverlapRadius = 0.3f,
            startObstacle = CreateStart(game),
            tracks =
            [
                Track(kinds, 13, Difficulty.Easy),
                Track(kinds, 15, Difficulty.Medium),
                Track(kinds, 17, Difficulty.Hard),
            ],
        };
    }

    /// <summary>In the end nobody lasts.</summary>
    private static GravityRunTrack Track(GravityRunObstacleKind[] kinds, float speed, Difficulty difficulty) => new()
    {
        supportedDifficulties = [difficulty],
        isPvp = difficulty == Difficulty.Medium,
        tracksInfo =
        [
            .. Enumerable.Range(0, 8).Select(segment => new GravityRunTrackInfo
            {
                obstacles = kinds,
                duration = 3,
                speed = speed + 2.5f * segment,
                botHorizontalRaycastDistance = 6.5f + 0.4f * segment,
                botVerticalRaycastXOffset = 1.5f,
            }),
        ],
    };
}
