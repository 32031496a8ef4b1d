namespace Corvane.NPlayers.DriveAhead.BotStates;

/// <summary>Looks where everybody is, and makes up its mind.</summary>
public sealed class DriveAheadDecisionState(DriveAheadBot bot) : DriveAheadBotState(bot)
{
    public override bool KeepsDirection => true;

    public override void UpdateState()
    {
        if (!bot.canMove) return;
        if (!bot.evaluatedRetreatChance)
        {
            bot.evaluatedRetreatChance = true;
            if (bot.reachedInitialWaypoint || Randomness.Range(0, 2) == 0)
            {
                bot.ChangeState(new DriveAheadOffensiveState(bot));
                return;
            }

            bot.ChangeState(new DriveAheadRetreatState(bot));
        }

        if (bot.driveAheadController is { isFloodingActive: true, hasReachedSafeWaypoint: false }) bot.ChangeState(new DriveAheadRefugeState(bot));
        else if (Climb == 0) bot.ChangeState(bot.ShouldBotRetreat() ? new DriveAheadAvoidCrashState(bot) : new DriveAheadOffensiveState(bot));
        else if (Climb < 0) bot.ChangeState(new DriveAheadAmbushState(bot));
        else if (Climb > 0 || IsOpponentInAir) bot.ChangeState(new DriveAheadAvoidExposureState(bot));
    }
}
