namespace Corvane.Lumira.TapMatch;

/// <summary>The pictures that a level may show, numbered from 1.</summary>
public sealed class TileSet
{
    public int[] mandatoryIconNumbers { get; init; } = [];

    /// <summary>Used when the mandatory ones are too few.</summary>
    public int[] otherIconNumbers { get; init; } = [];

    public int totalIconsCount => mandatoryIconNumbers.Length + otherIconNumbers.Length;
}
