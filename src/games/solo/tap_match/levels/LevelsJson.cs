namespace Corvane.Lumira.TapMatch;

/// <summary>The file that lists the levels.</summary>
public sealed class LevelsJson
{
    public LevelsLevelJson[] levels { get; set; } = [];
}
