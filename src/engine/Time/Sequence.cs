using System.Collections;

namespace Engine;

/// <summary>
/// A running step sequence, or coroutine: an iterator whose yields say what to wait for. It may yield none (the next
/// frame), a <see cref="Wait"/>, another iterator or a sequence, which it waits to finish. It dies with its host's
/// object, or when that is switched off.
/// </summary>
public sealed class Sequence
{
    private readonly Component host;
    private readonly Stack<IEnumerator> steps = new();
    private Wait? wait;
    private Sequence? joined;
    private bool advancing;
    private long yieldedInFrame;
    private long yieldedInStep;

    internal Sequence(Component host, IEnumerator steps)
    {
        this.host = host;
        this.steps.Push(steps);
    }

    public bool Finished { get; private set; }

    /// <summary>The exception that ended it, if one did.</summary>
    public Exception? Failure { get; private set; }

    public void Stop()
    {
        if (Finished) return;
        Finished = true;
        host.Forget(this);
        wait?.Abandon();
        EndWait();
        if (!advancing) DisposeSteps();
    }

    internal void Start()
    {
        if (!host.Owner.ActiveInHierarchy)
        {
            EngineLog.Warning($"{host.Owner.Name} is not active: its step sequence does not start.");
            Stop();
            return;
        }

        Sequences.Add(this);
        Advance(SequencePoint.Frame, starting: true);
    }

    /// <summary>Goes on if what it waits for has come at this point of the frame.</summary>
    internal void Advance(SequencePoint point, bool starting = false)
    {
        if (Finished || (host.Owner.IsStopped && !starting)) return;
        if (!host.Owner.ActiveInHierarchy || host.Destroyed)
        {
            Stop();
            return;
        }

        try
        {
            if (!starting && !IsDue(point)) return;
            EndWait();
            joined = null;
            advancing = true;
            while (!Finished && Step())
            {
            }
        }
        catch (Exception exception)
        {
            Failure = exception;
            EngineLog.Exception(exception);
            Stop();
        }

        advancing = false;
        yieldedInFrame = Clock.Frame;
        yieldedInStep = Clock.PhysicsSteps;
        if (Finished) DisposeSteps();
    }

    private bool IsDue(SequencePoint point)
    {
        if ((wait?.Point ?? SequencePoint.Frame) != point) return false;
        if (point == SequencePoint.Frame && Clock.Frame == yieldedInFrame) return false;
        if (point == SequencePoint.PhysicsStep && Clock.PhysicsSteps == yieldedInStep) return false;
        return wait?.IsOver() ?? joined?.Finished ?? true;
    }

    /// <summary>Runs to the next yield; false when there is something to wait for.</summary>
    private bool Step()
    {
        var top = steps.Peek();
        if (!top.MoveNext())
        {
            steps.Pop();
            (top as IDisposable)?.Dispose();
            if (steps.Count > 0) return true;
            Stop();
            return false;
        }

        switch (top.Current)
        {
            case null:
                return false;
            case Wait next:
                next.Take();
                wait = next;
                return false;
            case IEnumerator nested:
                steps.Push(nested);
                return true;
            case Sequence other:
                joined = other;
                return other.Finished;
            default:
                throw new InvalidOperationException($"A step sequence cannot wait for a {top.Current.GetType().Name}.");
        }
    }

    private void EndWait()
    {
        wait?.Release();
        wait = null;
    }

    private void DisposeSteps()
    {
        while (steps.TryPop(out var step))
        {
            try
            {
                (step as IDisposable)?.Dispose();
            }
            catch (Exception exception)
            {
                EngineLog.Exception(exception);
            }
        }
    }
}
