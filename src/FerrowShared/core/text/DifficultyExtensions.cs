/*
 * Turns difficulties into text through StringaTradotta, which converts to string on return; the
 * upper-case form builds on the other one.
 */
namespace Corvane.FerrowShared;

/// <summary>The names of difficulties; "?" for those that nobody chooses.</summary>
public static class DifficultyExtensions
{
    /// <summary>
    /// Works on the finished name, so "?" stays as it is.
    /// </summary>
    public static string ToUpperCaseString(this Difficulty difficulty) => difficulty.ToCamelCaseString().ToUpperSafe();

    public static string ToCamelCaseString(this Difficulty difficulty) => difficulty switch
    {
        Difficulty.Easy => new StringaTradotta("Easy"),
        Difficulty.Medium => new StringaTradotta("Medium"),
        Difficulty.Hard => new StringaTradotta("Hard"),
        Difficulty.ExtraHard => new StringaTradotta("Extra Hard"),
        _ => "?",
    };
}
