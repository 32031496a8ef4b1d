namespace Corvane.NPlayers.GravityRun;

/// <summary>Leans over a balcony, and turns its head until the runners look upright.</summary>
public sealed class Guest : Component
{
    private const float Tilt = 28;

    private float velocity;

    public GravityRunController game { get; set; } = null!;

    protected override void OnFrame()
    {
        var above = game.playersEntity.Count(runner => runner.isGoingUp);
        var goal = Tilt * (above - 1) - 90;
        Transform.LocalAngle = Approach.StepAngle(Transform.LocalAngle, goal, ref velocity, 0.25f, Clock.Delta);
    }
}
