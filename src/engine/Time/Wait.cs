namespace Engine;

/// <summary>
/// What a step sequence can wait for. Derive it for a condition of your own, which is asked once a frame.
/// </summary>
public abstract class Wait
{
    private bool inUse;

    /// <summary>Until the next physics step is about to run.</summary>
    public static readonly Wait PhysicsStep = new WaitForPoint(SequencePoint.PhysicsStep);

    /// <summary>Until everything of this frame is done and drawn.</summary>
    public static readonly Wait EndOfFrame = new WaitForPoint(SequencePoint.EndOfFrame);

    /// <summary>Game time: stands still with the time scale at 0.</summary>
    public static Wait Seconds(float seconds) => new WaitForTime(seconds, static () => Clock.NowExact);

    /// <summary>Play time: slow motion doesn't stretch it, and a pause stops it.</summary>
    public static Wait PlaySeconds(float seconds) => new WaitForTime(seconds, static () => Clock.PlayNowExact);

    /// <summary>Real time: nothing stops it.</summary>
    public static Wait RealSeconds(float seconds) => new WaitForTime(seconds, static () => Clock.RealNowExact);

    public static Wait Until(Func<bool> condition) => new WaitForCondition(condition, awaited: true);

    public static Wait While(Func<bool> condition) => new WaitForCondition(condition, awaited: false);

    protected internal virtual SequencePoint Point => SequencePoint.Frame;

    /// <summary>Called when a sequence yields it.</summary>
    protected internal virtual void Begin() { }

    protected internal abstract bool IsOver();

    /// <summary>Called when the sequence ends before the wait is over.</summary>
    protected internal virtual void Abandon() { }

    /// <summary>It remembers nothing, so any number of sequences may wait for it at once.</summary>
    private protected virtual bool IsForAll => false;

    internal void Take()
    {
        if (inUse && !IsForAll)
        {
            throw new InvalidOperationException("Two step sequences wait for the same Wait: make a new one at each yield.");
        }

        inUse = true;
        Begin();
    }

    internal void Release() => inUse = false;

    private sealed class WaitForPoint(SequencePoint point) : Wait
    {
        private protected override bool IsForAll => true;

        protected internal override SequencePoint Point => point;

        protected internal override bool IsOver() => true;
    }

    private sealed class WaitForTime(float seconds, Func<double> now) : Wait
    {
        private double end;

        protected internal override void Begin() => end = now() + seconds;

        // A whole number of frames must not take one more because of rounding.
        protected internal override bool IsOver() => now() >= end - 1e-4;
    }

    private sealed class WaitForCondition(Func<bool> condition, bool awaited) : Wait
    {
        private protected override bool IsForAll => true;

        protected internal override bool IsOver() => condition() == awaited;
    }
}
