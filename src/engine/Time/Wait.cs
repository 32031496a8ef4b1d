namespace Engine;

/// <summary>
/// What a step sequence can wait for. Derive it for a condition of your own, which is asked once a frame.
/// </summary>
public abstract class Wait
{
    /// <summary>Until the next physics step is about to run.</summary>
    public static readonly Wait PhysicsStep = new WaitForPoint(SequencePoint.PhysicsStep);

    /// <summary>Until everything of this frame is done and drawn.</summary>
    public static readonly Wait EndOfFrame = new WaitForPoint(SequencePoint.EndOfFrame);

    /// <summary>Game time: stands still with the time scale at 0.</summary>
    public static Wait Seconds(float seconds) => new WaitForTime(seconds, real: false);

    public static Wait RealSeconds(float seconds) => new WaitForTime(seconds, real: true);

    public static Wait Until(Func<bool> condition) => new WaitForCondition(condition, awaited: true);

    public static Wait While(Func<bool> condition) => new WaitForCondition(condition, awaited: false);

    protected internal virtual SequencePoint Point => SequencePoint.Frame;

    /// <summary>Called when a sequence yields it.</summary>
    protected internal virtual void Begin() { }

    protected internal abstract bool IsOver();

    private sealed class WaitForPoint(SequencePoint point) : Wait
    {
        protected internal override SequencePoint Point => point;

        protected internal override bool IsOver() => true;
    }

    private sealed class WaitForTime(float seconds, bool real) : Wait
    {
        private double end;

        protected internal override void Begin() => end = Now + seconds;

        // A whole number of frames must not take one more because of rounding.
        protected internal override bool IsOver() => Now >= end - 1e-4;

        private double Now => real ? Clock.RealNowExact : Clock.NowExact;
    }

    private sealed class WaitForCondition(Func<bool> condition, bool awaited) : Wait
    {
        protected internal override bool IsOver() => condition() == awaited;
    }
}
