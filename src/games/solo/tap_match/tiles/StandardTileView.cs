namespace Corvane.Lumira.TapMatch;

/// <summary>A tile that is solved by two others like it.</summary>
public sealed class StandardTileView : TileView;
