namespace Corvane.Lumira.WaterGame;

/// <content>
/// The computer stirs blue's water now and then. Once a ball is above the hoop, it steers that one to its middle, and a hidden
/// hand helps.
/// </content>
public sealed partial class ControllerWaterGame
{
    /// <summary>Of the speed that a ball gains in a frame towards the middle, for each unit that it is away.</summary>
    private const float Help = 0.05f;

    /// <summary>The range of the computer's wait between two presses, in seconds.</summary>
    public Vector2 aiButtonPressDelay { get; set; }

    /// <summary>Seconds until it looks anew which ball to steer.</summary>
    public float aiChangeBallTimeDelay { get; set; }

    /// <summary>Middle of the box over blue's hoop in which the computer steers.</summary>
    public Vector2 aiTargetBoxPosition { get; set; }

    public Vector2 aiTargetBoxSize { get; set; }

    public BallWaterGame? redirectingBall { get; private set; }

    public float timeLeftToPressButtonAi { get; private set; }

    public float timeLeftToChangeBall { get; private set; }

    protected override void OnFrame()
    {
        if (!CPU || !canTap) return;
        var band = PrendiIntervalloDifficolta();
        var strength = float.Lerp(band.X, band.Y, Math.Clamp(difficoltaCalcolata, 0, 1));
        foreach (var ball in ballsPublic)
        {
            if (IsOverHoop(ball)) ball.Get<Body2D>()!.Velocity -= new Vector2(Help * strength * FromMiddle(ball), 0);
        }

        timeLeftToChangeBall -= Clock.Delta;
        timeLeftToPressButtonAi -= Clock.Delta;
        if (timeLeftToChangeBall < 0)
        {
            redirectingBall = ballsPublic.Where(IsOverHoop).MinBy(ball => MathF.Abs(FromMiddle(ball)));
            timeLeftToChangeBall = aiChangeBallTimeDelay;
        }

        if (timeLeftToPressButtonAi >= 0) return;
        timeLeftToPressButtonAi = TarselFramework.Random(aiButtonPressDelay);
        var way = redirectingBall is null ? 0 : FromMiddle(redirectingBall);
        if (redirectingBall is null || way > 0) PressLeftButton(Side.Blue);
        if (redirectingBall is null || way <= 0) PressRightButton(Side.Blue);
    }

    private float FromMiddle(BallWaterGame ball) => ball.Transform.Position.X - blueWaterContainer.Transform.Position.X;

    private bool IsOverHoop(BallWaterGame ball) => ball.Side == Side.Blue && Rect.Around(aiTargetBoxPosition, aiTargetBoxSize).Contains(ball.Transform.Position2D);
}
