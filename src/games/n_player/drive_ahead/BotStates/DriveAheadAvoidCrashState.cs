namespace Corvane.NPlayers.DriveAhead.BotStates;

/// <summary>Backs off from an opponent that comes with its front up.</summary>
public sealed class DriveAheadAvoidCrashState(DriveAheadBot bot) : DriveAheadBotState(bot)
{
    public override void UpdateState()
    {
        if (bot.ShouldBotRetreat()) bot.SetDirection(-bot.WayToOpponent);
        else bot.ChangeState(new DriveAheadDecisionState(bot));
    }
}
