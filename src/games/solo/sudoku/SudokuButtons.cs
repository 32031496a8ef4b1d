/*
 * Switches the four tool buttons on and off to suit the selected square, and shows whether notes
 * mode is on. The controller's Refresh calls UpdateButtons when a square is selected; DisableAll
 * serves the start and the win.
 */
namespace Corvane.Lumira.Sudoku;

/// <summary>The buttons beside the digits: hint, notes, undo, clear.</summary>
public sealed class SudokuButtons : Component
{
    public Bottone hint { get; set; } = null!;

    public Bottone notes { get; set; } = null!;

    public Bottone undo { get; set; } = null!;

    public Bottone clear { get; set; } = null!;

    /// <summary>Marks the notes' button while digits become notes.</summary>
    public SceneObject notesActive { get; set; } = null!;

    public Color iconActive { get; set; }

    public Color backgroundActive { get; set; }

    public Color iconInactive { get; set; }

    public Color backgroundInactive { get; set; }

    public void ActivateNotes(bool state) => notesActive.Active = state;

    public void UpdateButtons(Cell selectedCell)
    {
        // A given square counts as correct, because SetAsGiven writes both its values, so undo
        // alone can stay usable there.
        var isOpen = !selectedCell.HasCorrectValue;
        SetHint(selectedCell.HasCorrectValue);
        SetNotes(isOpen);
        SetUndo(SudokuController.instance!.CanUndo);
        SetClear(isOpen && (selectedCell.value != 0 || selectedCell.hasActiveNotes));
    }

    /// <summary>
    /// The sense is reversed here: true switches the button off, which is why DisableAll passes
    /// true to this one and false to the others.
    /// </summary>
    public void SetHint(bool hasCorrectValue) => Set(hint, !hasCorrectValue);

    public void SetNotes(bool state) => Set(notes, state);

    public void SetUndo(bool state) => Set(undo, state);

    public void SetClear(bool state) => Set(clear, state);

    public void DisableAll()
    {
        SetHint(hasCorrectValue: true);
        SetUndo(false);
        SetClear(false);
        SetNotes(false);
    }

    private void Set(Bottone button, bool state)
    {
        button.interactable = state;
        button.Get<Image>()!.Color = state ? backgroundActive : backgroundInactive;
        // Relies on a child named "Icon", which SudokuKeys.AddButton creates; without it this line
        // throws.
        button.Owner.Find("Icon")!.Get<Image>()!.Color = state ? iconActive : iconInactive;
    }
}
