using Corvane.Shared.NPlayers;

namespace Corvane.FerrowShared;

/// <summary>The names of difficulties; "?" for those that nobody chooses.</summary>
public static class DifficultyExtensions
{
    public static string ToUpperCaseString(this Difficulty difficulty) => difficulty.ToCamelCaseString().ToUpperSafe();

    public static string ToCamelCaseString(this Difficulty difficulty) => difficulty switch
    {
        Difficulty.Easy => new StringaTradotta("Easy", ("en", "Easy")),
        Difficulty.Medium => new StringaTradotta("Medium", ("en", "Medium")),
        Difficulty.Hard => new StringaTradotta("Hard", ("en", "Hard")),
        Difficulty.ExtraHard => new StringaTradotta("ExtraHard", ("en", "Extra Hard")),
        _ => "?",
    };
}
