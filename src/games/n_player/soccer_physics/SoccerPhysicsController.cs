using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.SoccerPhysics;

/// <summary>
/// Two roly-polies a side, one button for both of them, and one ball. After each goal play goes on in another sport, with
/// another ball and other goals.
/// </summary>
public sealed partial class SoccerPhysicsController : LevelController
{
    private const float GoalBurst = 0.9f;

    /// <summary>Sports that were not played yet.</summary>
    private readonly List<int> gameModesIndex = [];
    private int lastModeLoaded;
    private bool changeGameMode = true;

    /// <summary>The ball is in a goal, or out.</summary>
    private bool isBallDead;

    /// <summary>Raised when another sport begins, or the same one again.</summary>
    public event Action<SoccerPhysicsMode> onModeSelected = delegate { };

    public SoccerPhysicsBall ball { get; private set; } = null!;

    public SoccerPhysicsGoal currentLeftGoal => gameModes[lastModeLoaded].leftGoal;

    public SoccerPhysicsGoal currentRightGoal => gameModes[lastModeLoaded].rightGoal;

    public SoccerPhysicsMode Mode => gameModes[lastModeLoaded].mode;

    /// <summary>The goal that a side wants to score in.</summary>
    public SoccerPhysicsGoal GetGoal(Side side) => side == Side.Red ? currentRightGoal : currentLeftGoal;

    /// <summary>Both of a side's figures obey one button.</summary>
    public void Press(Side side)
    {
        foreach (var kicker in KickersOf(side)) kicker.PressButton();
    }

    public void Release(Side side)
    {
        foreach (var kicker in KickersOf(side)) kicker.ReleaseButton();
    }

    public void StartBotsJump()
    {
        foreach (var bot in Figures.OfType<SoccerPhysicsBot>()) bot.Jump();
    }

    public float GetAimAssistRatio() =>
        Side.Blue.IsComputer ? difficultySetting.Pick(aimAssistRatio.X, aimAssistRatio.Y, aimAssistRatio.Z) : defaultAimAssistRatio;

    public void HandleGoal(SoccerPhysicsGoal goal)
    {
        if (isBallDead) return;
        isBallDead = true;
        changeGameMode = true;
        ballXAxisSpawnOffset = MathF.Abs(ballXAxisSpawnOffset) * goal.Scorer.Forward;
        if (AddPoints(goal.Scorer)) EndMatch();
        ShowGoal(goal);
        SlowMotion.Start(slowMotionTimeScale);
        CallLater(gameWon ? SlowMotion.End : Reset, resetDuration);
    }

    protected override void OnFirstFrame()
    {
        gameModesIndex.AddRange(Enumerable.Range(0, gameModes.Length));
        StartGameMode(0);
        base.OnFirstFrame();
    }

    /// <summary>GO: the ball drops.</summary>
    protected override void Initialize()
    {
        base.Initialize();
        ball.KickOff(Randomness.Value < 0.5f ? -ballStartDirectionVelocity : ballStartDirectionVelocity);
        foreach (var figure in Figures) figure.Initialize();
        foreach (var goal in new[] { currentLeftGoal, currentRightGoal }) goal.Glow();
        foreach (var arrow in Arrows) arrow.Leave();
        Arrows = [];
    }

    protected override void OnFrame()
    {
        if (isBallDead || MathF.Abs(ball.Position.X) <= ballXLimit) return;
        isBallDead = true;
        changeGameMode = false;
        ballOutSound.Play();
        CallLater(Reset, 1);
    }

    private void Reset()
    {
        SlowMotion.End();
        ball.Owner.Destroy();
        currentLeftGoal.Owner.Active = currentRightGoal.Owner.Active = false;
        StartGameMode(changeGameMode ? ballXAxisSpawnOffset : 0);
        foreach (var figure in Figures) figure.Reset();
        isBallDead = false;
        NextRound();
    }

    private void StartGameMode(float offset)
    {
        if (changeGameMode) lastModeLoaded = TarselFramework.RandomElemento(gameModesIndex);
        gameModesIndex.Remove(lastModeLoaded);
        onModeSelected(Mode);
        currentLeftGoal.Owner.Active = currentRightGoal.Owner.Active = true;
        ball = gameModes[lastModeLoaded].ball.Instantiate(Owner).Get<SoccerPhysicsBall>()!;
        ball.WaitAt(ballStartPosition + new Vector2(offset, 0));
        Caretaker.Throw(ball);
    }

    private IEnumerable<SoccerPhysicsKicker> KickersOf(Side side) => Figures.OfType<SoccerPhysicsKicker>().Where(kicker => kicker.Side == side);

    private void ShowGoal(SoccerPhysicsGoal goal)
    {
        goalSound.Play();
        goal.Look.PlayOneShot();
        Camera.Push(new Vector2(goal.Scorer.Forward, 0));
        var place = ball.Position.ToVector3();
        VFXManager.Instance!.EsplosioneFrontView(TipoImpatto.Radiale, place, goal.Scorer.Colors.Base, GoalBurst, SoccerPhysicsTemplate.BurstOrder);
        Effects.Confetti(place);
        Caretaker.Laugh();
        foreach (var figure in Figures) figure.React(isGlad: figure.Side == goal.Scorer, isLast: gameWon);
    }

    /// <param name="seconds">Of real time.</param>
    private void CallLater(Action action, float seconds) => TarselTween.DelayedCall(Owner, action, seconds * Clock.TimeScale);
}
