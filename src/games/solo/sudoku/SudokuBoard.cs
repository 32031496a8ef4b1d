/*
 * Builds the empty board and fills the controller's layout values, colour schemes and square
 * template. No square is made here: the controller's LayOut instantiates the template 81 times, so
 * Build has to run before the controller's Setup.
 */
namespace Corvane.Lumira.Sudoku;

/// <summary>Builds the board and its squares.</summary>
internal static class SudokuBoard
{
    /// <summary>
    /// A square's size before scaling. LayOut fits it to the board: 676 * 0.965 / 9 is about 72.5,
    /// a scale of about 1.007.
    /// </summary>
    private const float CellSize = 72;
    private const float HalfBoard = 338;

    private static readonly Color Lines = Palette.Steel.Lip;

    public static void Build(SceneObject board, SudokuController game)
    {
        board.AddPart("Lines", 0, 0, 2 * HalfBoard + 4, 2 * HalfBoard + 4).AddPlate(Palette.Floors.Shell.Lip, 10).IsTouchTarget = false;
        game.frame = board.AddPart("Squares", 0, 0, 2 * HalfBoard, 2 * HalfBoard);
        game.originLeft = board.AddPart("Lower left", -HalfBoard, -HalfBoard, 0, 0).Transform;
        game.originRight = board.AddPart("Lower right", HalfBoard, -HalfBoard, 0, 0).Transform;
        game.cellsPercentage = 0.965f;
        game.delayBetweenLayers = 0.05f;
        game.delayHint = 0.5f;
        game.focusedNoteShouldBeBold = true;
        // Five flags make 32 combinations, so GetColorScheme finds a match for each possible
        // CellState.
        game.colorSchemes = [.. Enumerable.Range(0, 32).Select(FindColors)];
        game.cellTemplate = new Template("Square", BuildCell);
        // Two lines each way, at about -112.7 and 112.7, part the boxes. At 7 wide they overlap
        // squares whose gaps are about 2.4, so they must not take touches.
        foreach (var third in new[] { -1, 1 })
        {
            var place = third * HalfBoard / 3;
            board.AddPart("Line", place, 0, 7, 2 * HalfBoard).AddPlate(Lines, 3).IsTouchTarget = false;
            board.AddPart("Line", 0, place, 2 * HalfBoard, 7).AddPlate(Lines, 3).IsTouchTarget = false;
        }
    }

    /// <param name="flags">A bit for each part of a square's state.</param>
    private static SudokuController.ColorScheme FindColors(int flags)
    {
        var state = new CellState((flags & 1) != 0, (flags & 2) != 0, (flags & 4) != 0, (flags & 8) != 0, (flags & 16) != 0);
        // The first match wins. With flags 18, selected and wrong, the background is that of a
        // selected square, while the digit keeps the colour of a wrong one, because the switch
        // below asks for isWrong first.
        var background = state switch
        {
            { isSelected: true } => Palette.Sun.Light,
            { isFocused: true } => Palette.Grape.Glint,
            { isWrong: true } => Palette.Tangerine.Glint,
            { isHighlighted: true } => Palette.Sun.Glint,
            _ => Color.White,
        };
        var number = state switch
        {
            { isWrong: true } => Palette.Tangerine.Lip,
            { isGiven: true } => Palette.Ink,
            _ => Palette.Grape.Shade,
        };
        return new SudokuController.ColorScheme(state, background, number);
    }

    private static void BuildCell(SceneObject square)
    {
        square.Rect().SizeDelta = new Vector2(CellSize);
        square.Add<Cell>(cell =>
        {
            cell.background = square.AddPlate(Color.White, 8);
            cell.noteNormal = Palette.Ink.WithAlpha(0.7f);
            cell.noteFocused = Palette.Grape.Shade;
            // Index i belongs to digit i + 1, with 1 at the upper left. Digit 6 has i = 5, so its
            // note lies at x = 22, y = 0.
            cell.notes = [.. Enumerable.Range(0, 9).Select(i => square.AddPart("Note", (i % 3 - 1) * 22, (1 - i / 3) * 22, 22, 22))];
            cell.notesText = [.. cell.notes.Select((note, i) => note.AddLabel($"{i + 1}", 23))];
            cell.valueText = square.AddLabel("", 46, FontWeight.Bold);
            square.Add<Bottone>(button =>
            {
                button.Clicked = cell.Click;
                button.pressAnimationAndSoundDisabled = true;
            });
        });
    }
}
