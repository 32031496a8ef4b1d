namespace Corvane.Lumira.TapMatch;

/// <summary>A level's place in the list. Without a path it holds the place free.</summary>
public sealed class LevelConfig
{
    public int chapterNumber { get; set; }

    /// <summary>In its chapter, from 1 on.</summary>
    public int position { get; set; }

    public string path { get; set; } = "";
    public bool isEmpty => path.Length == 0;
    public string trackingId => $"{chapterNumber:00}-{position:00}";

    public override string ToString() => $"LevelConfig {chapterNumber}/{position} {path}";
}
