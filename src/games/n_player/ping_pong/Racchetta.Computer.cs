namespace Corvane.NPlayers.PingPong;

/// <content>The computer's bat runs after the ball, more or less quickly, and sometimes beside it.</content>
public sealed partial class Racchetta
{
    private const float ServingDepth = 8;
    private const float WaitingDepth = 15;
    private const float BehindBall = 4;
    private const float Distraction = 0.125f;
    private const float WidestAim = 0.8f;

    private Vector2 offsetCasualeCPU;

    /// <summary>From the computer's strength to the share of the way to the ball that it covers in a step.</summary>
    public float velocitaCPU { get; set; } = 2;

    /// <summary>Each stroke draws <see cref="velocitaCPU"/> from it.</summary>
    public Vector2 intervalloVelocitaCPU { get; set; }

    /// <summary>Chooses the computer's stroke, and how well it will follow the answer.</summary>
    public void CPUCaso()
    {
        offsetCasualeCPU = Randomness.Value < Distraction ? Randomness.InsideCircle(2) : Vector2.Zero;
        velocitaCPU = Randomness.Range(intervalloVelocitaCPU);
        parametri = new Colpo(
            spin: 0, direzione: Randomness.Range(-WidestAim, WidestAim), potenza: controllerLivello.difficultyCalculated);
    }

    private Vector2 FollowBall()
    {
        var ball = pallina.Transform.Position2D;
        var (left, right) = (controllerLivello.vincoloSX.Position.X, controllerLivello.vincoloDX.Position.X);

        // Beside the ball, it would never serve.
        var offset = pallina.isServing ? Vector2.Zero : offsetCasualeCPU;
        var place = new Vector2(Math.Clamp(Math.Clamp(ball.X, left, right) + offset.X, left, right), DepthFor(ball) + offset.Y);
        return (place - Transform.Position2D) * Math.Clamp(controllerLivello.difficultyCalculated * velocitaCPU, 0, 1);
    }

    private float DepthFor(Vector2 ball)
    {
        if (pallina.isServing) return ServingDepth;
        return ball.Y < 0 ? WaitingDepth : Math.Clamp(ball.Y + BehindBall, 10, Farthest);
    }
}
