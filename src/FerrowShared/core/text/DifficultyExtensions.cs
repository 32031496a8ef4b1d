using Corvane.Shared.NPlayers;

namespace Corvane.FerrowShared;

/// <summary>The names of difficulties; "?" for those that nobody chooses.</summary>
public static class DifficultyExtensions
{
    public static string ToUpperCaseString(this Difficulty difficulty) => difficulty.ToCamelCaseString().ToUpperSafe();

    public static string ToCamelCaseString(this Difficulty difficulty) => difficulty switch
    {
        Difficulty.Easy => "Easy",
        Difficulty.Medium => "Medium",
        Difficulty.Hard => "Hard",
        Difficulty.ExtraHard => "Extra Hard",
        _ => "?",
    };
}
