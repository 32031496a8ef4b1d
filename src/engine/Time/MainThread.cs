namespace Engine;

/// <summary>The thread that plays the frames. Others hand it what touches the scene.</summary>
public static class MainThread
{
    private static readonly Lock Gate = new();
    private static Queue<Action> waiting = new();
    private static Queue<Action> running = new();
    private static int id;

    /// <summary>True as well before the first frame.</summary>
    public static bool IsCurrent => id == 0 || id == Environment.CurrentManagedThreadId;

    /// <summary>Runs the action, in order with the others, at the start of the next frame.</summary>
    public static void Post(Action action)
    {
        lock (Gate) waiting.Enqueue(action);
    }

    internal static void Take() => id = Environment.CurrentManagedThreadId;

    internal static void RunPosted()
    {
        lock (Gate) (waiting, running) = (running, waiting);
        while (running.TryDequeue(out var action))
        {
            try
            {
                action();
            }
            catch (Exception exception)
            {
                EngineLog.Exception(exception);
            }
        }
    }
}
