namespace Corvane.Lumira.TapMatch;

public sealed class LevelsLevelJson
{
    /// <summary>"Chapter03"</summary>
    public string chapter { get; set; } = "";

    /// <summary>In its chapter, from 1 on.</summary>
    public int position { get; set; }

    /// <summary>The level's file, next to this one.</summary>
    public string path { get; set; } = "";
}
