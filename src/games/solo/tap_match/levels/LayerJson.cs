namespace Corvane.Lumira.TapMatch;

public sealed class LayerJson
{
    /// <summary>
    /// From the top row of the grid. Cells stand apart: "_" is empty, "t" a tile, "10t" one that lies a fine cell further
    /// right, "01t" a fine cell higher, "t7" one with picture 7.
    /// </summary>
    public string[] rows { get; set; } = [];
}
