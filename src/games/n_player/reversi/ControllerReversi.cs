using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Reversi;

/// <summary>
/// Whoever places a disc turns all of the rival's between it and the next own one. Who has more when nobody can move wins.
/// </summary>
public sealed class ControllerReversi : LevelController
{
    /// <summary>Against the computer, the board is set while GO is still seen.</summary>
    private const float SettingTime = 2;
    private const float PauseAfterSetting = 0.5f;
    private const float PauseBeforeTurning = 0.3f;
    private const float PauseAfterTurning = 0.7f;

    private readonly GameState _gameState = new();
    private readonly Dictionary<Position, Disc> _discs = [];
    private ReversiPlayer red = ReversiPlayer.Black;

    public Camera _camera { get; set; } = null!;

    public Template DiscTemplate { get; set; } = null!;

    /// <summary>A mark for each square, shown where one may play.</summary>
    public Dictionary<Position, SceneObject> Hints { get; set; } = [];

    public BotType _botType { get; set; } = BotType.Negamax;

    /// <summary>By difficulty, from easy to hard.</summary>
    public BotStrength[] BotStrengths { get; set; } = [];

    public AudioClip _spawnSound { get; set; } = null!;

    public AudioClip _flipSound { get; set; } = null!;

    /// <summary>One of those that turn says what it thinks of it.</summary>
    public AudioClip[] TurnedVoices { get; set; } = [];

    /// <summary>How many discs have to turn at once to be worth a cheer.</summary>
    public int LongRow { get; set; }

    public AudioClip LongRowSound { get; set; } = null!;

    public GameState State => _gameState;

    public Player CurrentPlayer => PlayerOf(_gameState.CurrentPlayer);

    /// <summary>Where a person may play now.</summary>
    public IEnumerable<Position> Choices => CurrentPlayer.Side.CanAct ? _gameState.LegalMoves : [];

    private bool IsComputersTurn => CurrentPlayer.Side.IsComputer;

    public void OnBoardClicked(Position place)
    {
        if (Choices.Contains(place)) Run(Play(place));
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        red = ChooseWhoBegins(computerToo: true) == Side.Red ? ReversiPlayer.Black : ReversiPlayer.White;
        Run(StartGame());
    }

    protected override void Initialize()
    {
        base.Initialize();
        BeginTurn(CurrentPlayer.Side);
        canTap = false;
    }

    private IEnumerator StartGame()
    {
        if (Side.Blue.IsComputer) yield return Wait.Seconds(SettingTime);
        foreach (var place in _gameState.Board.OccupiedPositions()) SpawnDisc(place, _gameState.Board[place]);
        SetScore();
        yield return Wait.Seconds(PauseAfterSetting);
        yield return Wait.Until(() => inited);
        OpenTurn();
    }

    private Player PlayerOf(ReversiPlayer side) => side == red ? Player.RED : Player.BLUE;

    private void StartTurn()
    {
        BeginTurn(CurrentPlayer.Side);
        OpenTurn();
    }

    private void OpenTurn()
    {
        canTap = !IsComputersTurn;
        ShowLegalMoves();
        if (IsComputersTurn) Run(BotMove());
    }

    private void ShowLegalMoves()
    {
        foreach (var (place, hint) in Hints)
        {
            hint.Active = Choices.Contains(place);
            if (hint.Active) TarselTween.Scala(hint, 1, 0.25f).SetFrom(0).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        }
    }

    private IEnumerator BotMove()
    {
        var (board, side) = (_gameState.Board, _gameState.CurrentPlayer);
        var strength = difficultySetting.Pick(BotStrengths[0], BotStrengths[1], BotStrengths[2]);
        var thought = new Thought<Position>(_ => AIManager.ChooseMove(_botType, strength, board, side));
        yield return thought;
        yield return Play(thought.Result);
    }

    private IEnumerator Play(Position place)
    {
        canTap = false;
        ShowLegalMoves();
        var mover = _gameState.CurrentPlayer;
        var turned = _gameState.MakeMove(place);
        SpawnDisc(place, mover);
        yield return Wait.Seconds(PauseBeforeTurning);
        _flipSound.Play();
        TurnedVoices.Play(volume: 0.5f);
        foreach (var disc in turned)
        {
            _discs[disc].Flip(PlayerOf(mover).Side);
            yield return null;
        }

        if (turned.Count >= LongRow) Cheer(place, turned.Count);
        yield return Wait.Seconds(PauseAfterTurning);
        SetScore();
        if (_gameState.GameOver) ShowGameOver();
        else StartTurn();
    }

    private void Cheer(Position place, int turned)
    {
        LongRowSound.Play(volume: 0.6f);
        _camera.Shake();
        _discs[place].Face.Eyes.Show(Mood.Hooray, 1.2f);
        Effects.FloatingText(0.85f * _discs[place].Transform.Position, $"+{turned}", Palette.Shell);
    }

    private void ShowGameOver()
    {
        if (_gameState.Winner is not ReversiPlayer.None and var winner) Celebrate(PlayerOf(winner).Side, 0.2f);
        EndMatch(1);
    }

    private void SpawnDisc(Position place, ReversiPlayer side)
    {
        var disc = DiscTemplate.Instantiate(Hints[place].Transform.Position, Owner).Get<Disc>()!;
        _discs[place] = disc;
        disc.Spawn(PlayerOf(side).Side);
        _spawnSound.Play(channel: 3);
        foreach (var witness in _discs.Values) witness.Watch(disc.Transform);
    }

    private void SetScore()
    {
        foreach (var side in new[] { ReversiPlayer.White, ReversiPlayer.Black })
        {
            SetPoints(PlayerOf(side).Side, _gameState.Board.Count(side));
        }
    }
}
