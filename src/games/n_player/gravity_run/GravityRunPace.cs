namespace Corvane.NPlayers.GravityRun;

/// <summary>How fast somebody goes along the track. All who follow the same segments keep together.</summary>
public sealed class GravityRunPace
{
    private float target;
    private float change;

    /// <summary>Units a second.</summary>
    public float Speed { get; private set; }

    public void Take(float speed) => (Speed, target) = (speed, speed);

    /// <param name="seconds">What the change takes.</param>
    public void ChangeTo(float speed, float seconds)
    {
        target = speed;
        change = MathF.Abs(speed - Speed) / seconds;
    }

    public void Step() => Speed += Math.Clamp(target - Speed, -change * Clock.PhysicsStep, change * Clock.PhysicsStep);
}
