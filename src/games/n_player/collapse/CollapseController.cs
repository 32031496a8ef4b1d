using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Collapse;

/// <summary>
/// Players take turns to add a kernel to one of their cups. A cup with four bursts: its popcorn starts new cups, or takes
/// over those beside it. Whoever has none left has lost.
/// </summary>
public sealed class CollapseController : LevelController
{
    /// <summary>Seconds between a cup's fourth kernel and its burst, and from that to the next turn, or to the end.</summary>
    private const float ExpandDelay = 0.5f;

    /// <summary>How many each of the winner's cups throws at the end, and how long they fly.</summary>
    private const int PopcornOfWinner = 4;

    private const float TimeOfFeast = 1;

    /// <summary>From so many bursts on, a chain is counted aloud.</summary>
    private const int LongChain = 3;

    private readonly HashSet<Player> _playersWithFirstPiece = [];
    private readonly Dictionary<CollapseBoardSpace, CollapseBoardPiece> cups = [];
    private CollapseCPU _gameCPU = null!;

    public CollapseBoard Board { get; set; } = null!;

    public Camera _gameCamera { get; set; } = null!;

    public Template CupTemplate { get; set; } = null!;

    public Template Popcorn { get; set; } = null!;

    /// <summary>A dent for each space.</summary>
    public Dictionary<CollapseBoardSpace, SceneObject> Dents { get; } = [];

    /// <summary>The glows below the cups of whoever is in turn, and where a person may begin.</summary>
    public Dictionary<CollapseBoardSpace, SceneObject> Glows { get; } = [];

    public float _expandAnimationDuration { get; set; }

    /// <summary>Shortest and longest pause before the computer's move.</summary>
    public Vector2 _delayToStartTurnCPU { get; set; }

    public AudioClip _createPieceAudio { get; set; } = null!;

    public AudioClip _upgradePieceAudio { get; set; } = null!;

    public AudioClip _expandPieceAudio { get; set; } = null!;

    public AudioClip _stealPieceAudio { get; set; } = null!;

    public Player _currentPlayerTurn => Turn.Player;

    /// <summary>Where a person may play now.</summary>
    public IEnumerable<CollapseBoardSpace> Choices => !canTap || gameWon ? []
        : _playersWithFirstPiece.Contains(_currentPlayerTurn) ? OwnSpaces
        : Board.Spaces.Where(space => space.Owner is null);

    private IEnumerable<CollapseBoardSpace> OwnSpaces => Board.Spaces.Where(space => space.Owner == _currentPlayerTurn);

    private bool IsComputersTurn => Turn.IsComputer;

    public void OnBoardSpaceTouched(CollapseBoardSpace space)
    {
        if (Choices.Contains(space)) Run(Play(space));
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        _gameCPU = new CollapseCPU(Board, difficultySetting);
        gameView.ShowPlayerStartSelection(player => StartTurn(player.Side));
    }

    private void StartTurn(Side side)
    {
        BeginTurn(side);
        canTap = !IsComputersTurn;
        Highlight(OwnSpaces.Concat(Choices));
        if (IsComputersTurn) Run(StartCPUTurnRoutine());
    }

    private IEnumerator StartCPUTurnRoutine()
    {
        yield return Wait.Seconds(Randomness.Range(_delayToStartTurnCPU));
        var hasBegun = _playersWithFirstPiece.Contains(Player.BLUE);
        yield return Play(hasBegun ? _gameCPU.SelectBoardSpaceToPlay() : _gameCPU.SortFirstBoardSpaceToPlay());
    }

    private IEnumerator Play(CollapseBoardSpace space)
    {
        canTap = false;
        Highlight([]);
        var isFirst = _playersWithFirstPiece.Add(_currentPlayerTurn);
        List<CollapseBoardSpace> ready = [];
        if (isFirst)
        {
            CollapseBoard.Place(space, _currentPlayerTurn, CollapseBoard.AboutToBurst);
            _createPieceAudio.Play();
        }
        else
        {
            if (CollapseBoard.Raise(space)) ready.Add(space);
            _upgradePieceAudio.Play(randomPitch: 0.04f);
        }

        ShowCups();
        cups[space].Squash();
        yield return React(ready);
        ChangePlayersScores();
        if (!isFirst && Board.SoleOwner is not null)
        {
            CompleteMatch();
            yield break;
        }

        StartTurn(Turn.Other);
    }

    /// <summary>Bursts follow bursts, each a note higher.</summary>
    private IEnumerator React(List<CollapseBoardSpace> ready)
    {
        if (ready.Count == 0) yield break;
        var bursts = 0;
        do
        {
            yield return Wait.Seconds(ExpandDelay);
            var hit = CollapseBoard.Burst(ready);
            var popcorn = new List<SceneObject>();
            foreach (var space in ready.Distinct())
            {
                ShowBurst(space, ++bursts);
                var place = Dents[space].Transform.Position;
                popcorn.AddRange(space.Neighbours.Select(neighbour => Throw(place, Dents[neighbour].Transform.Position, _expandAnimationDuration)));
            }

            yield return Wait.Seconds(_expandAnimationDuration);
            popcorn.ForEach(static item => item.Destroy());
            if (hit.Exists(space => space.Owner == Turn.Other.Player)) _stealPieceAudio.Play();
            ready = CollapseBoard.Land(hit, _currentPlayerTurn);
            ShowCups();
            foreach (var space in hit.Distinct()) cups[space].Squash();
        }
        while (ready.Count > 0 && Board.SoleOwner is null);

        yield return Wait.Seconds(ExpandDelay - _expandAnimationDuration);
    }

    private void ChangePlayersScores()
    {
        foreach (var side in Enum.GetValues<Side>()) SetPoints(side, Board.Count(side.Player));
    }

    /// <summary>What is left throws popcorn all over the kitchen.</summary>
    private void CompleteMatch()
    {
        foreach (var (space, cup) in cups)
        {
            cup.Rejoice();
            for (var i = 0; i < PopcornOfWinner; i++)
            {
                var way = Rotations.Direction(Randomness.Range(0f, 360)) * Randomness.Range(1.5f, 6);
                Throw(Dents[space].Transform.Position, Dents[space].Transform.Position + way.ToVector3(), TimeOfFeast);
            }
        }

        _expandPieceAudio.Play(pitch: 0.7f);
        _expandPieceAudio.Play(pitch: 1.4f);
        EndMatch(1);
    }

    private void Highlight(IEnumerable<CollapseBoardSpace> spaces)
    {
        var glowing = spaces.ToHashSet();
        foreach (var (space, glow) in Glows) glow.Active = glowing.Contains(space);
    }

    private void ShowCups()
    {
        foreach (var space in Board.Spaces.Where(space => space.Owner is not null))
        {
            if (!cups.TryGetValue(space, out var cup)) cups[space] = cup = CupTemplate.Instantiate(Dents[space].Transform.Position, Owner).Get<CollapseBoardPiece>()!;
            var threat = space.Neighbours.Find(neighbour => neighbour.Owner is { } other && other != space.Owner && neighbour.Number >= CollapseBoard.AboutToBurst);
            cup.Show(space.Owner!.Value.Side, space.Number, threat is null ? null : Dents[threat].Transform);
        }
    }

    private void ShowBurst(CollapseBoardSpace space, int number)
    {
        var place = Dents[space].Transform.Position;
        cups.Remove(space, out var cup);
        cup!.Owner.Destroy();
        _expandPieceAudio.Play(pitch: SoundAscender.GetPitch(number - 1, maxOctaves: 2));
        Effects.Dust(place, Color.White.WithAlpha(0.8f), 1.6f, order: 20);
        if (number >= LongChain) Effects.FloatingText(place, $"{number}", Palette.Sun, size: 1.2f);
        _gameCamera.Shake(0.3f);
    }

    private SceneObject Throw(Vector3 from, Vector3 to, float seconds)
    {
        var popcorn = Popcorn.Instantiate(from, Owner);
        TarselTween.RuotaZ(popcorn, 180, seconds).SetAdditivo();
        TarselTween.Muovi(popcorn, to, seconds);
        return popcorn;
    }
}
