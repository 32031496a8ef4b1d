namespace Corvane.NPlayers.BallHit;

/// <summary>
/// Plays the computer's duck. It sees by three rays that turn with it, and makes up its mind anew whenever it looks into its
/// own goal.
/// </summary>
public sealed class BotSense : Component
{
    private const float PauseBetweenDecisions = 1;
    private const float StraightDelay = 0.05f;

    private StateName? rolledState;
    private float decidesAgainAt;

    public BallHitController gameController { get; set; } = null!;

    public CannonSettings cpuPlayer { get; set; } = null!;

    public SceneObject beachBall { get; set; } = null!;

    /// <summary>Each ray begins there and goes its way up.</summary>
    public Transform offsetObjectLeft { get; set; } = null!;

    public Transform offsetObjectRight { get; set; } = null!;

    public Transform validatorObject { get; set; } = null!;

    /// <summary>What the validator's ray must meet for a new roll.</summary>
    public SceneObject nextActionObject { get; set; } = null!;

    /// <summary>For the easy, the medium and the hard computer.</summary>
    public DifficultySetting[] difficultyList { get; set; } = [];

    /// <summary>A shot that is meant to miss leaves after twice the shorter or the longer wait. Halfway it decides again.</summary>
    public Vector2 delayValue { get; set; } = new(0.17f, 0.45f);

    /// <summary>The shorter and the longer wait for a shot that is a little off.</summary>
    public Vector2 OffAngleDelay { get; set; } = new(0.1f, 0.19f);

    protected override void OnFirstFrame() => Enabled = Side.Blue.IsComputer;

    protected override void OnFrame()
    {
        if (!gameController.canTap) return;
        var (left, right, validator) = (See(offsetObjectLeft), See(offsetObjectRight), See(validatorObject));
        if (validator == nextActionObject) rolledState = Roll();
        if (Clock.Now < decidesAgainAt) return;
        var (seesLeft, seesRight, seesAhead) = (left == beachBall, right == beachBall, validator == beachBall);
        switch (rolledState)
        {
            case StateName.ShootStraight when cpuPlayer.canShoot && seesLeft && seesRight:
                ShootAfter(StraightDelay);
                break;
            case StateName.ShootOffAngle when cpuPlayer.canShoot && seesRight != seesAhead:
                ShootAfter(PickHalf(OffAngleDelay));
                break;
            case StateName.Missing:
                var wait = PickHalf(delayValue);
                ShootAfter(2 * wait, pause: wait);
                break;
        }
    }

    private static float PickHalf(Vector2 delays) => Randomness.Value < 0.5f ? delays.Y : delays.X;

    private static SceneObject? See(Transform eye) => Physics2D.Raycast(eye.Position2D, eye.Up.ToVector2())?.Object;

    private StateName Roll() =>
        gameController.difficultySetting.Pick(difficultyList[0], difficultyList[1], difficultyList[2]).Roll(gameController.difficultyCalculated);

    private void ShootAfter(float delay, float pause = PauseBetweenDecisions)
    {
        decidesAgainAt = Clock.Now + pause;
        TarselTween.DelayedCall(gameController.Owner, cpuPlayer.Shoot, delay);
    }
}
