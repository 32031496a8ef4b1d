namespace Corvane.Lumira.Sudoku;

/// <summary>The board as it was before an action.</summary>
public readonly record struct Move(Cell.Information[,] sudokuState);
