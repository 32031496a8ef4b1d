using System.Collections;

/// <summary>Hands work to the main thread, now or later, on a hidden object that outlives every scene.</summary>
public static class ThreadUtil
{
    /// <summary>Runs the action at once on the main thread; from another one, in order at the next frame.</summary>
    public static void RunOnMainThread(Action? action)
    {
        RequireAction(action);
        if (MainThread.IsCurrent) Callbacks.Run(action);
        else MainThread.Post(() => Callbacks.Run(action));
    }

    /// <summary>Runs the action after that much real time. The callback gets the sequence, which can be stopped.</summary>
    public static void CallLater(float seconds, Action? action, Action<Sequence>? callback = null)
    {
        RequireAction(action);
        RunOnMainThread(() =>
        {
            var sequence = StartCoroutine(After(seconds, action));
            callback?.Invoke(sequence);
        });
    }

    /// <summary>Runs the action after that much real time, unless the component's object ends before.</summary>
    public static void CallLater(Component component, float seconds, Action? action)
    {
        RequireAction(action);
        RunOnMainThread(() => component.Run(After(seconds, action)));
    }

    public static Sequence StartCoroutine(IEnumerator routine) => Host.Instance.Run(routine);

    public static void StopCoroutine(Sequence? handle) => handle?.Stop();

    private static void RequireAction([System.Diagnostics.CodeAnalysis.NotNull] Action? action)
    {
        if (action is null) throw new ArgumentException("cannot run null!");
    }

    private static IEnumerator After(float seconds, Action action)
    {
        if (seconds > 0) yield return Wait.RealSeconds(seconds);
        Callbacks.Run(action);
    }

    private sealed class Host : SingletonIstanziabile<Host>;
}
