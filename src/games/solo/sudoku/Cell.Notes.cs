namespace Corvane.Lumira.Sudoku;

/// <content>Digits that may belong there, noted in pencil. Note i stands for the digit i + 1.</content>
public sealed partial class Cell
{
    public SceneObject[] notes { get; set; } = [];

    public Label[] notesText { get; set; } = [];

    public Color noteNormal { get; set; }

    public Color noteFocused { get; set; }

    public bool hasActiveNotes => Array.Exists(notes, note => note.Active);

    /// <summary>Writes or wipes a note; a digit that stood there disappears.</summary>
    public void SetNote(int value)
    {
        SetValue(0, disableNotes: false);
        SetNote(value, !notes[value - 1].Active);
    }

    public void SetNote(int value, bool state) => notes[value - 1].Active = state;

    public void SetNotes(List<int> indexes)
    {
        SetValue(0, disableNotes: true);
        foreach (var index in indexes) notes[index].Active = true;
    }

    /// <summary>The digits that no other square of its row, column and box shows.</summary>
    public List<int> GetAvailableNotesValues()
    {
        var shown = Game.Cells.Where(cell => cell != this && IsRelated(cell)).Select(cell => cell.value).ToHashSet();
        return [.. Enumerable.Range(1, 9).Where(digit => !shown.Contains(digit))];
    }

    public Information GetCellInformation() => hasActiveNotes
        ? new Information(true, [.. Enumerable.Range(0, 9).Where(index => notes[index].Active)])
        : new Information(false, [value]);

    /// <summary>Back to what it was.</summary>
    public void Restore(Information information)
    {
        if (information.hasNotes) SetNotes(information.values);
        else SetValue(information.values[0], disableNotes: true);
    }

    private void HideNotes()
    {
        foreach (var note in notes) note.Active = false;
    }

    /// <param name="values">The indexes of its notes, or its digit alone.</param>
    public readonly record struct Information(bool hasNotes, List<int> values);
}
