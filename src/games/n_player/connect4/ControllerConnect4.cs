using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Connect4;

/// <summary>Four in a row: RED drops tins into a vending machine, BLUE cartons. A full machine is a tie.</summary>
public sealed partial class ControllerConnect4 : LevelController
{
    private const int Columns = 7;
    private const int Rows = 6;
    private const int DepthOfFullStrength = 7;

    /// <summary>Seconds that the computer ponders at least.</summary>
    private const float ThinkingTime = 1;

    private readonly Connect4Board _board = new(Columns, Rows);
    private readonly Connect4Pin?[,] pins = new Connect4Pin?[Columns, Rows];
    private Side first;

    /// <summary>Whose coin falls next.</summary>
    public Player CurrentTurn => Turn.Player;

    /// <summary>Seconds between a landing and the next turn.</summary>
    public float _waitAfterPinHitsTheBottom { get; set; } = 1;

    /// <summary>In an online match, it ponders for that much longer.</summary>
    public Vector2 _delayToStartTurnForAI { get; set; }

    /// <summary>A person may drop something.</summary>
    public bool IsInputEnabled => Turn.CanAct;

    public Connect4Board Board => _board;

    public bool IsFree(int column) => IsInputEnabled && column >= 0 && _board.ColumnFree(column);

    /// <summary>Somebody means that column, or at -1 none.</summary>
    /// <param name="finger">How far to the right it is, if there is one.</param>
    public void Aim(int column, float? finger = null)
    {
        if (IsInputEnabled) Hover(column, finger);
    }

    /// <summary>It lets go there. Over a full column nothing happens.</summary>
    public void PinRelease(int column)
    {
        if (!IsFree(column)) return;
        StopTurnTimer();
        Run(PlayTurn(column));
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        first = ChooseWhoBegins();
        ShowFloating(first);
    }

    protected override void Initialize()
    {
        base.Initialize();
        StartTurn(first);
    }

    /// <summary>Whoever lets the time run out loses.</summary>
    protected override void TurnTimerCompleted()
    {
        EndMatch(Turn.Other, _delayBeforeWinnerAnimation);
    }

    private void StartTurn(Side side)
    {
        BeginTurn(side);
        StartTurnTimer(CurrentTurn);
        if (side.IsComputer)
        {
            Run(PlayColumnAi());
            return;
        }

        ShowFloating(side);
        canTap = true;
    }

    private IEnumerator PlayTurn(int column)
    {
        canTap = false;
        var row = _board.TopOf(column) - 1;
        _board.DropCoin((int)CurrentTurn, column);
        var pin = Place(column, row);
        while (!pin.HasCollided) yield return null;
        yield return Wait.Seconds(_waitAfterPinHitsTheBottom);
        if (_board.Winner != 0 || _board.IsFull)
        {
            EndGame();
            yield break;
        }

        StartTurn(Turn.Other);
    }

    private IEnumerator PlayColumnAi()
    {
        var depth = (int)(GetDifficultyInterval().Y * DepthOfFullStrength);
        var pause = ThinkingTime + (playingOnlineMode ? Randomness.Range(_delayToStartTurnForAI) : 0);
        var thought = new Thought<int>(token => Ai.ChooseColumn(_board, depth, token), pause);
        yield return thought;
        StopTurnTimer();
        yield return PlayTurn(thought.Result);
    }

    private void EndGame()
    {
        if (_board.Winner == 0)
        {
            Wipe();
            EndMatch(winner: null, _delayBeforeWinnerAnimation);
            return;
        }

        Run(PayOut(_board.GetWinningLine()));
        EndMatch(((Player)_board.Winner).Side, _delayBeforeWinnerAnimation);
    }
}
