using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Battleship;

/// <summary>
/// Both sides hide bath toys under foam, then take turns to spray at a cell of the other bath. A hit gives another shot.
/// Whoever has hit all of the other side's toys wins. This file holds the battle, the other one the hiding.
/// </summary>
public sealed partial class ControllerBattleship : LevelController
{
    private const float PauseAfterHit = 0.2f;

    private BattleshipBot bot = null!;

    /// <summary>The floor's colour while it's nobody's turn.</summary>
    private Color floor;

    public int _hitScore { get; set; } = 1;

    /// <summary>Points for the last hit on a toy, beside the usual ones.</summary>
    public int _shipScore { get; set; } = 3;

    /// <summary>Seconds from a miss to the other side's turn.</summary>
    public float _delayToPassTurn { get; set; } = 0.5f;

    public float _delayToChangeBackground { get; set; } = 0.2f;

    public float _delayToStartTurn { get; set; } = 1;

    public float _gameEndDelay { get; set; } = 0.5f;

    public float _endGameTimeToShowShips { get; set; } = 0.5f;

    public float _endGameShipOpacity { get; set; } = 0.5f;

    /// <summary>How well the person's own toys are seen through the foam against the computer.</summary>
    public float _vsBotShipOpacity { get; set; } = 0.5f;

    /// <summary>How long the computer thinks.</summary>
    public Vector2 _botPlayTime { get; set; } = new(0.75f, 1.5f);

    public Camera _camera { get; set; } = null!;

    public BattleshipAudio Audio { get; set; } = null!;

    public PerSide<Tub> Tubs { get; set; } = null!;

    public PerSide<BattleshipCanon> _canons { get; set; } = null!;

    public Player _currentPlayer => Turn.Player;

    /// <summary>The bath that is fired at.</summary>
    public Tub Target => Tubs[Turn.Other];

    private bool IsComputersTurn => Turn.IsComputer;

    private BattleshipCanon Canon => _canons[Turn];

    /// <summary>What a side can touch now.</summary>
    /// <param name="isHolding">It holds a toy.</param>
    /// <param name="from">What its glove is on.</param>
    public IEnumerable<SceneObject> GetChoices(Side side, bool isHolding = false, SceneObject? from = null)
    {
        if (Turn != side || IsComputersTurn || gameWon) return [];
        if (PlaceMode) return GetPlacingChoices(isHolding, from);
        return canTap ? Target.Board.AllCells.Where(cell => !cell.HasBeenHit).Select(Target.ObjectOf) : [];
    }

    /// <summary>A person fires.</summary>
    public void OnTouchCell(BattleshipCell cell)
    {
        if (!canTap || PlaceMode || cell.HasBeenHit) return;
        Target.Aim(cell);
        Run(Fire(cell));
    }

    protected override Goal goal => new(GoalKind.Points, Tubs[Side.Red].Toys.Sum(toy => toy.Size * _hitScore + _shipScore));

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        gameView.ShowUIScore(false);
        bot = new BattleshipBot(Tubs[Side.Red].Board);
        floor = _camera.Background;
    }

    protected override void Initialize()
    {
        base.Initialize();
        SetupPlacingBoard(Side.Red);
    }

    private void NextPlayer()
    {
        Canon.Hide();
        Run(ChangePlayer());
    }

    private IEnumerator ChangePlayer()
    {
        yield return Wait.Seconds(_delayToChangeBackground);
        BeginTurn(Turn.Other);
        foreach (var tub in Tubs) tub.Dim(tub != Target);
        Canon.Show();
        if (!IsComputersTurn) Target.Invite();
        yield return Wait.Seconds(_delayToStartTurn - _delayToChangeBackground);
        ContinueTurn();
    }

    private void ContinueTurn()
    {
        if (IsComputersTurn) Run(BotRoutine());
        else canTap = true;
    }

    private IEnumerator BotRoutine()
    {
        yield return Wait.Seconds(Randomness.Range(_botPlayTime));
        yield return Fire(bot.Choose(difficultyCalculated, followsHits: difficultySetting != Difficulty.Easy));
    }

    private IEnumerator Fire(BattleshipCell cell)
    {
        canTap = false;
        var place = Target.PlaceOf(cell.Position);
        yield return Canon.LookAt(place);
        yield return Canon.Shoot(place);
        cell.HasBeenHit = true;
        if (IsComputersTurn) bot.Remember(cell);
        if (cell.Ship is null)
        {
            _camera.Shake(0.2f);
            Audio.Miss.Play(randomPitch: 0.04f);
            Target.ShowMiss(cell);
            yield return Wait.Seconds(_delayToPassTurn);
            NextPlayer();
            yield break;
        }

        Hit(cell, cell.Ship);
        if (Target.IsDefeated)
        {
            yield return Finish();
            yield break;
        }

        yield return Wait.Seconds(PauseAfterHit);
        ContinueTurn();
    }

    private void Hit(BattleshipCell cell, BattleshipShip ship)
    {
        _camera.Shake(0.5f);
        (ship.IsDestroyed ? Audio.ShipDestroyed : Audio.Hit).Play(randomPitch: 0.04f);
        Target.ShowHit(cell, Canon.Transform);
        AddPoints(Turn, _hitScore);
        if (!ship.IsDestroyed) return;
        AddPoints(Turn, _shipScore);
        Target.Sink(ship);
    }

    /// <summary>The winner's toys come out of the foam.</summary>
    private IEnumerator Finish()
    {
        EndMatch(_gameEndDelay);
        Canon.Hide();
        foreach (var tub in Tubs) tub.Dim(false);
        var winner = Tubs[Turn];
        Effects.Confetti(winner.Transform.Position);
        yield return Wait.Seconds(_endGameTimeToShowShips);
        winner.Uncover(_endGameShipOpacity);
    }
}
