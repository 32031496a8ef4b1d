using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.DotsBoxes;

/// <summary>
/// Players take turns to draw a line. Whoever draws the fourth side of a box owns it; boxes beside it that lack one side
/// close by themselves, and the player draws again. More boxes win.
/// </summary>
public sealed class DotsBoxesController : LevelController
{
    public Board Board { get; set; } = null!;

    public Yard Yard { get; set; } = null!;

    /// <summary>By difficulty, from easy to hard.</summary>
    public DotsBoxesCPU[] _gameCPU { get; set; } = [];

    public DifficultyValue _delayToStartTurn { get; set; } = null!;

    public Vector2 _delayToStartTurnOnOnline { get; set; }

    public float _turnChangeDelay { get; set; } = 0.15f;

    /// <summary>Between two boxes that close by themselves.</summary>
    public float _delayBetweenPlays { get; set; } = 0.25f;

    public float _victoryScreenDelay { get; set; } = 1;

    public Player _currentPlayerTurn => Turn.Player;

    /// <summary>A person may draw.</summary>
    public bool IsInputActive => canTap && !gameWon;

    private bool IsComputersTurn => Turn.IsComputer;

    /// <summary>A person draws.</summary>
    public void OnLineTouched(BoardLine line)
    {
        if (!IsInputActive || line.IsCompleted) return;
        StopTurnTimer();
        Run(Draw(line));
    }

    protected override void Initialize()
    {
        base.Initialize();
        StartTurn(ChooseWhoBegins());
        Yard.Invite(TarselFramework.RandomElemento(Board.Lines)!);
    }

    /// <summary>Whoever lets the time run out loses.</summary>
    protected override void TurnTimerCompleted()
    {
        EndMatch(Turn.Other, _victoryScreenDelay);
    }

    private void StartTurn(Side side)
    {
        BeginTurn(side);
        canTap = !IsComputersTurn;
        StartTurnTimer(_currentPlayerTurn);
        if (IsComputersTurn) Run(PlayComputer());
    }

    private IEnumerator PlayComputer()
    {
        yield return Wait.Seconds(playingOnlineMode ? Randomness.Range(_delayToStartTurnOnOnline) : _delayToStartTurn.GetValue(difficultySetting));
        StopTurnTimer();
        yield return Draw(difficultySetting.Pick(_gameCPU[0], _gameCPU[1], _gameCPU[2]).Choose(Board));
    }

    private IEnumerator Draw(BoardLine line)
    {
        canTap = false;
        var hasClosed = Complete(line);
        var queue = new Queue<BoardLine>(hasClosed ? Board.FindClosingLines(line) : []);
        while (queue.TryDequeue(out var next))
        {
            if (next.IsCompleted) continue;
            yield return Wait.Seconds(_delayBetweenPlays);
            Complete(next);
            foreach (var further in Board.FindClosingLines(next)) queue.Enqueue(further);
        }

        if (Board.Boxes.TrueForAll(box => box.IsCompleted))
        {
            Finish();
            yield break;
        }

        yield return Wait.Seconds(_turnChangeDelay);
        StartTurn(hasClosed ? Turn : Turn.Other);
    }

    /// <summary>True when it closes a box.</summary>
    private bool Complete(BoardLine line)
    {
        var closed = Board.Draw(line);
        Yard.ShowLine(line, _currentPlayerTurn);
        foreach (var box in closed)
        {
            Yard.ShowBox(box, _currentPlayerTurn);
            AddPoints(Turn);
        }

        return closed.Count > 0;
    }

    private void Finish()
    {
        Celebrate(Leader, 0.3f);
        EndMatch(_victoryScreenDelay);
    }
}
