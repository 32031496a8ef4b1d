using System.Collections;

namespace Corvane.Lumira.Carrom;

/// <summary>The computer, which plays blue: it looks for a puck that it can pot, and misses by as much as it is weak.</summary>
public sealed partial class CarromAI : Component
{
    private const float PowerError = 1.5f;
    private const float PlacingTime = 0.4f;
    private const float PullingTime = 0.6f;

    private List<CarromPocket> _pockets = [];
    private List<CarromPuck> _pucks = [];
    private CarromStriker _blueStriker = null!;
    private CarromStrikerInput _blueStrikerInput = null!;
    private float _difficulty;

    /// <summary>Radius of what has to pass from the bar to a puck.</summary>
    public float _strikerCircleRadius { get; set; } = 1;

    /// <summary>How far beside the middle of a puck it aims to send that aside by a right angle.</summary>
    public float _strikerAngleOffsetRadius { get; set; } = 1;

    /// <summary>Where it aims.</summary>
    public Transform _strikerTarget { get; set; } = null!;

    /// <summary>The layers of the bars.</summary>
    public ulong _strikerBarContacts { get; set; }

    /// <summary>Radius of what has to pass from a puck to a pocket.</summary>
    public float _puckCircleRadius { get; set; } = 1;

    /// <summary>The layers of the pucks.</summary>
    public ulong _puckContacts { get; set; }

    /// <summary>Degrees by which a puck that it likes leaves the striker's way at most.</summary>
    public float _angleThresholdToSelectAnotherPlay { get; set; } = 10;

    public float _launchMinPower { get; set; } = 1;

    public float _launchMaxPower { get; set; } = 8;

    /// <summary>A way this long takes full power.</summary>
    public float _launchMaxDistance { get; set; } = 10.5f;

    /// <summary>Its turns are left to somebody else.</summary>
    public bool PlayWithInteractionButtons { get; set; } = true;

    public void ConfigurePucksForAI(List<CarromPuck> pucks) =>
        _pucks = pucks.FindAll(static puck => puck.Type is PuckType.BLUE_PUCK or PuckType.QUEEN_PUCK);

    public void ConfigurePocketsForAI(List<CarromPocket> pockets) => _pockets = [.. pockets];

    public void ConfigureStrikerForAI(CarromStriker striker, CarromStrikerInput input) =>
        (_blueStriker, _blueStrikerInput) = (striker, input);

    /// <param name="difficulty">How much it errs: 0 not at all, 1 the most.</param>
    public void UpdateDifficulty(float difficulty) => _difficulty = difficulty;

    public void StartTurn()
    {
        if (PlayWithInteractionButtons) return;
        UpdatePlaysAvailable();
        Run(ExecutePlaySelectedRoutine(SelectPlayToExecute()));
    }

    /// <summary>Goes to its place, shows its pull, and lets go.</summary>
    private IEnumerator ExecutePlaySelectedRoutine(CarromPlayDataForAI play)
    {
        _blueStriker.PositioningMode(true);
        _blueStrikerInput.ValidatePosition(play.BarPositionSelected);
        yield return Wait.Seconds(PlacingTime);
        _strikerTarget.Position2D = FindAim(play, _blueStriker.Position, play.AngleForBarPositionSelected);
        var aim = _strikerTarget.Position2D - _blueStriker.Position + new Vector2(DrawSign() * _difficulty, 0);
        var distance = MathF.Min(_launchMaxDistance, play.PuckDistanceToPocket + Vector2.Distance(play.BarPositionSelected.ToVector2(), play.PuckPosition));
        var share = _launchMaxDistance == 0 ? 0 : distance / _launchMaxDistance;

        var pull = -CarromPhysics.Unit(aim) * float.Lerp(_blueStriker.Aim.DeadZone, _blueStriker.Aim.Reach, share);
        yield return _blueStriker.Aim.Pull(pull, PullingTime);
        _blueStriker.Aim.Hide();
        _blueStriker.LaunchStriker(aim, float.Lerp(_launchMinPower, _launchMaxPower, share) + DrawSign() * _difficulty * PowerError);
    }

    /// <summary>So far beside the middle of the puck that it leaves the striker's way by the angle.</summary>
    private Vector2 FindAim(CarromPlayDataForAI play, Vector2 from, float angle)
    {
        var way = CarromPhysics.Unit(play.PuckPosition - from);
        var aside = Math.Clamp(angle / 90, -1, 1) * _strikerAngleOffsetRadius;
        return play.PuckPosition + aside * new Vector2(way.Y, -way.X);
    }

    private static int DrawSign() => Randomness.Range(0, 2) == 1 ? 1 : -1;
}
