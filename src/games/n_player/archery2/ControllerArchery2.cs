using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Archery2;

/// <summary>
/// Both shoot in turns at a target that moves away from round to round. The wind carries each arrow off, and both meet the
/// same winds.
/// </summary>
public sealed partial class ControllerArchery2 : LevelController
{
    /// <summary>Nobody can press sooner after they have seen it.</summary>
    private const float BowTravelTime = 0.2f;
    private const float BowDepth = 4;

    private static readonly Vector3 BelowTarget = new(0, -0.9f, 0);

    private static readonly StringaTradotta LastRound = new("Last round!");

    private readonly List<Archery2Arrow> _arrowsOnTarget = [];
    private Vector2[] _windDirections = [];
    private Player _firstPlayer;
    private Archery2Arrow? _currentArrow;
    private int _currentShotInRound;
    private int _currentRound;

    public Camera _camera { get; set; } = null!;

    public Archery2Aim Aim { get; set; } = null!;

    public Archery2Target Target { get; set; } = null!;

    public WashingLine Line { get; set; } = null!;

    public Archery2Bow _bow { get; set; } = null!;

    public Bystanders Bystanders { get; set; } = null!;

    public Archery2Bot _bot { get; set; } = null!;

    public Archery2WindDisplay _windDisplay { get; set; } = null!;

    /// <summary>Rounds that are left.</summary>
    public Stakes Rounds { get; set; } = null!;

    public PerSide<Template> _arrowPrefab { get; set; } = null!;

    public Archery2Sounds Sounds { get; set; } = null!;

    public int _numberOfRounds { get; set; } = 3;

    public int _shotsPerRound { get; set; } = 3;

    /// <summary>Between two people.</summary>
    public Archery2DifficultySettings TwoPlayers { get; set; } = null!;

    /// <summary>Against the computer: easy, medium, hard.</summary>
    public Archery2DifficultySettings[] _difficultySettings { get; set; } = [];

    public float _targetMoveTime { get; set; } = 2;

    public Player CurrentPlayer => Turn.Player;

    /// <summary>How far the wind carries the current arrow: over as many rings, however far away they are.</summary>
    public Vector2 WindDirection => Target.Transform.Scale.X * Wind;

    public Archery2DifficultySettings CurrentDifficultySettings => Side.Blue.IsComputer ? _difficultySettings[(int)difficultySetting] : TwoPlayers;

    /// <summary>How far it would carry an arrow to the nearest target.</summary>
    private Vector2 Wind => _windDirections[_currentShotInRound];

    private Vector3 HiddenBow => _bowPosition - new Vector3(0, BowDepth, 0);

    private bool IsComputersTurn => CurrentPlayer.Side.IsComputer;

    private bool IsLastShot => Rounds.Left == 1 && CurrentPlayer != _firstPlayer && _currentShotInRound == _shotsPerRound - 1;

    /// <summary>A point of the world.</summary>
    /// <param name="place">From the middle of the rings, in their own measure.</param>
    public Vector2 GetTargetPoint(Vector2 place) => Target.Transform.ToWorld(place.ToVector3()).ToVector2();

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        _bot.Init(this);
        _bowPosition = _bow.Transform.Position;
        Target.Distance = CurrentDifficultySettings.TargetDistancePerRound[0];
        PlayAmbientSound();
    }

    protected override void Initialize()
    {
        base.Initialize();
        canTap = false;
        _firstPlayer = ChooseWhoBegins(computerToo: true).Player;
        DrawWinds();
        SetupPlayer(_firstPlayer);
    }

    private void PlayAmbientSound() => Owner.AddLoop(Sounds.AmbientSounds, Sounds.AmbientSoundVolume, waits: true).Play();

    private void DrawWinds() => _windDirections = [.. Enumerable.Range(0, _shotsPerRound).Select(_ => RandomizeWindDirection())];

    private Vector2 RandomizeWindDirection() =>
        Rotations.Direction(Randomness.Range(0f, 360f)) * Randomness.Range(CurrentDifficultySettings.WindSpeedMinMax);

    private void SetupPlayer(Player player)
    {
        MoveCamera(Vector2.Zero, DefaultView, 0.6f);
        _bow.Transform.Position = HiddenBow;
        MoveTarget(() => BringBow(player));
    }

    private void MoveTarget(Action callback)
    {
        var distances = CurrentDifficultySettings.TargetDistancePerRound;
        if (_currentRound >= distances.Length || Target.Distance == distances[_currentRound])
        {
            callback();
            return;
        }

        TarselTween.Valore(Target.Owner, Target.Distance, distances[_currentRound], _targetMoveTime)
            .SetCurvaAnimazione(TipoCurvaAnimazione.Smooth)
            .SetOnUpdate((float distance) => Target.Distance = distance)
            .SetOnComplete(callback);
    }

    private void BringBow(Player player)
    {
        var isNewPlayer = _currentShotInRound == 0;
        if (_currentRound == _numberOfRounds - 1 && player == _firstPlayer)
        {
            Effects.Announce(BelowTarget, LastRound, Palette.Tangerine, 0.6f);
        }

        if (isNewPlayer)
        {
            BeginTurn(player.Side);
            Bystanders.MakeWayFor(player);
            Sounds.PlayerTurnStarts.Play();
        }

        Line.HangUp();
        _bow.SetPlayer(player);
        _bow.Transform.Angle = 0;
        _currentArrow = _arrowPrefab[player.Side].Instantiate(_bow._arrowPlaceholder.Owner).Get<Archery2Arrow>()!;
        Line.Watch(_currentArrow.Transform);
        Bystanders.Watch(_currentArrow.Transform);
        _windDisplay.SetWind(Wind, Wind.Length() / TwoPlayers.WindSpeedMinMax.Y);
        TarselTween.Muovi(_bow.Owner, _bowPosition, BowTravelTime)
            .SetCurvaAnimazione(TipoCurvaAnimazione.BackOut)
            .SetOnComplete(BeginShot);
    }

    private void BeginShot()
    {
        _windDisplay.Blow();
        canTap = !IsComputersTurn;
        if (IsComputersTurn) _bot.Play();
        else if (_currentRound == 0) Hint.Show();
    }

    private void EndShot()
    {
        _currentShotInRound++;
        if (_currentShotInRound < _shotsPerRound) SetupPlayer(CurrentPlayer);
        else EndRound();
    }

    private void EndRound()
    {
        _currentShotInRound = 0;
        var next = gameView.GetNextPlayerInTurnCycle(CurrentPlayer);
        if (next == _firstPlayer)
        {
            _currentRound++;
            Rounds.Left = _numberOfRounds - _currentRound;
            if (Rounds.Left == 0) return;
            DrawWinds();
        }

        NextPlayer(next);
    }

    private void NextPlayer(Player next)
    {
        foreach (var arrow in _arrowsOnTarget) arrow.Hide();
        _arrowsOnTarget.Clear();
        SetupPlayer(next);
    }
}
