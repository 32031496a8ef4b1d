namespace Corvane.Lumira.TapMatch;

/// <summary>A level's file.</summary>
public sealed class LevelJson
{
    /// <summary>How many pictures the level shows; 0 for <see cref="Level.ICON_NUMBERS_COUNT"/>.</summary>
    public int iconsCount { get; set; }

    /// <summary>From the lowest.</summary>
    public LayerJson[] layers { get; set; } = [];

    /// <summary>0 for 5.</summary>
    public int initializeStackSize { get; set; }

    public string? updatedAt { get; set; }
}
