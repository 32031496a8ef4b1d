/*
 * Runs the match as a repeating shot. StartNewPlay brings a striker to its bar and opens it to a
 * player or the computer, and the striker's launch locks the input. Once the striker reports that
 * it has stopped, the physics step polls the pucks until they rest. CompletedPlay then judges the
 * queen and the turn, and either leaves the match ended or schedules the next StartNewPlay. Whose
 * turn it is lives in _currentStriker alone: the player, the input and the start position are
 * derived from it, so they change the moment it does.
 */
using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Carrom;

/// <summary>
/// Carrom with bees. In turns the players shoot a striker from their bar and pot the pucks of their colour; who pots goes
/// on. The queen must be potted before a player's last puck, and covered by one of his own in the same shot or the next.
/// </summary>
public sealed partial class CarromController : LevelController
{
    private const float StrikerBar = 9.5f;
    private const float ColorTime = 0.5f;
    private const float TimeToSettle = 0.1f;
    private const float TimeBetweenShots = 0.3f;
    private const float WordSize = 2;

    private readonly Dictionary<PuckType, int> _numberOfPucksOnBoard = [];
    private readonly List<CarromPuck> _redPucksPocketed = [];
    private readonly List<CarromPuck> _bluePucksPocketed = [];
    private List<CarromPuck> _pucksPocketedThisTurn = [];
    private CarromStriker _currentStriker = null!;
    /// <summary>
    /// True from shortly after the striker's stop until CompletedPlay clears it. While it is false,
    /// resting pucks do not end a shot.
    /// </summary>
    private bool _checkForPuckMovement;

    public CarromStriker _redStriker { get; set; } = null!;

    public CarromStriker _blueStriker { get; set; } = null!;

    public CarromStrikerInput _redStrikerInput { get; set; } = null!;

    public CarromStrikerInput _blueStrikerInput { get; set; } = null!;

    public CarromQueenIndicator _redQueenIndicator { get; set; } = null!;

    public CarromQueenIndicator _blueQueenIndicator { get; set; } = null!;

    public float _victoryScreenDelay { get; set; } = 0.5f;

    /// <summary>Pucks come back within this distance of the board's middle.</summary>
    public float _puckResetCenterRadius { get; set; } = 2;

    public Camera _camera { get; set; } = null!;

    public CarromPhysics _carromPhysics { get; set; } = null!;

    public CarromAI _carromAI { get; set; } = null!;

    public CarromWarning _carromWarning { get; set; } = null!;

    public CarromPucksLayout _carromLayoutDefault { get; set; } = null!;

    public CarromPucksLayout _carromLayoutForEasy { get; set; } = null!;

    public List<CarromPuck> _carromPucks { get; set; } = [];

    public List<CarromPocket> _carromPockets { get; set; } = [];

    /// <summary>The area around the striker in which a pull begins.</summary>
    public SceneObject _strikerInputTrigger { get; set; } = null!;

    public CarromStriker CurrentStriker => _currentStriker;

    public bool isRedTurn => _currentStriker == _redStriker;

    public bool isBlueTurn => _currentStriker == _blueStriker;

    /// <summary>
    /// First throws when the list holds no queen. The layouts turn off red and blue pucks only, so
    /// PlacePucks keeps a queen that is active.
    /// </summary>
    public CarromPuck queenPuck => _carromPucks.First(static puck => puck.Type == PuckType.QUEEN_PUCK);

    /// <summary>
    /// Filters the list anew on each enumeration, so _carromPucks must not be changed while a loop
    /// runs over the result.
    /// </summary>
    public IEnumerable<CarromPuck> redPucks => _carromPucks.Where(static puck => puck.Type == PuckType.RED_PUCK);

    public IEnumerable<CarromPuck> bluePucks => _carromPucks.Where(static puck => puck.Type == PuckType.BLUE_PUCK);

    private Player CurrentPlayer => isRedTurn ? Player.RED : Player.BLUE;

    private bool IsComputersTurn => Side.Blue.IsComputer && isBlueTurn;

    private CarromStrikerInput CurrentInput => isRedTurn ? _redStrikerInput : _blueStrikerInput;

    /// <summary>
    /// Follows _currentStriker: (0, -9.5, 0) on red's turn, (0, 9.5, 0) on blue's. Read it after
    /// the striker has been switched.
    /// </summary>
    private Vector3 strikerInitialPosition => new(0, isRedTurn ? -StrikerBar : StrikerBar, 0);

    protected override Goal goal => new(GoalKind.Points, redPucks.Count());

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // Comes first because it drops pucks without a place from _carromPucks. The physics and
        // the computer player are then set up with the pucks that really take part.
        PlacePucks();

        _carromPhysics.ConfigureStriker(_redStriker);
        _carromPhysics.ConfigureStriker(_blueStriker);
        _carromPhysics.ConfigureBoard();
        foreach (var puck in _carromPucks) _carromPhysics.ConfigurePuck(puck);

        _carromAI.ConfigureStrikerForAI(_blueStriker, _blueStrikerInput);
        _carromAI.ConfigurePucksForAI(_carromPucks);
        _carromAI.ConfigurePocketsForAI(_carromPockets);

        foreach (var striker in new[] { _redStriker, _blueStriker })
        {
            striker.OnStartedMoving += OnStrikerLaunched;
            striker.OnStoppedMoving += OnStrikerStoppedMoving;
        }

        foreach (var pocket in _carromPockets)
        {
            pocket.OnPuckPocketed += OnPuckPocketed;
            pocket.OnStrikerPocketed += OnStrikerPocketed;
        }

        // Both inputs share one delegate that reads the two flags when it is called, so later
        // changes to them count without another assignment.
        _redStrikerInput.IsFree = _blueStrikerInput.IsFree = () => canTap && !_dragStarted;
        // The draw is made only between two human players. Against the computer the condition
        // fails before the draw and red begins.
        _currentStriker = !Side.Blue.IsComputer && Randomness.Range(0, 2) == 1 ? _blueStriker : _redStriker;
    }

    protected override void Initialize()
    {
        base.Initialize();
        // Both strikers become kinematic triggers first, so the waiting one pushes no pucks. Then
        // the current one alone is made solid and grown to full size. _currentStriker must be set
        // by then, which OnFirstFrame does.
        _redStriker.PositioningMode(true);
        _blueStriker.PositioningMode(true);
        _redStrikerInput.SetInputActive(isRedTurn);
        _blueStrikerInput.SetInputActive(isBlueTurn && !Side.Blue.IsComputer);
        _currentStriker.PositioningMode(false);
        _currentStriker.Activate();
        ShowPlayer();
        if (IsComputersTurn) _carromAI.StartTurn();
    }

    protected override void OnFrame()
    {
        _strikerInputTrigger.Transform.Position = _currentStriker.Transform.Position;
        _strikerInputTrigger.Active = !IsComputersTurn;
    }

    protected override void OnPhysicsStep()
    {
        // IsMoving is false for pocketed pucks, so one that lies in a pocket or is flying back
        // does not hold up the end of the shot.
        if (_checkForPuckMovement && !_carromPucks.Exists(static puck => puck.IsMoving)) CompletedPlay();
    }

    private void PlacePucks()
    {
        // The easy layout needs both a computer opponent and the easy setting; two human players
        // get the default one at any difficulty.
        var layout = Side.Blue.IsComputer && difficultySetting == Difficulty.Easy ? _carromLayoutForEasy : _carromLayoutDefault;
        layout.ConfigurePucksForLayout(_carromPucks);
        // Pucks that found no place were switched off by the layout. They must go before the
        // counting below, or the numbers on the board would come out too high.
        _carromPucks.RemoveAll(static puck => !puck.Owner.Active);
        _numberOfPucksOnBoard[PuckType.RED_PUCK] = redPucks.Count();
        _numberOfPucksOnBoard[PuckType.BLUE_PUCK] = bluePucks.Count();
    }

    private void StartNewPlay(bool changeStriker)
    {
        // What was pocketed belongs to one shot. Left standing, these flags and the list would
        // carry over into the next shot.
        _redPocketedStriker = _redPocketedPuck = _bluePocketedStriker = _bluePocketedPuck = false;
        _pucksPocketedThisTurn = [];
        // The turn passes here, before anything below reads it. After a failed red shot the
        // current striker becomes blue's, so the start position is (0, 9.5, 0) and CurrentInput is
        // blue's.
        if (changeStriker) _currentStriker = isRedTurn ? _blueStriker : _redStriker;
        _currentStriker.Activate();
        // Makes the striker a trigger before it is set down, so it can lie over pucks on the bar
        // without knocking them away.
        _currentStriker.PositioningMode(true);
        _currentStriker.Transform.Position = strikerInitialPosition;
        ShowPlayer();
        CurrentInput.ValidatePosition(strikerInitialPosition);
        canTap = !IsComputersTurn;
        if (IsComputersTurn) _carromAI.StartTurn();
        else CurrentInput.SetInputActive(true);
    }

    private void OnStrikerLaunched()
    {
        // Called from within LaunchStriker, so tapping and the shooter's input are shut off before
        // the launch method returns.
        canTap = false;
        CurrentInput.SetInputActive(false);
    }

    /// <summary>
    /// Waits 0.1 s before the pucks are polled, so a shot ends no sooner than that even if they are
    /// all still. A pocketed striker comes through here too, because its speed drops to 0.
    /// </summary>
    private void OnStrikerStoppedMoving() =>
        TarselTween.DelayedCall(Owner, () => _checkForPuckMovement = true, TimeToSettle);

    /// <summary>All is still: the shot counts.</summary>
    private void CompletedPlay()
    {
        // Cleared first, so the next physics step does not complete the same shot a second time.
        _dragStarted = _checkForPuckMovement = false;

        // Nothing creeps into a pocket between two shots.
        foreach (var puck in _carromPucks) puck.Stop();
        // From here to StartNewPlay _currentStriker still names the shooter, so the warning and
        // both checks concern the player who just shot.
        _currentStriker.Deactivate();
        _carromAI.UpdateDifficulty(difficultyCalculatedInverse);
        _carromWarning.Transform.Position = Beside(CurrentPlayer);
        ValidateQueenCoverForPlayer(CurrentPlayer);
        var turnIsValid = ValidateTurnForPlayer(CurrentPlayer);
        // Without a further StartNewPlay a finished match stays where it is.
        if (CompletedMatch()) return;
        // A valid turn passes false and keeps the striker, so the same player shoots again; an
        // invalid one hands over after 0.3 s.
        TarselTween.DelayedCall(Owner, () => StartNewPlay(!turnIsValid), TimeBetweenShots);
    }

    /// <summary>On the free floor of that side.</summary>
    private static Vector3 Beside(Player player) => new(0, player == Player.RED ? -Board.Margin : Board.Margin, 0);

    /// <summary>The floor takes the player's colour, and all eyes are on the striker.</summary>
    private void ShowPlayer()
    {
        BeginTurn(CurrentPlayer.Side, ColorTime);
        // Has to run after _currentStriker is set, or the bees would keep looking at the previous
        // striker.
        foreach (var puck in _carromPucks) puck.Figure.Eyes.Target = _currentStriker.Transform;
    }
}
