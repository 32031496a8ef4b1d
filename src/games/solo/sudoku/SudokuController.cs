using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Sudoku;

/// <summary>Sudoku for one: a wrong digit costs a life, notes and undoing cost nothing.</summary>
public sealed partial class SudokuController : LevelController
{
    /// <summary>Seconds from a click to its second one, for those who click twice.</summary>
    private const float SecondClickTime = 0.25f;

    private readonly Stack<Move> moves = new();

    /// <summary>The one that was clicked last for the selected square, or 0.</summary>
    private int lastDigit;
    private float lastDigitAt;

    public static SudokuController? instance { get; private set; }

    public Cell? selectedCell { get; private set; }

    public bool isInNotesMode { get; private set; }

    /// <summary>By digit: it is not yet right in all nine places.</summary>
    public bool[] availableNumbers { get; } = new bool[9];

    public SudokuNumbers numbers { get; set; } = null!;

    public SudokuButtons buttons { get; set; } = null!;

    /// <summary>Seconds between a hint's particle and its digit.</summary>
    public float delayHint { get; set; }

    public AudioClip buttonSound { get; set; } = null!;

    public AudioClip setValueSound { get; set; } = null!;

    public AudioClip setWrongValueSound { get; set; } = null!;

    public AudioClip setNotesSound { get; set; } = null!;

    public AudioClip winSound { get; set; } = null!;

    public bool CanUndo => moves.Count > 0;

    public void SelectCell(Cell cell, bool doEvenIfCantTap)
    {
        if (!canTap && !doEvenIfCantTap) return;
        selectedCell = cell;
        if (!cell.cellState.isSelected)
        {
            lastDigit = 0;
            SetNotesMode(false);
        }

        Refresh();
        FocusNotes(cell.value);
    }

    /// <summary>A digit's key was clicked. Whoever clicks it twice means it once.</summary>
    public void PressDigit(int value)
    {
        if (value == lastDigit && Clock.Now - lastDigitAt < SecondClickTime) return;
        (lastDigit, lastDigitAt) = (value, Clock.Now);
        SetValue(value);
    }

    /// <summary>Writes a digit into the selected square, or notes it there.</summary>
    public void SetValue(int value)
    {
        if (!canTap || selectedCell is not { } cell || cell.cellState.isGiven || cell.HasCorrectValue) return;
        var before = GetSudokuState();
        if (isInNotesMode)
        {
            cell.SetNote(value);
            setNotesSound.Play();
        }
        else if (cell.SetValue(value, disableNotes: true))
        {
            setValueSound.Play();
        }
        else
        {
            setWrongValueSound.Play();
            lives--;
            UpdateLives(animateLostLives: true);
        }

        moves.Push(new Move(before));
        ShowScore();
        if (cell.HasCorrectValue && !IsFinished()) TryAnimate(cell);
        UpdateAvailability(tryAnimate: true);
        Refresh();
        if (isInNotesMode) return;
        if (cell.HasCorrectValue)
        {
            RemoveNotesOfValue(value);
            if (IsFinished()) Win();
        }

        FocusNotes(value);
    }

    /// <summary>Lets digits become notes, or digits again.</summary>
    public void SetNotes()
    {
        SetNotesMode(!isInNotesMode);
        buttonSound.Play();
        Refresh();
    }

    public void Erase()
    {
        if (selectedCell is not { } cell) return;
        moves.Push(new Move(GetSudokuState()));
        buttonSound.Play();
        cell.Erase();
        ShowScore();
        Refresh();
    }

    /// <summary>Back to the board before the last action. Lost lives stay lost.</summary>
    public void Undo()
    {
        if (!moves.TryPop(out var move)) return;
        foreach (var cell in Cells) cell.Restore(move.sudokuState[cell.position.X, cell.position.Y]);
        buttonSound.Play();
        ShowScore();
        Refresh();
        if (selectedCell is { } selected) FocusNotes(selected.value);
    }

    /// <summary>Solves the selected square for an advertisement.</summary>
    public void Hint()
    {
        if (!canTap || selectedCell is not { cellState.isGiven: false, HasCorrectValue: false }) return;
        canTap = false;
        ShowAnnouncedAd(watched =>
        {
            canTap = true;
            if (watched) Run(HintRoutine());
        });
    }

    /// <summary>The board's last animation is over.</summary>
    public void EndGame()
    {
        winSound.Play();
        GameFinishedSingle(GameFinishedState.SINGLE_WIN);
    }

    public int GetIncorrectCellCount() => Cells.Count(cell => !cell.HasCorrectValue);

    public bool IsFinished() => GetIncorrectCellCount() == 0;

    public Cell.Information[,] GetSudokuState()
    {
        var state = new Cell.Information[9, 9];
        foreach (var cell in Cells) state[cell.position.X, cell.position.Y] = cell.GetCellInformation();
        return state;
    }

    protected override void OnCreated() => instance = this;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        Setup();
    }

    protected override void OnDestroyed() => instance = null;

    private void SetNotesMode(bool value)
    {
        isInNotesMode = value;
        buttons.ActivateNotes(value);
    }

    private IEnumerator HintRoutine()
    {
        var cell = selectedCell!;
        canTap = false;
        CreateParticle(cell.Transform.Position);
        yield return Wait.Seconds(delayHint);
        moves.Push(new Move(GetSudokuState()));
        setValueSound.Play();
        cell.SetValue(cell.correctValue, disableNotes: true);
        ShowScore();
        UpdateAvailability(tryAnimate: true);
        Refresh();
        RemoveNotesOfValue(cell.value);
        if (IsFinished())
        {
            Win();
            yield break;
        }

        TryAnimate(cell);
        canTap = true;
    }

    private void Win()
    {
        canTap = false;
        buttons.DisableAll();
        winSound.Play();
        winAnimation.Animate(board);
    }

    private void ShowScore() => gameView.UpdateScoreSingle(GetIncorrectCellCount());
}
