namespace Corvane.NPlayers.DriveAhead.BotStates;

/// <summary>Drives at the opponent, with its front up.</summary>
public sealed class DriveAheadOffensiveState(DriveAheadBot bot) : DriveAheadBotState(bot)
{
    public override void OnExit() => bot.myRotationInput = 0;

    public override void UpdateState()
    {
        if (Climb is not (null or 0))
        {
            bot.ChangeState(new DriveAheadDecisionState(bot));
        }
        else if (bot.ShouldBotRetreat())
        {
            bot.ChangeState(new DriveAheadAvoidCrashState(bot));
        }
        else
        {
            bot.SetDirection(bot.WayToOpponent);
            var balance = bot.GetStabilizationRotationOnGround();
            bot.myRotationInput = balance != 0 ? balance : bot.movementInput;
        }
    }
}
