namespace Engine;

/// <summary>Plays the frames: with a window or without one, in step with a screen or as fast as the machine can.</summary>
public static class EngineLoop
{
    /// <summary>
    /// One frame of 1/60 s: what other threads posted, first frames, physics steps, frames, step sequences, late
    /// frames, end of frame.
    /// </summary>
    public static void PlayFrame()
    {
        MainThread.Take();
        Clock.BeginFrame();
        MainThread.RunPosted();
        Devices.BeginFrame();
        UserInterface.TakeInput();
        Hooks.RunFirstFrames();
        if (!Clock.StepsWithFrames) RunPhysics();
        Hooks.RunFirstFrames();
        Hooks.RunFrames();
        Sequences.Advance(SequencePoint.Frame);
        if (Clock.StepsWithFrames) RunPhysics();
        Hooks.RunLateFrames();
        UserInterface.LayOut();
        Hooks.RunLeftViews();
        SceneRenderer.DrawTargets();
        Sequences.Advance(SequencePoint.EndOfFrame);
    }

    /// <summary>Tells every component that the program was minimised or ends, or is back.</summary>
    public static void PauseApp(bool paused)
    {
        Mixer.Asleep = paused;
        Hooks.RunAppPaused(paused);
    }

    /// <summary>Ends every scene and starts the clock anew.</summary>
    public static void Reset()
    {
        MainThread.Take();
        Scenes.Reset();
        UserInterface.Reset();
        Sequences.Reset();
        World2D.Reset();
        Clock.Reset();
        Sound.Reset();
        Devices.Reset();
        RestoreDefaults();
    }

    /// <summary>Takes back what a match may have set for itself: its time, its physics, its layers and its screen.</summary>
    public static void RestoreDefaults()
    {
        Clock.RestoreDefaults();
        Physics2D.RestoreDefaults();
        Physics3D.RestoreDefaults();
        Layers.RestoreDefaults();
        Screen.IsLandscape = Screen.HasInterface = Screen.IsForOne = false;
    }

    private static void RunPhysics()
    {
        Physics2D.EndFrame();
        while (Clock.BeginPhysicsStep())
        {
            Physics2D.BeginStep();
            World3D.Show(0);
            Hooks.RunPhysicsSteps();
            Sequences.Advance(SequencePoint.PhysicsStep);
            Physics2D.RunStep();
            World3D.Step(Clock.PhysicsStep);
            Clock.EndPhysicsStep();
        }

        Clock.EndPhysicsSteps();
        Physics2D.BeginFrame();
        World3D.Show(1 - Clock.PhysicsProgress);
    }
}
