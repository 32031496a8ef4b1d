/*
 * Connects to the cloud service once and hands the result to whoever asked. The first Initialize
 * starts the connection, later ones join the waiting callbacks, and Settle fixes the outcome for
 * good. Log lines pass through Report, which queues them while the outcome is open, sends them
 * when the service is ready and drops them after a failure. Events aren't queued: before the
 * service is ready they are lost.
 */
using System.Collections;

namespace Corvane.Shared;

/// <summary>Brings up the service for analytics, crash reports and remote values, once.</summary>
public sealed class FirebaseWrapper(ICloudService service)
{
    private const string InitializeCountKey = "FirebaseWrapper_initializeCount";

    private readonly Queue<Action> reports = [];
    private Action<bool>? callbacks;
    private bool started;
    /// <summary>
    /// Null until the connection has succeeded or failed.
    /// </summary>
    private bool? outcome;

    public static FirebaseWrapper instance { get; internal set; } = new(new NoCloudService());

    public bool ready => outcome == true;

    internal ICloudService Service => service;

    /// <summary>Calls back with whether the service is ready, at once when that is known.</summary>
    public void Initialize(Action<bool> callback)
    {
        if (outcome is { } known)
        {
            DelegateUtil.Invoke(callback, known);
            return;
        }

        // Joined before the check, so that a caller who comes while the connection is under way is
        // also answered.
        callbacks += callback;
        if (started) return;
        started = true;
        try
        {
            // The answer is moved to the main thread, where the outcome, queue and callbacks are
            // then handled.
            service.Connect(connected => ThreadUtil.RunOnMainThread(() => Settle(connected)));
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
            Settle(false);
        }
    }

    /// <summary>
    /// Lets the service know what is logged, also by the engine, until the user's data are read anew. The lines wait until it is
    /// ready.
    /// </summary>
    public void EarlyInitializeLog()
    {
        Log.AddMessageAppender(ReportMessage);
        Log.AddExceptionAppender(ReportException);
        EngineLog.Written += ReportEngineLine;
        UserData.Reloaded += StopReporting;
    }

    /// <summary>Counts something that happened. Without the service nobody does.</summary>
    public void ReportEvent(string name, params IReadOnlyList<(string Key, object Value)> parameters)
    {
        if (ready) service.ReportEvent(name, parameters);
    }

    private void StopReporting()
    {
        Log.RemoveMessageAppender(ReportMessage);
        Log.RemoveExceptionAppender(ReportException);
        EngineLog.Written -= ReportEngineLine;
        UserData.Reloaded -= StopReporting;
    }

    private void ReportMessage(LogLevel level, string message) => Report(() => service.Report(message));

    private void ReportException(Exception exception) => Report(() => service.Report(exception));

    private void ReportEngineLine(string message, string stackTrace, LogKind kind)
    {
        // Lines that arrive while Log is writing are left out, since Log's own appenders already
        // report what it logs.
        if (!Log.IsWriting) ThreadUtil.RunOnMainThread(() => Report(() => service.Report($"{kind}: {message}\n{stackTrace}".TrimEnd())));
    }

    private void Settle(bool connected)
    {
        // Only the first result counts: an answer that follows an exception from Connect is
        // ignored.
        if (outcome is not null) return;
        outcome = connected;
        ThreadUtil.StartCoroutine(TrackInstallStateCo());
        // The outcome is already set, so a report made during this loop no longer joins the queue.
        // After a failure the queue is emptied without sending.
        while (reports.TryDequeue(out var report))
        {
            if (connected) report();
        }

        DelegateUtil.Invoke(callbacks, connected);
    }

    private IEnumerator TrackInstallStateCo()
    {
        // Counts settled attempts across sessions, failed ones included.
        var initializeCount = Preferences.GetInt(InitializeCountKey) + 1;
        Preferences.SetInt(InitializeCountKey, initializeCount);
        yield return SharedTracking.WaitForInitializedCo(300);
        SharedTracking.instance.TrackFirebaseInstallState(ready ? "ready" : "failed", initializeCount);
    }

    private void Report(Action report)
    {
        if (ready) report();
        else if (outcome is null) reports.Enqueue(report);
    }
}
