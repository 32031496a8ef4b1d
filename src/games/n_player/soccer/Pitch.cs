/*
 * Holds the measures from which SoccerTemplate builds rails, goals and the computer's targets.
 * Each formation has five places, all with a negative y, which is red's half; reading Formations
 * makes new arrays each time.
 */
namespace Corvane.Norvik.SoccerStars;

/// <summary>The pitch's measures, around its centre.</summary>
internal static class Pitch
{
    public const float HalfWidth = 3.75f;
    public const float HalfLength = 4.6f;
    public const float HalfGoal = 1.8f;

    /// <summary>Places for red's discs at kick-off.</summary>
    public static Vector2[][] Formations =>
    [
        [new(0, -3.9f), new(-1.8f, -2.9f), new(1.8f, -2.9f), new(-1.1f, -1.4f), new(1.1f, -1.4f)],
        [new(0, -3.9f), new(-2.1f, -2.6f), new(2.1f, -2.6f), new(0, -2.5f), new(0, -1.3f)],
        [new(-0.65f, -3.8f), new(0.65f, -3.8f), new(-1.9f, -2.2f), new(1.9f, -2.2f), new(0, -1.5f)],
        [new(0, -3.5f), new(-1.2f, -3f), new(1.2f, -3f), new(-2.1f, -1.3f), new(2.1f, -1.3f)],
    ];
}
