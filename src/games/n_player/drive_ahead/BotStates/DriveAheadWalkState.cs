namespace Corvane.NPlayers.DriveAhead.BotStates;

/// <summary>Drives from one waypoint to the next.</summary>
public abstract class DriveAheadWalkState(DriveAheadBot bot, IReadOnlyList<Vector2> waypoints) : DriveAheadBotState(bot)
{
    private const float Near = 2;

    private int currentWaypointIndex;

    protected bool HasArrived => currentWaypointIndex >= waypoints.Count;

    /// <summary>A waypoint that was passed by counts once the next one is reached.</summary>
    protected void Walk()
    {
        var place = bot.Transform.Position2D;
        if (waypoints.Skip(currentWaypointIndex).Take(2).Any(point => Vector2.Distance(point, place) < Near)) currentWaypointIndex++;
        if (!HasArrived) bot.SetDirection(waypoints[currentWaypointIndex].X >= place.X ? 1 : -1);
    }
}
