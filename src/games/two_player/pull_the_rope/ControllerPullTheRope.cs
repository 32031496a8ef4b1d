using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.PullTheRope;

/// <summary>
/// A tug of war across a pool of mud: red pulls downwards, blue upwards, one step with each tap. Whoever is dragged into
/// the mud loses the round.
/// </summary>
public sealed class ControllerPullTheRope : LevelController
{
    private const float StrengthVariation = 0.025f;

    /// <summary>How high the fans hop: they have little room.</summary>
    private const float FansHop = 0.4f;

    private readonly PerSide<int> tapCounter = new(0, 0);
    private readonly PerSide<Vector2?> lastTouchPos = new(null, null);
    private Vector3 movingPartStartingPos;
    private Vector3 ropeTargetPos;
    private float fatigueTimer;
    private float lastTimeBotTapped;
    private float delayUntilNextTap;

    /// <summary>How far a tap pulls the rope.</summary>
    public float yMovePerTap { get; set; }

    /// <summary>The first taps of a round pull by a share that this curve gives.</summary>
    public Curve yMovementIncreaseRatio { get; set; } = null!;

    public int increaseYForHowManyTaps { get; set; }

    /// <summary>The share of the remaining way that the rope covers in a sixtieth of a second.</summary>
    public float lerpDelay { get; set; }

    public float delayAfterRoundWin { get; set; }

    /// <summary>Seconds of play after which the computer must rest, and how long it does.</summary>
    public float playDurationBeforeFatigue { get; set; } = 60;

    public float fatigueDuration { get; set; } = 1;

    /// <summary>A tap counts only this near to the one before: nobody wins by drumming all over the screen.</summary>
    public float touchDistanceAllowed { get; set; }

    public PerSide<Puller> Players { get; set; } = null!;

    /// <summary>Who watches, each for a side.</summary>
    public Figure[] Fans { get; set; } = [];

    /// <summary>The rope with both pullers.</summary>
    public SceneObject MovingParts { get; set; } = null!;

    public Canary RopeFlag { get; set; } = null!;

    /// <summary>Dust that hides how the pullers return to their places.</summary>
    public Transizione Flash { get; set; } = null!;

    /// <summary>How far the knot may go to one side before the puller on the other stands in the mud.</summary>
    public float Threshold { get; set; }

    public AudioClip winningSoundEffect { get; set; } = null!;

    /// <summary>The rope, when both begin to pull.</summary>
    public AudioClip SnapSound { get; set; } = null!;

    public bool isGameRunning { get; private set; }

    public void TouchInput(Player player, Vector2 place)
    {
        if (player.Side.IsComputer) return;
        ref var last = ref lastTouchPos[player.Side];
        var isNear = last is null || Vector2.Distance(last.Value, place) <= touchDistanceAllowed;
        last = place;
        if (isNear) PullRope(player);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        movingPartStartingPos = MovingParts.Transform.Position;
    }

    protected override void Initialize()
    {
        base.Initialize();
        isGameRunning = true;
        lastTimeBotTapped = Clock.Now;
        ropeTargetPos = MovingParts.Transform.Position;
        tapCounter[Side.Red] = tapCounter[Side.Blue] = 0;
        SnapSound.Play();
        foreach (var puller in Players) puller.Stamp();
    }

    protected override void OnFrame()
    {
        if (!isGameRunning) return;
        fatigueTimer += Clock.Delta;
        MoveRope();
        if (Side.Blue.IsComputer) PlayComputer();
        foreach (var puller in Players) puller.MoveLegs();
        CheckRound();
    }

    private void PullRope(Player player)
    {
        if (!isGameRunning) return;
        var counter = tapCounter[player.Side]++;
        var isWarmingUp = !playingOnlineMode && counter <= increaseYForHowManyTaps;
        var strength = isWarmingUp ? yMovementIncreaseRatio.Evaluate((float)counter / increaseYForHowManyTaps) : 1;
        Players[player.Side].Pull();
        ropeTargetPos.Y += yMovePerTap * strength * -player.Side.Forward;
    }

    private void MoveRope()
    {
        var share = 1 - MathF.Pow(1 - Math.Clamp(lerpDelay, 0, 1), 60 * Clock.Delta);
        MovingParts.Transform.Position = Vector3.Lerp(MovingParts.Transform.Position, ropeTargetPos, share);
    }

    private void PlayComputer()
    {
        if (fatigueTimer >= playDurationBeforeFatigue)
        {
            if (fatigueTimer >= playDurationBeforeFatigue + fatigueDuration) fatigueTimer = 0;
            return;
        }

        if (Clock.Now <= lastTimeBotTapped + delayUntilNextTap) return;
        PullRope(Player.BLUE);
        var strength = difficultyCalculated + Randomness.Range(-StrengthVariation, StrengthVariation);
        delayUntilNextTap = 1 - Math.Clamp(strength, 0, 1);
        lastTimeBotTapped = Clock.Now;
    }

    private void CheckRound()
    {
        var knot = RopeFlag.Transform.Position.Y;
        var way = Math.Clamp(knot / Threshold, -1, 1);
        RopeFlag.Sing(way);
        Players[Side.Red].Feel(-way);
        Players[Side.Blue].Feel(way);
        if (MathF.Abs(knot) > Threshold) FinishRound(knot > 0 ? Player.BLUE : Player.RED);
    }

    private void FinishRound(Player winner)
    {
        isGameRunning = false;
        winningSoundEffect.Play(channel: 1, playOnEmptyChannel: true);
        Players[winner.Side].Win();
        Players[winner.Side.Other].Flop();
        RopeFlag.FlyOff();
        foreach (var fan in Fans) Cheer(fan, winner.Side);
        if (AddPoints(winner.Side)) EndMatch(delayAfterRoundWin);
        else TarselTween.DelayedCall(Owner, ResetGame, delayAfterRoundWin);
    }

    private static void Cheer(Figure fan, Side winner)
    {
        if (fan.Side == winner) fan.Rejoice(FansHop);
        else fan.Grieve();
    }

    private void ResetGame()
    {
        Flash.Appari(() =>
        {
            MovingParts.Transform.Position = movingPartStartingPos;
            RopeFlag.ReturnToKnot();
            foreach (var puller in Players) puller.ResetPlace();
            foreach (var fan in Fans) fan.Eyes.Mood = Mood.Awake;
            Flash.Scompari();
            NextRound();
        });
    }
}
