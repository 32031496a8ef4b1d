namespace Corvane.NPlayers.DriveAhead.BotStates;

/// <summary>Holds still at an edge until the opponent comes.</summary>
public sealed class DriveAheadIdleState(DriveAheadBot bot) : DriveAheadBotState(bot)
{
    private const float HoldingDrag = 50;
    private const float SteepestDrag = 1000;

    public override void OnExit() => bot.Brake(DriveAheadBot.LeastWheelDrag);

    public override void UpdateState()
    {
        if (Surface == OpponentSurface)
        {
            bot.ChangeState(new DriveAheadDecisionState(bot));
            return;
        }

        var normal = bot.GetSurfaceInfo().Normal;
        var slope = normal == Vector2.Zero ? 0 : MathF.Abs(Rotations.Difference(90, Rotations.Of(normal)));
        bot.Brake(float.Lerp(HoldingDrag, SteepestDrag, Math.Clamp(slope / 90, 0, 1)));
    }
}
