/*
 * Picks the unsolved cell with the fewest candidates left, then taps it and the button of a digit.
 */
using Corvane.Lumira.Sudoku;

/// <summary>Looks for a square that is easy, and sometimes writes what doesn't belong there.</summary>
[Plays("65_SUDOKU")]
internal sealed class SudokuPerson(Seat seat) : Person(seat)
{
    private static SudokuController Match => SudokuController.instance!;

    protected override float Thinking => 4;

    protected override void Choose()
    {
        var holes = Match.Cells.Where(cell => !cell.HasCorrectValue).ToArray();
        if (holes.Length == 0 || Match.lives < 0) return;
        var easiest = Best(holes, cell => -cell.GetAvailableNotesValues().Count);
        // Only a cell with several candidates can go wrong: with 3 and 7 left, a lapse writes 3,
        // even if 7 is correct.
        var digit = easiest.GetAvailableNotesValues() is [_, ..] left && left.Count > 1 && !Notices() ? left[0] : easiest.correctValue;
        Tap(Pixel(easiest), Pixel(Match.numbers.numberButtons[digit - 1]));
    }
}
