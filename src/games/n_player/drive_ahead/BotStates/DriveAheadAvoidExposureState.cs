namespace Corvane.NPlayers.DriveAhead.BotStates;

/// <summary>Keeps its head away from an opponent that is higher, and drives through below one that flies over it.</summary>
public sealed class DriveAheadAvoidExposureState(DriveAheadBot bot) : DriveAheadBotState(bot)
{
    private const float exposureThreshold = 2;

    public override bool KeepsDirection => true;

    public override void UpdateState()
    {
        if (bot.Opponent is not { } opponent) return;
        var isBelow = IsOpponentInAir && MathF.Abs(opponent.Transform.Position.X - bot.Transform.Position.X) < exposureThreshold;
        if (Climb is not { } climb)
        {
            if (Surface is null || !isBelow || bot.hasInvertedDirection) return;
            bot.SetDirection(bot.WayToOpponent);
            bot.hasInvertedDirection = true;
            return;
        }

        if (climb > 0 && !bot.hasInvertedDirection && !bot.hasInvertedDirectionOnStall) bot.SetDirection(-bot.WayToOpponent);
        if (isBelow) return;
        bot.hasInvertedDirection = false;
        if (climb <= 0 && !IsOpponentInAir) bot.ChangeState(new DriveAheadDecisionState(bot));
    }
}
