namespace Engine;

/// <summary>
/// A computation on another thread: a step sequence yields it, then takes its <see cref="Result"/>. It may draw random
/// numbers, but must not touch the scene. A seed always brings the same result, and in the same frame when it is found
/// within the given time.
/// </summary>
/// <param name="compute">The token tells it that the sequence has ended and nobody waits any more.</param>
/// <param name="atLeast">Game time that passes in any case, as when a player ponders.</param>
public sealed class Thought<T>(Func<CancellationToken, T> compute, float atLeast = 0) : Wait
{
    private readonly Wait pause = Seconds(atLeast);
    private CancellationTokenSource? abandoned;
    private Task<T>? task;

    public T Result => task is { IsCompleted: true }
        ? task.GetAwaiter().GetResult()
        : throw new InvalidOperationException("A thought has no result before a step sequence has waited for it.");

    protected internal override void Begin()
    {
        pause.Begin();
        abandoned = new CancellationTokenSource();
        var (seed, token) = (Randomness.DrawThoughtSeed(), abandoned.Token);
        task = Task.Factory.StartNew(() => Compute(seed, token), token, TaskCreationOptions.LongRunning, TaskScheduler.Default);
    }

    protected internal override bool IsOver()
    {
        if (!pause.IsOver()) return false;
        if (GameWindow.Current is null) Task.WaitAny(task!);
        return task!.IsCompleted;
    }

    protected internal override void Abandon() => abandoned!.Cancel();

    /// <summary>Runs on a thread of its own, which gives way to the one that plays the frames.</summary>
    private T Compute(int seed, CancellationToken token)
    {
        Thread.CurrentThread.Priority = ThreadPriority.BelowNormal;
        Randomness.SeedThread(seed);
        return compute(token);
    }
}
