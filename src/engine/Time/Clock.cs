namespace Engine;

/// <summary>
/// The one clock, with a fixed time step: frames last 1/60 s and physics steps 0.02 s of game time, whatever the screen
/// does, so that a match plays alike on every machine. Slow motion stretches game time; play time is what people feel, and
/// stands still with the game; real time always goes on.
/// </summary>
public static class Clock
{
    public const int FramesPerSecond = 60;
    public const float FrameLength = 1f / FramesPerSecond;
    public const float DefaultPhysicsStep = 0.02f;

    private const float ShortestPhysicsStep = 0.001f;

    private static float timeScale = 1;
    private static double physicsDebt;
    private static float frameDelta;
    private static long playedFrames;
    private static bool wasToStop;

    /// <summary>
    /// Game time and play time stand still, whatever the <see cref="TimeScale"/> becomes meanwhile, and so does each scene that
    /// <see cref="Scene.StopsWithTime"/>. Ads, questions and notices share it: whichever ends first lets time go on.
    /// </summary>
    public static bool StandsStill { get; set; }

    /// <summary>How fast game time runs; 0 stops it.</summary>
    public static float TimeScale
    {
        get => IsStopped ? 0 : timeScale;
        set => timeScale = Math.Clamp(value, 0, 100);
    }

    /// <summary>
    /// Game time of a physics step. A quarter of the usual one lets things stand on others of a hundredth of their
    /// weight. At least a millisecond, so that it may follow the time scale down to 0.
    /// </summary>
    public static float PhysicsStep
    {
        get => StepsWithFrames ? MathF.Max(frameDelta, ShortestPhysicsStep) : field;
        set => field = value > ShortestPhysicsStep ? value : ShortestPhysicsStep;
    } = DefaultPhysicsStep;

    /// <summary>
    /// Each frame is a physics step, right after the fingers have moved: what they hold is drawn where they are now, not where
    /// they were.
    /// </summary>
    public static bool StepsWithFrames
    {
        get;
        set
        {
            field = value;
            physicsDebt = 0;
        }
    }

    /// <summary>Game time of this frame, or of this physics step while one runs.</summary>
    public static float Delta { get; private set; }

    /// <summary>Play time of this frame.</summary>
    public static float PlayDelta { get; private set; }

    /// <summary>Play time since the start.</summary>
    public static float PlayNow => (float)PlayNowExact;

    /// <summary>Real time of this frame.</summary>
    public static float RealDelta => FrameLength;

    /// <summary>Game time since the start.</summary>
    public static float Now => (float)NowExact;

    /// <summary>Real time since the start, counted in frames: a machine that can't keep up falls behind the wall clock.</summary>
    public static float RealNow => (float)RealNowExact;

    public static double RealNowExact => Frame / (double)FramesPerSecond;

    /// <summary>Number of the current frame.</summary>
    public static long Frame { get; private set; }

    /// <summary>Number of physics steps so far.</summary>
    public static long PhysicsSteps { get; private set; }

    public static bool InPhysicsStep { get; private set; }

    /// <summary>Play is to stop: one last frame is still played.</summary>
    internal static bool IsToStop => StandsStill || Intermission.IsOn;

    /// <summary>Nothing is played in this frame.</summary>
    internal static bool IsStopped { get; private set; }

    /// <summary>How much of the next physics step has passed already, from 0 to 1.</summary>
    internal static float PhysicsProgress => StepsWithFrames ? 1 : (float)(physicsDebt / PhysicsStep);

    /// <summary>Game time of the frames that were played since the last physics step.</summary>
    internal static float FramesSinceStep { get; private set; }

    /// <summary>Adding up frames for hours needs this many digits.</summary>
    internal static double NowExact { get; private set; }

    internal static double PlayNowExact => playedFrames / (double)FramesPerSecond;

    internal static void BeginFrame()
    {
        BeginStop();
        Frame++;
        if (!IsStopped) playedFrames++;
        PlayDelta = IsStopped ? 0 : FrameLength;
        Delta = frameDelta = FrameLength * TimeScale;
        NowExact += Delta;
        physicsDebt += Delta;
        FramesSinceStep += Delta;
    }

    /// <summary>True once for each physics step that is due.</summary>
    internal static bool BeginPhysicsStep()
    {
        if (physicsDebt < PhysicsStep) return false;
        physicsDebt -= PhysicsStep;
        InPhysicsStep = true;
        PhysicsSteps++;
        Delta = PhysicsStep;
        return true;
    }

    internal static void EndPhysicsStep() => FramesSinceStep = 0;

    internal static void EndPhysicsSteps()
    {
        InPhysicsStep = false;
        Delta = frameDelta;
    }

    /// <summary>Game time runs as it did at first.</summary>
    internal static void RestoreDefaults()
    {
        Intermission.IsOn = StandsStill = false;
        BeginStop();
        SlowMotion.End();
        StepsWithFrames = false;
        TimeScale = 1;
        PhysicsStep = DefaultPhysicsStep;
    }

    internal static void Reset()
    {
        Delta = frameDelta = PlayDelta = 0;
        NowExact = 0;
        Frame = playedFrames = 0;
        PhysicsSteps = 0;
        physicsDebt = 0;
        FramesSinceStep = 0;
    }

    /// <summary>Takes the fingers away first. A last frame is played meanwhile, so that whatever they held hears of it.</summary>
    private static void BeginStop()
    {
        if (IsToStop && !wasToStop) Fingers.CancelAll();
        IsStopped = IsToStop && wasToStop;
        wasToStop = IsToStop;
        Intermission.FollowPlay();
    }
}
