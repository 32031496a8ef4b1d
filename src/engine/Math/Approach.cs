namespace Engine;

/// <summary>A critically damped spring: brings a value to its goal as fast as can be without swinging, and keeps the velocity.</summary>
public static class Approach
{
    /// <param name="time">About how long it takes, in seconds.</param>
    public static Vector2 Step(Vector2 value, Vector2 goal, ref Vector2 velocity, float time, float delta)
    {
        var pace = 2 / time;
        var distance = value - goal;
        var push = (velocity + pace * distance) * delta;
        var rest = MathF.Exp(-pace * delta);
        velocity = (velocity - pace * push) * rest;
        return goal + (distance + push) * rest;
    }

    public static float Step(float value, float goal, ref float velocity, float time, float delta)
    {
        var along = new Vector2(velocity, 0);
        var reached = Step(new Vector2(value, 0), new Vector2(goal, 0), ref along, time, delta).X;
        velocity = along.X;
        return reached;
    }

    /// <summary>In degrees, the shorter way.</summary>
    public static float StepAngle(float angle, float goal, ref float velocity, float time, float delta) =>
        Step(angle, angle + Rotations.Difference(angle, goal), ref velocity, time, delta);
}
