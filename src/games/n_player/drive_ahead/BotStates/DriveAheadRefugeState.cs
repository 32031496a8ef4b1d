namespace Corvane.NPlayers.DriveAhead.BotStates;

/// <summary>Flees from the concrete.</summary>
public sealed class DriveAheadRefugeState(DriveAheadBot bot) : DriveAheadWalkState(bot, bot.arenaSettings.safeWaypoints)
{
    public override void UpdateState()
    {
        Walk();
        if (!HasArrived) return;
        bot.driveAheadController.hasReachedSafeWaypoint = true;
        bot.ChangeState(new DriveAheadIdleState(bot));
    }
}
