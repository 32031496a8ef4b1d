using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.CrazyTaxi;

/// <summary>
/// Two taxis race along the same road through the same traffic, each in a view of its own. The first at the finish wins.
/// </summary>
public sealed class CrazyTaxiController : LevelController
{
    private const float WordHeight = 2.4f;
    private const float WordSize = 1.5f;

    /// <summary>Says the passenger, whose ice cream is not half eaten.</summary>
    private static readonly StringaTradotta Already = new("Already?");

    private PerSide<SwipeReader> hands = null!;
    private float startTime;

    public CrazyTaxiSettings settings { get; set; } = null!;

    public CrazyTaxiEntity redCar { get; set; } = null!;

    public CrazyTaxiEntity blueCar { get; set; } = null!;

    public SplitScreen Views { get; set; } = null!;

    public AudioClip onStartSound { get; set; } = null!;

    public AudioClip onEndSound { get; set; } = null!;

    public AudioClip onCarCrashSound { get; set; } = null!;

    public AudioClip onJumpSound { get; set; } = null!;

    public AudioClip onLaneChangeSound { get; set; } = null!;

    public AudioClip endParticleSound { get; set; } = null!;

    /// <summary>None before the match has begun.</summary>
    public CrazyTaxiObstacleSimulator Traffic { get; private set; } = null!;

    public CrazyTaxiPropsSimulator Course { get; private set; } = null!;

    /// <summary>Seconds of the race.</summary>
    public float currentTime => inited ? Clock.Now - startTime : 0;

    public int GetHorizontalSwipeSequence(Side side) => hands[side].InputsInSequence;

    /// <summary>A taxi passes a sign.</summary>
    public void UpdateScore(Side side, int milestoneValue) =>
        UpdatePlayerScore(side.Player, settings.maxScore - milestoneValue, callVictoryCallbackAutomatically: false);

    public void HandleWin(CrazyTaxiEntity winner)
    {
        if (!canTap) return;
        foreach (var car in new[] { redCar, blueCar })
        {
            car.StartBreakRoutine(breakCompletly: car != winner);
            car.Look.End(hasWon: car == winner);
        }

        Effects.Announce(Views.InFront(winner.Side, new Vector3(0, WordHeight, 0)), Already, winner.Side.Colors, WordSize);
        SetPoints(winner.Side, settings.maxScore);
        EndMatch(winner.Side, settings.endGameDelay);
        onEndSound.Play();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        Traffic = new CrazyTaxiObstacleSimulator(settings, difficultySetting);
        Course = new CrazyTaxiPropsSimulator(settings);
        hands = new(new SwipeReader(redCar), new SwipeReader(blueCar));
    }

    protected override void Initialize()
    {
        base.Initialize();
        onStartSound.Play();
        startTime = Clock.Now;
    }

    protected override void OnFrame()
    {
        if (!canTap) return;
        foreach (var touch in InputUtil.touches) hands[touch.Side].Read(touch);
    }
}
