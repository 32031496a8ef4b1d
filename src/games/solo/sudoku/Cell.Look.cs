/*
 * Derives a square's state from its relation to the selected one and asks the game for the
 * matching colours. UpdateState and UpdateFinishState replace the state, then UpdateColor applies
 * it.
 */
namespace Corvane.Lumira.Sudoku;

/// <content>Its colours say what it has to do with the selected square.</content>
public sealed partial class Cell
{
    public CellState cellState { get; private set; }

    public void UpdateState(Cell selectedCell)
    {
        var isSelected = position == selectedCell.position;
        var isFocused = !isSelected && value != 0 && value == selectedCell.value;
        // Selected goes before focused, and focused before highlighted, so at most one of them
        // holds; wrong is independent and can join any. Empty squares are neither wrong nor
        // focused.
        cellState = cellState with
        {
            isWrong = value != 0 && !HasCorrectValue,
            isSelected = isSelected,
            isFocused = isFocused,
            isHighlighted = !isSelected && !isFocused && IsRelated(selectedCell),
        };
        UpdateColor();
    }

    /// <summary>Plain again, for the end.</summary>
    public void UpdateFinishState()
    {
        cellState = cellState with { isSelected = false, isHighlighted = false, isFocused = false };
        UpdateColor();
    }

    public void UpdateColor()
    {
        // A state without a scheme keeps the colours it had.
        if (Game.GetColorScheme(cellState) is not { } scheme) return;
        background.Color = scheme.backgroundColor;
        valueText.Color = scheme.numberColor;
    }

    /// <summary>
    /// The index is the digit minus 1: 4 means the note for 5.
    /// </summary>
    public void SetNoteFocused(int index, bool focused)
    {
        notesText[index].Color = focused ? noteFocused : noteNormal;
        notesText[index].Weight = focused && Game.focusedNoteShouldBeBold ? FontWeight.Bold : FontWeight.SemiBold;
    }
}
