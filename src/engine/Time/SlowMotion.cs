namespace Engine;

/// <summary>Stretches a big moment. Physics steps become as much finer as time becomes slower, so that it stays smooth.</summary>
public static class SlowMotion
{
    /// <summary>The length of a physics step before; none when time runs as usual.</summary>
    private static float? usualStep;

    public static void Start(float timeScale)
    {
        usualStep ??= Clock.PhysicsStep;
        Clock.TimeScale = timeScale;
        Clock.PhysicsStep = usualStep.Value * timeScale;
    }

    /// <summary>Does nothing when time runs as usual.</summary>
    public static void End()
    {
        if (usualStep is not { } step) return;
        Clock.TimeScale = 1;
        Clock.PhysicsStep = step;
        usualStep = null;
    }
}
