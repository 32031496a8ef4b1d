using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Backgammon;

/// <summary>
/// Two dice take the campers of a side from tent to tent and home into their pond. Whoever lies alone can be thrown out and
/// begins anew. The first side that is all in its pond wins.
/// </summary>
public sealed partial class BackgammonController : LevelController
{
    /// <summary>Seconds of every step from one place to the next.</summary>
    private const float StepTime = 0.5f;

    /// <summary>Seconds after which whoever lies there is thrown out.</summary>
    private const float HitTime = 0.45f;
    private const float WayHomeTime = 0.25f;

    /// <summary>After each step that is undone, and once more after the last one.</summary>
    private const float PauseAfterUndoneStep = 0.05f;
    private const float PauseAfterUndo = 0.1f;
    private const float WayToBedTime = 0.25f;
    private const float PauseBeforeTurn = 1;

    /// <summary>Before the computer chooses a camper, and again before that one goes.</summary>
    private const float ComputerPause = 1;
    private const float NoWayTime = 2;
    private const float EndTime = 1;

    /// <summary>Below all campers.</summary>
    private const int BurstOrder = 15;

    private static readonly StringaTradotta NoWay = new("No way!");

    /// <summary>Undone from the last one on.</summary>
    private readonly Stack<PlayMade> _playsMadeThisTurn = [];

    private Sequence dealing = null!;
    private bool isTurnOver;

    public BackgammonBoard _board { get; set; } = null!;

    public BackgammonDices _dices { get; set; } = null!;

    /// <summary>Where each side's dice lie.</summary>
    public PerSide<Vector3> DicePlaces { get; set; } = null!;

    /// <summary>Between two who go to bed before the match.</summary>
    public float DealTime { get; set; }

    /// <summary>The shortest and the longest roll of a die.</summary>
    public Vector2 RollTime { get; set; }

    public AudioClip HitSound { get; set; } = null!;
    public AudioClip NoWaySound { get; set; } = null!;
    public AudioClip HomeSound { get; set; } = null!;
    public AudioClip LastHomeSound { get; set; } = null!;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        dealing = Run(Deal());
    }

    protected override void Initialize()
    {
        base.Initialize();
        StartTurn(Randomness.Range(0, 2) == 0 ? Side.Red : Side.Blue);
    }

    /// <summary>Everybody leaves the ponds and goes to bed.</summary>
    private IEnumerator Deal()
    {
        var places = new Lineup().Own.SelectMany((count, place) => Enumerable.Repeat(place, count)).ToList();
        foreach (var place in places)
        {
            foreach (var side in Enum.GetValues<Side>()) Run(GoToBed(_board.Ponds[side].GetTop(side)!, _board.SpotOf(side, place)));
            yield return Wait.Seconds(DealTime);
        }

        yield return Wait.Seconds(WayToBedTime);
    }

    private IEnumerator GoToBed(BackgammonPiece piece, Spot spot)
    {
        yield return piece.GoTo(spot, WayToBedTime);
        spot.Arrange();
    }

    private void StartTurn(Side side)
    {
        canTap = false;
        isTurnOver = false;
        BeginTurn(side);
        _dices.Clear();
        Run(TurnRoutine());
    }

    private IEnumerator TurnRoutine()
    {
        yield return dealing;
        yield return Wait.Seconds(PauseBeforeTurn);
        _dices.Prepare(Turn, DicePlaces[Turn]);
        if (!Turn.IsComputer) yield return AwaitRoll();
        yield return _dices.Roll(Randomness.Range(1, 7), Randomness.Range(1, 7), -Turn.Forward, RollTime);
        _playsMadeThisTurn.Clear();
        while (!isTurnOver)
        {
            var plays = _board.GetLineup(Turn).GetPlays(_dices.Left).ToList();
            if (plays.Count == 0 && _dices.Left.Count > 0) yield return Pass();
            else if (!Turn.IsComputer) yield return AwaitPlay(plays);
            else if (plays.Count > 0) yield return PlayForComputer(plays);
            else isTurnOver = true;
            if (gameWon) yield break;
        }

        StartTurn(Turn.Other);
    }

    /// <summary>What is left of the dice can't be played.</summary>
    private IEnumerator Pass()
    {
        isTurnOver = true;
        NoWaySound.Play();
        Effects.Announce(_board.Camel.Transform.Position, NoWay, Turn.Colors);
        yield return Wait.Seconds(NoWayTime);
    }

    private IEnumerator PlayForComputer(IEnumerable<BackgammonPlayData> possible)
    {
        plays.AddRange(possible);
        var play = BackgammonCPU.SelectPlay(_board.GetLineup(Turn), _dices.Left, difficultySetting, difficultyCalculated)!;
        foreach (var piece in Movable) piece.Offer(true);
        if (!IsOnCamel)
        {
            yield return Wait.Seconds(ComputerPause);
            ChoiceSound.Play(randomPitch: 0.04f);
        }

        Mark(_board.SpotOf(Turn, play.Origin).GetTop(Turn));
        ShowGoals([play]);
        yield return Wait.Seconds(ComputerPause);
        Mark(null);
        foreach (var piece in Movable) piece.Offer(false);
        ShowGoals([]);
        plays.Clear();
        yield return ExecutePlay(play);
    }

    private IEnumerator ExecutePlay(BackgammonPlayData play)
    {
        var piece = _board.SpotOf(Turn, play.Origin).GetTop(Turn)!;
        var made = new PlayMade(play, piece, []);
        _playsMadeThisTurn.Push(made);
        _board.Watch(piece.Transform);
        foreach (var spot in play.Steps.Skip(1).Select(place => _board.SpotOf(Turn, place)))
        {
            if (spot is BackgammonPilon && spot.GetTop(Turn.Other) is { } victim)
            {
                made.Victims.Add((victim, spot));
                Run(piece.GoTo(spot, StepTime));
                yield return Wait.Seconds(HitTime);
                yield return ThrowOut(victim);
            }
            else
            {
                yield return piece.GoTo(spot, spot is BackgammonPilon ? StepTime : WayHomeTime);
                piece.LandingSound.Play(randomPitch: 0.04f, volume: 0.6f);
            }

            spot.Arrange();
        }

        _dices.SetUsage(play.Dice, true);
        ShowState();
        if (play.Destiny == Lineup.Home) ComeHome(piece);
    }

    /// <summary>He slept badly anyway.</summary>
    private IEnumerator ThrowOut(BackgammonPiece victim)
    {
        HitSound.Play();
        Burst(0.8f);
        Camera.Main!.Shake(0.5f);
        yield return victim.FlyTo(_board.Camel, StepTime);
        _board.Camel.Mind();
        Camera.Main!.Shake();
        Burst(1.6f);
        _board.Camel.Arrange();

        void Burst(float size) => VFXManager.Instance!.EsplosioneFrontView(
            TipoImpatto.RadialePiccolo, victim.Transform.Position, victim.Side.Colors.Base, size, BurstOrder);
    }

    private void ComeHome(BackgammonPiece piece)
    {
        HomeSound.Play(randomPitch: 0.06f);
        Effects.Dust(piece.Transform.Position, Palette.Lagoon.Glint, 0.8f, order: 59);
        if (GetPlayerScore(Turn.Player) < scoreToWin) return;
        LastHomeSound.Play();
        Effects.Confetti(piece.Transform.Position);
        Celebrate(Turn, 0.3f);
        EndMatch(EndTime);
    }

    private IEnumerator UndoPlay()
    {
        var made = _playsMadeThisTurn.Pop();
        var spots = made.Play.Steps.Select(place => _board.SpotOf(Turn, place)).ToList();
        for (var step = spots.Count - 1; step > 0; step--)
        {
            foreach (var (victim, spot) in made.Victims.Where(victim => victim.Spot == spots[step])) Run(victim.GoTo(spot, StepTime));
            yield return made.Piece.GoTo(spots[step - 1], StepTime);
            spots[step - 1].Arrange();
            spots[step].Arrange();
            yield return Wait.Seconds(PauseAfterUndoneStep);
        }

        _dices.SetUsage(made.Play.Dice, false);
        ShowState();
        yield return Wait.Seconds(PauseAfterUndo);
    }

    private void ShowState()
    {
        _board.ShowTraces(Turn, _playsMadeThisTurn.Select(made => made.Play));
        SetPoints(Turn, _board.Ponds[Turn].Pieces.Count);
    }
}
