/*
 * Holds the numbers of the game and makes its nine tracks, one for each of three skies and three
 * difficulties. Each track has eight segments of 2.5 seconds, through which Track raises the speed
 * ever more steeply: the last is 1 + 0.98 + 1.764 = 3.744 times as fast as the first, so a hard
 * one goes from 16 to about 60. Easy tracks are not open to two people.
 */
namespace Corvane.NPlayers.GravityRun;

/// <content>How fast it goes.</content>
internal static partial class GravityRunTemplate
{
    private static GravityRunSettings CreateSettings(GravityRunController game)
    {
        // Made once and shared by the start and all tracks, because the spawner compares kinds to
        // find pieces it can use again and to avoid repeats. Easy draws from four of them, the
        // others from all but the empty one.
        var kinds = CreateKinds(game);
        return new GravityRunSettings
        {
            fadeOutDuration = 0.25f,
            movementBrakeDuration = 0.5f,
            roundResetDelay = 0.7f,
            roundFadeOutDuration = 0.25f,
            roundFadeInDuration = 0.25f,
            roundStartDelay = 0.1f,
            chanceOfHittingObstacleEMH = new Vector3(0.77f, 0.25f, 0.1f),
            recoveryDelayAfterHitEMH = new Vector3(1.8f, 0.65f, 0.65f),
            jumpBufferDuration = 0.15f,
            yVelocity = 30,
            fallVelocity = 24,
            footOverlapRadius = 0.3f,
            startObstacle = kinds[Free],
            tracks = [.. new[] { Palette.Floors.Sky, Palette.Floors.Lilac, Palette.Floors.Night }.SelectMany(sky => new[]
            {
                Track(sky, kinds[Gentle], 7.5f, Difficulty.Easy),
                Track(sky, kinds[Gentle.Start..], 14, Difficulty.Medium),
                Track(sky, kinds[Gentle.Start..], 16, Difficulty.Hard),
            })],
        };
    }

    /// <summary>In the end nobody lasts.</summary>
    private static GravityRunTrack Track(FloorColors sky, GravityRunObstacleKind[] kinds, float speed, Difficulty difficulty) => new()
    {
        Sky = sky.Base,
        supportedDifficulties = [difficulty],
        isPvp = difficulty != Difficulty.Easy,
        tracksInfo =
        [
            .. Enumerable.Range(0, 8).Select(segment => new GravityRunTrackInfo
            {
                obstacles = kinds,
                duration = 2.5f,
                speed = speed * (1 + 0.14f * segment + 0.036f * segment * segment),
                botHorizontalRaycastDistance = 6.5f + 0.4f * segment,
                botVerticalRaycastXOffset = 1.5f,
            }),
        ],
    };
}
