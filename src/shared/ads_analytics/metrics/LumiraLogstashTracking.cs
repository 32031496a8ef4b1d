/*
 * Subscribes to the match events of Tracking and sends each as a record through the base class,
 * which adds the common members and decides whether anything goes out.
 */
namespace Corvane.Shared;

/// <summary>Sends the collection's own events, too: how matches begin and end.</summary>
public sealed class LumiraLogstashTracking() : SharedLogstashTracking(CollectorAddress)
{
    private static string CollectorAddress =>
        ServiceAddresses.Metrics.Length > 0 ? $"{ServiceAddresses.Metrics.TrimEnd('/')}/lumira" : "";

    public override void Initialize()
    {
        base.Initialize();
        // The handlers are added even when the base class found no usable address; their records
        // are then dropped for want of a sender.
        Tracking.OnLevelBegin += (name, playType, difficulty, number, menuTime) =>
            TrackLevel("level_begin", name, number, playType, difficulty, ("menu_time", menuTime));
        Tracking.OnLevelQuit += (name, playType, difficulty, number, playTime) =>
            TrackLevel("level_quit", name, number, playType, difficulty, ("play_time", playTime));
        Tracking.OnLevelFinished += (name, playType, difficulty, number, playTime, winner) =>
            TrackLevel("level_finished", name, number, playType, difficulty, ("play_time", playTime), ("winner", winner));
        Tracking.OnChess2BotStats += (avgTime, avgDepth) => Track("chess2_bot_stats", ("avg_time", avgTime), ("avg_depth", avgDepth));
    }

    /// <summary>
    /// The four members that level records share come first, the event's own after them, in the
    /// order given.
    /// </summary>
    private void TrackLevel(
        string action, string name, int number, string playType, string difficulty, params ReadOnlySpan<(string Name, object? Value)> members) =>
        Track(action, [("level_name", name), ("level_number", number), ("play_type", playType), ("difficulty", difficulty), .. members]);
}
