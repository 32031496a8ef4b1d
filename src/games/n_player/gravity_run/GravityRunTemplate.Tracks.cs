using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.GravityRun;

/// <content>How fast it goes.</content>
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
            chanceOfHittingObstacleEMH = new Vector3(0.5f, 0.28f, 0.1f),
            recoveryDelayAfterHitEMH = new Vector3(0.9f, 0.45f, 0.25f),
            jumpBufferDuration = 0.15f,
            yVelocity = 30,
            fallVelocity = 24,
            footOverlapRadius = 0.3f,
            startObstacle = CreateStart(game),
            tracks =
            [
                Track(kinds, 11, gentleSegments: 2, Difficulty.Easy),
                Track(kinds, 14, gentleSegments: 0, Difficulty.Medium),
                Track(kinds, 17, gentleSegments: 0, Difficulty.Hard),
            ],
        };
    }

    /// <summary>In the end nobody lasts.</summary>
    private static GravityRunTrack Track(GravityRunObstacleKind[] kinds, float speed, int gentleSegments, Difficulty difficulty) => new()
    {
        supportedDifficulties = [difficulty],
        isPvp = difficulty != Difficulty.Easy,
        tracksInfo =
        [
            .. Enumerable.Range(0, 8).Select(segment => new GravityRunTrackInfo
            {
                obstacles = segment < gentleSegments ? kinds[..Gentle] : kinds,
                duration = 3,
                speed = speed + 2 * segment + 0.4f * segment * segment,
                botHorizontalRaycastDistance = 6.5f + 0.4f * segment,
                botVerticalRaycastXOffset = 1.5f,
            }),
        ],
    };
}
