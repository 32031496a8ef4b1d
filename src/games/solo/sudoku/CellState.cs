namespace Corvane.Lumira.Sudoku;

/// <summary>What the colours of a square depend on.</summary>
public readonly record struct CellState(bool isGiven, bool isSelected, bool isHighlighted, bool isFocused, bool isWrong);
