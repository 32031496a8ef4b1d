/*
 * Positions what SudokuKeys builds, in one of two fixed layouts, and tells the camera what must
 * stay in view. Arrange calls LayBeside or LayBelow, and both write through Put, so a later call
 * simply overwrites the earlier places. The controller's biscuits, digit keys and buttons must
 * exist before the first call.
 */
namespace Corvane.Lumira.Sudoku;

/// <summary>Where biscuits, digits and buttons lie: around the paper, and in a wide window beside it, so that the board fills the height.</summary>
internal sealed class Desk(SudokuController game, Camera camera)
{
    private const float PixelsPerUnit = 128;

    // In pixels from the playfield's middle.
    private static readonly Rect WideView = new(-364, -252, 1154, 798);
    private static readonly Vector2 SideColumn = new(572, 130);

    public void Arrange(bool isWide)
    {
        if (isWide) LayBeside();
        else LayBelow();
        camera.Needs(isWide ? WideView / PixelsPerUnit : null);
    }

    private void LayBelow()
    {
        const float Step = 138;
        const float FirstRow = -400;
        const float SecondRow = -522;
        var key = new Vector2(126, 108);
        var button = new Vector2(195, 84);
        foreach (var (i, biscuit) in game.livesObject.Index()) Put(biscuit, (i - 1) * 92 - 40, 560);
        // Digits 1 to 5 fill the first row from x = -276 to 276. Digits 6 to 9 fill the second up
        // to x = 138, which leaves its fifth place, 2 * Step, to the clear key.
        foreach (var (i, digit) in game.numbers.numberButtons.Index()) Put(digit.Owner, (i % 5 - 2) * Step, i < 5 ? FirstRow : SecondRow, key);
        Put(game.buttons.clear.Owner, 2 * Step, SecondRow, key);
        Put(game.buttons.hint.Owner, -207, -290, button);
        Put(game.buttons.notes.Owner, 0, -290, button);
        Put(game.buttons.undo.Owner, 207, -290, button);
    }

    private void LayBeside()
    {
        var key = new Vector2(126, 108);
        var button = new Vector2(195, 98);
        foreach (var (i, biscuit) in game.livesObject.Index()) Put(biscuit, SideColumn.X + (i - 1) * 110, SideColumn.Y + 304);
        // Whole-number division gives rows of three with 1 at the upper left: digit 6 has i = 5,
        // so it lies at x = 710, y = 200.
        foreach (var (i, digit) in game.numbers.numberButtons.Index()) Put(digit.Owner, SideColumn.X + (i % 3 - 1) * 138, SideColumn.Y + 190 - i / 3 * 120, key);
        foreach (var (i, tool) in new[] { game.buttons.notes, game.buttons.clear, game.buttons.undo, game.buttons.hint }.Index())
        {
            Put(tool.Owner, SideColumn.X + (i % 2 - 0.5f) * 207, SideColumn.Y - 182 - i / 2 * 110, button);
        }
    }

    private static void Put(SceneObject part, float x, float y, Vector2? size = null)
    {
        part.Rect().AnchoredPosition = new Vector2(x, y);
        // Biscuits pass no size and keep the one they were built with; keys and buttons are built
        // with size 0 and need one here.
        if (size is { } given) part.Rect().SizeDelta = given;
    }
}
