namespace Corvane.NPlayers.DriveAhead.BotStates;

/// <summary>Drops onto an opponent that is lower.</summary>
public sealed class DriveAheadAmbushState(DriveAheadBot bot) : DriveAheadBotState(bot)
{
    public override void UpdateState()
    {
        if (Climb > 0)
        {
            bot.ChangeState(new DriveAheadSearchPathState(bot));
            return;
        }

        if (Climb is not null && Surface == OpponentSurface) bot.ChangeState(new DriveAheadOffensiveState(bot));
        bot.SetDirection(bot.WayToOpponent);
    }
}
