namespace Corvane.NPlayers.DriveAhead.BotStates;

/// <summary>Takes a run-up at the beginning of a round.</summary>
public sealed class DriveAheadRetreatState(DriveAheadBot bot) : DriveAheadWalkState(bot, bot.arenaSettings.initialWaypoints)
{
    public override void UpdateState()
    {
        Walk();
        if (!HasArrived) return;
        bot.reachedInitialWaypoint = true;
        bot.ChangeState(new DriveAheadDecisionState(bot));
    }
}
