namespace Corvane.Lumira.BlockPuzzle;

/// <summary>The cells that are blocked in a hard match.</summary>
public sealed record Grid(params IReadOnlyList<Vector2Int> configuration);
