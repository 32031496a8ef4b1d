namespace Corvane.NPlayers.DriveAhead.BotStates;

/// <summary>Looks for the way up, in the direction in which it saw the opponent.</summary>
public sealed class DriveAheadSearchPathState(DriveAheadBot bot) : DriveAheadBotState(bot)
{
    public override bool KeepsDirection => true;

    public override void OnEnter() => bot.SetDirection(bot.WayToOpponent);

    public override void UpdateState()
    {
        if (Climb < 0)
        {
            bot.ChangeState(new DriveAheadAmbushState(bot));
            return;
        }

        if (Climb is not null && Surface == OpponentSurface) bot.ChangeState(new DriveAheadOffensiveState(bot));
        bot.myRotationInput = bot.GetStabilizationRotationOnGround();
    }
}
