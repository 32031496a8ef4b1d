namespace Corvane.Lumira.WaterGame;

/// <content>
/// The computer stirs blue's water now and then. Once a ball is above the hoop, it steers that one to its middle, and a hidden
/// hand helps.
/// </content>
public sealed partial class ControllerWaterGame
{
    /// <summary>Speed that a ball gains in a frame towards the middle, for each unit that it is away.</summary>
    private const float Help = 0.05f;

    /// <summary>The range of the computer's wait between two presses, in seconds.</summary>
    public Vector2 aiButtonPressDelay { get; set; }

    /// <summary>Seconds until it looks anew which ball to steer.</summary>
    public float aiChangeBallTimeDelay { get; set; }

    /// <summary>The ball that it steers.</summary>
    public BallWaterGame? redirectingBall { get; private set; }

    public float timeLeftToPressButtonAi { get; private set; }

    public float timeLeftToChangeBall { get; private set; }

    private float Strength => TarselFramework.Lerpa(PrendiIntervalloDifficolta(), Math.Clamp(difficoltaCalcolata, 0, 1));

    /// <summary>Helps red as much as the computer is weak.</summary>
    public void RedirectRedBallsIntoBasket() => Redirect(redWaterContainer, 1 - Strength);

    protected override void OnFrame()
    {
        if (!Side.Blue.IsComputer || !inizializzato) return;
        Redirect(blueWaterContainer, Strength);
        timeLeftToChangeBall -= Clock.Delta;
        if (timeLeftToChangeBall < 0)
        {
            redirectingBall = ballsPublic.Where(ball => IsAboveHoop(ball, blueWaterContainer)).MinBy(ball => MathF.Abs(FromMiddle(ball)));
            timeLeftToChangeBall = aiChangeBallTimeDelay;
        }

        timeLeftToPressButtonAi -= Clock.Delta;
        if (timeLeftToPressButtonAi >= 0) return;
        timeLeftToPressButtonAi = Randomness.Range(aiButtonPressDelay);
        if (redirectingBall is null || FromMiddle(redirectingBall) > 0) PressLeftButton(Side.Blue);
        if (redirectingBall is null || FromMiddle(redirectingBall) <= 0) PressRightButton(Side.Blue);
    }

    private static float FromMiddle(BallWaterGame ball) => ball.Transform.Position.X - ball.Tank.Transform.Position.X;

    private static bool IsAboveHoop(BallWaterGame ball, WaterContainer tank) => tank.AboveHoop.Contains(ball.Transform.Position2D);

    private void Redirect(WaterContainer tank, float help)
    {
        foreach (var ball in ballsPublic)
        {
            if (IsAboveHoop(ball, tank)) ball.Get<Body2D>()!.Velocity -= new Vector2(Help * help * FromMiddle(ball), 0);
        }
    }
}
