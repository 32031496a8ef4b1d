namespace Corvane.NPlayers.DriveAhead.BotStates;

/// <summary>Flees from the concrete, where there is a place to flee to.</summary>
public sealed class DriveAheadRefugeState(DriveAheadBot bot) : DriveAheadWalkState(bot, bot.arenaSettings.safeWaypoints)
{
    public override void UpdateState()
    {
        if (bot.arenaSettings is not { safeSurface: not null, safeWaypoints.Count: > 0 }) return;
        Walk();
        if (!HasArrived) return;
        bot.driveAheadController.hasReachedSafeWaypoint = true;
        bot.ChangeState(new DriveAheadIdleState(bot));
    }
}
