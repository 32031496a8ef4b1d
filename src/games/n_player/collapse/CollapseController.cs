using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Collapse;

/// <summary>
/// Players take turns to add a kernel to one of their cups. A cup with four bursts: its popcorn starts new cups, or takes
/// over those beside it. Whoever has none left has lost.
/// </summary>
public sealed class CollapseController : LevelController
{
    private readonly HashSet<Player> _playersWithFirstPiece = [];
    private readonly Dictionary<CollapseSpace, Cup> cups = [];
    private CollapseCPU _gameCPU = null!;
    private int pops;

    public CollapseBoard Board { get; set; } = null!;

    public Camera _gameCamera { get; set; } = null!;

    public Template CupTemplate { get; set; } = null!;

    public Template Popcorn { get; set; } = null!;

    /// <summary>A dent for each space; it glows where one may play.</summary>
    public Dictionary<CollapseSpace, SceneObject> Dents { get; set; } = [];

    public Func<CollapseSpace, SceneObject> GlowOf { get; set; } = null!;

    /// <summary>Seconds between a cup's fourth kernel and its burst.</summary>
    public float BurstDelay { get; set; }

    public float _expandAnimationDuration { get; set; }

    /// <summary>Shortest and longest pause before the computer's move.</summary>
    public Vector2 _delayToStartTurnCPU { get; set; }

    public AudioClip _createPieceAudio { get; set; } = null!;

    public AudioClip _upgradePieceAudio { get; set; } = null!;

    public AudioClip _expandPieceAudio { get; set; } = null!;

    /// <summary>By which each burst of a chain sounds higher.</summary>
    public float PopPitchStep { get; set; }

    public Player _currentPlayerTurn { get; private set; }

    /// <summary>Where a person may play now.</summary>
    public IEnumerable<CollapseSpace> Choices => !canTap || gameWon ? []
        : _playersWithFirstPiece.Contains(_currentPlayerTurn) ? Board.Spaces.Where(space => space.Owner == _currentPlayerTurn)
        : Board.Spaces.Where(space => space.Owner is null);

    private bool IsComputersTurn => isVsComputer && _currentPlayerTurn == Player.BLUE;

    public void OnBoardSpaceTouched(CollapseSpace space)
    {
        if (Choices.Contains(space)) Run(Play(space));
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        gameView.PlaceUIExitAtTop();
        gameView.PlaceUIScoreAtBottom();
        _gameCPU = new CollapseCPU(Board, difficultySetting);
        gameView.ShowPlayerStartSelection(OnPlayerStartSelected);
    }

    private void OnPlayerStartSelected(Player player)
    {
        _currentPlayerTurn = player;
        BeginTurn();
    }

    private void BeginTurn()
    {
        _gameCamera.ShowTurn(_currentPlayerTurn, 0.3f);
        gameView.ChangeTurn(_currentPlayerTurn);
        canTap = !IsComputersTurn;
        ShowChoices();
        if (IsComputersTurn) Run(StartCPUTurnRoutine());
    }

    private IEnumerator StartCPUTurnRoutine()
    {
        yield return Wait.Seconds(TarselFramework.Random(_delayToStartTurnCPU));
        var hasBegun = _playersWithFirstPiece.Contains(Player.BLUE);
        yield return Play(hasBegun ? _gameCPU.SelectBoardSpaceToPlay() : _gameCPU.SortFirstBoardSpaceToPlay());
    }

    private IEnumerator Play(CollapseSpace space)
    {
        canTap = false;
        gameView.HideTurn();
        ShowChoices();
        var isFirst = _playersWithFirstPiece.Add(_currentPlayerTurn);
        List<CollapseSpace> ready = [];
        if (isFirst)
        {
            CollapseBoard.Place(space, _currentPlayerTurn, CollapseBoard.FirstNumber);
            _createPieceAudio.Play();
        }
        else
        {
            if (CollapseBoard.Raise(space)) ready = [space];
            _upgradePieceAudio.Play(randomPitch: 0.04f);
        }

        ShowCups();
        cups[space].Squash();
        for (pops = 0; ready.Count > 0;)
        {
            yield return Wait.Seconds(BurstDelay);
            var flights = CollapseBoard.Burst(ready);
            ShowBursts(ready, flights);
            yield return Wait.Seconds(_expandAnimationDuration);
            ready = CollapseBoard.Land(flights, _currentPlayerTurn);
            ShowCups();
            foreach (var landed in flights.Select(flight => flight.To).Distinct()) cups[landed].Squash();
            ChangePlayersScores();
            if (!isFirst && Board.SoleOwner is not null) break;
        }

        ChangePlayersScores();
        if (!isFirst && Board.SoleOwner is not null)
        {
            CompleteMatch();
            yield break;
        }

        _currentPlayerTurn = PlayerMethods.Invert(_currentPlayerTurn);
        BeginTurn();
    }

    private void ChangePlayersScores()
    {
        foreach (var player in gameView.GetPlayersPlaying()) UpdatePlayerScore(player, Board.Count(player), callVictoryCallbackAutomatically: false);
    }

    private void CompleteMatch()
    {
        foreach (var cup in cups.Values) cup.Rejoice();
        GameFinished(1);
    }

    /// <summary>A first cup beside one of the rival's would be gone with the next move, so nothing invites there.</summary>
    private void ShowChoices()
    {
        var choices = Choices.ToHashSet();
        foreach (var space in Board.Spaces)
        {
            GlowOf(space).Active = choices.Contains(space) && (space.Owner is not null || !space.Neighbours.Exists(neighbour => neighbour.Owner is not null));
        }
    }

    private void ShowCups()
    {
        foreach (var space in Board.Spaces)
        {
            if (space.Owner is not { } owner)
            {
                if (cups.Remove(space, out var gone)) gone.Owner.Destroy();
                continue;
            }

            if (!cups.TryGetValue(space, out var cup)) cups[space] = cup = CupTemplate.Instantiate(Dents[space].Transform.Position, Owner).Get<Cup>()!;
            var isThreatened = space.Neighbours.Exists(neighbour => neighbour.Owner is { } other && other != owner && neighbour.Number == 3);
            cup.Show(owner - Player.RED, space.Number, isThreatened);
        }
    }

    private void ShowBursts(List<CollapseSpace> bursting, List<Flight> flights)
    {
        ShowCups();
        foreach (var space in bursting.Distinct())
        {
            var place = Dents[space].Transform.Position;
            _expandPieceAudio.Play(pitch: 1 + PopPitchStep * pops++);
            Effects.Dust(place, Color.White.WithAlpha(0.8f), 1.6f, order: 20);
        }

        _gameCamera.Shake(0.3f * bursting.Count);
        foreach (var (from, to) in flights)
        {
            var popcorn = Popcorn.Instantiate(Dents[from].Transform.Position, Owner);
            TarselTween.RuotaZ(popcorn, 180, _expandAnimationDuration).SetAdditivo();
            TarselTween.Muovi(popcorn, Dents[to].Transform.Position, _expandAnimationDuration).SetOnComplete(popcorn.Destroy);
        }
    }
}
