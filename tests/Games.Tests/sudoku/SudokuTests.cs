using Corvane.Lumira.Sudoku;
using static Match;

public sealed class SudokuTests
{
    private SudokuController game = null!;

    [Fact]
    public void SolvingTheBoardWins()
    {
        Begin();
        foreach (var cell in Holes()) Write(cell, cell.correctValue);
        Assert.True(game.IsFinished());
        Assert.False(game.canTap || game.buttons.undo.interactable);
        PlayUntil(() => Controller.Instance.vinto, atMost: 10);
    }

    [Fact]
    public void ThreeWrongDigitsLoseAndALifeBringsBackTheGame()
    {
        Begin();
        var cell = Holes().First();
        for (var mistakes = 1; mistakes <= 3; mistakes++)
        {
            Assert.False(game.gameOver.Active);
            Write(cell, cell.correctValue % 9 + 1);
            Assert.Equal(2 - mistakes, game.lives);
        }

        Assert.True(game.gameOver.Active);
        game.GetLife();
        Play(1);
        Assert.Equal([true, false, false], game.livesObject.Select(life => life.Active));
        Assert.False(game.gameOver.Active);
    }

    [Fact]
    public void NobodyAnswersWhoStillPlaysAfterTheLastMistake()
    {
        Begin();
        Lose();
        foreach (var answer in game.gameOver.GetAllInChildren<Button>(includeInactive: true)) Tap(Screen.PlaceOf(answer.Owner)!.Value);
        Play(0.5f);
        foreach (var key in new[] { MenuKey.Down, MenuKey.Confirm, MenuKey.Confirm })
        {
            UserInterface.Press(key);
            Play(0.05f);
        }

        Assert.True(game.gameOver.Active);
        Assert.False(Controller.Instance.closingGameScene || Controller.Instance.controllerMenu.menuHouseAd.Owner.Active);
    }

    [Fact]
    public void WhoeverClicksAWrongDigitTwiceLosesOneLife()
    {
        Begin();
        var cell = Holes().First();
        cell.Click();
        var key = Screen.PlaceOf(game.numbers.numberButtons[cell.correctValue % 9].Owner)!.Value;
        Tap(key);
        Tap(key);
        Assert.Equal(1, game.lives);
    }

    [Fact]
    public void WhoeverClicksThePencilTwiceTakesItUp()
    {
        Begin();
        Holes().First().Click();
        var pencil = Screen.PlaceOf(game.buttons.notes.Owner)!.Value;
        Tap(pencil);
        Tap(pencil);
        Assert.True(game.isInNotesMode);
        Play(0.3f);
        Tap(pencil);
        Assert.False(game.isInNotesMode);
    }

    [Fact]
    public void TheKeysCanLeaveALostGame()
    {
        Begin();
        Lose();
        Play(1.5f);
        foreach (var key in new[] { MenuKey.Down, MenuKey.Down, MenuKey.Confirm }) UserInterface.Press(key);
        Play(0.1f);
        Assert.True(Controller.Instance.closingGameScene);
    }

    [Fact]
    public void NotesCostNothingAndLeaveWithTheirDigit()
    {
        Begin();
        var (cell, near) = Holes().SelectMany(a => Holes().Where(b => b != a && a.IsRelated(b)).Select(b => (a, b))).First();
        game.SelectCell(near, doEvenIfCantTap: false);
        game.SetNotes();
        game.SetValue(cell.correctValue);
        Assert.Equal([cell.correctValue - 1], near.GetCellInformation().values);
        Assert.Equal(2, game.lives);

        game.SelectCell(cell, doEvenIfCantTap: false);
        Assert.False(game.isInNotesMode);
        game.SetValue(cell.correctValue);
        Assert.False(near.hasActiveNotes);
        game.Undo();
        Assert.Equal([cell.correctValue - 1], near.GetCellInformation().values);
        Assert.Equal(0, cell.value);
        game.Undo();
        game.Undo();
        Assert.False(near.hasActiveNotes);
    }

    [Fact]
    public void GivenAndSolvedSquaresAreFinal()
    {
        Begin();
        var given = game.Cells.First(cell => cell.cellState.isGiven);
        Write(given, given.correctValue % 9 + 1);
        var solved = Holes().First();
        Write(solved, solved.correctValue);
        Write(solved, solved.correctValue % 9 + 1);
        Assert.True(given.HasCorrectValue && solved.HasCorrectValue);
        Assert.Equal(2, game.lives);
    }

    [Fact]
    public void TheKeysSolveTheBoardEvenIfOneIsHeldWhileItOpens()
    {
        game = Open<SudokuController>("65_SUDOKU", cpu: false, solo: true);
        Keyboard.Press(Key.Up);
        PlayUntil(() => game.selectedCell is not null);
        Keyboard.Release(Key.Up);
        Play(0.1f);
        foreach (var cell in Holes())
        {
            while (game.selectedCell!.position.X != cell.position.X) Press(Key.Right);
            while (game.selectedCell.position.Y != cell.position.Y) Press(Key.W);
            Press(Key.Digit0 + cell.correctValue);
        }

        Assert.True(game.IsFinished());
    }

    [Fact]
    public void BothParadesVisitEverySquareOnce()
    {
        Assert.Equal(81, WinAnimation.Spiral().Distinct().Count());
        Assert.Equal(81, WinAnimation.Snake().Distinct().Count());
        Assert.Equal(new Vector2Int(8, 8), WinAnimation.Spiral().Last());
    }

    private void Begin()
    {
        game = Open<SudokuController>("65_SUDOKU", cpu: false);
        PlayUntil(() => game.inited);
    }

    private void Lose()
    {
        var cell = Holes().First();
        for (var mistakes = 1; mistakes <= 3; mistakes++) Write(cell, cell.correctValue % 9 + 1);
    }

    private Cell[] Holes() => [.. game.Cells.Where(cell => !cell.HasCorrectValue)];

    private void Write(Cell cell, int digit)
    {
        cell.Click();
        game.SetValue(digit);
    }
}
