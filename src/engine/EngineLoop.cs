namespace Engine;

/// <summary>Plays the frames: with a window or without one, in step with a screen or as fast as the machine can.</summary>
public static class EngineLoop
{
    /// <summary>
    /// One frame of 1/60 s: first frames, physics steps, frames, step sequences, late frames, end of frame.
    /// </summary>
    public static void PlayFrame()
    {
        Clock.BeginFrame();
        Hooks.RunFirstFrames();
        while (Clock.BeginPhysicsStep())
        {
            Hooks.RunPhysicsSteps();
            Sequences.Advance(SequencePoint.PhysicsStep);
        }

        Clock.EndPhysicsSteps();
        Hooks.RunFirstFrames();
        Hooks.RunFrames();
        Sequences.Advance(SequencePoint.Frame);
        Hooks.RunLateFrames();
        Sequences.Advance(SequencePoint.EndOfFrame);
    }

    /// <summary>Tells every component that the program was minimised or ends, or is back.</summary>
    public static void PauseApp(bool paused) => Hooks.RunAppPaused(paused);

    /// <summary>Ends every scene and starts the clock anew.</summary>
    public static void Reset()
    {
        Scenes.Reset();
        Sequences.Reset();
        Clock.Reset();
    }
}
