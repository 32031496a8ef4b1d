namespace Corvane.NPlayers.DriveAhead.BotStates;

/// <summary>What the computer's driver has in mind.</summary>
public abstract class DriveAheadBotState(DriveAheadBot bot)
{
    /// <summary>It drives on as before while the state says nothing.</summary>
    public virtual bool KeepsDirection => false;

    protected DriveAheadBot bot { get; } = bot;

    protected DriveAheadSurface? Surface => bot.CurrentSurface;

    protected DriveAheadSurface? OpponentSurface => bot.Opponent?.CurrentSurface;

    /// <summary>By how many storeys the opponent is higher; none while one of the cars is in the air.</summary>
    protected int? Climb => OpponentSurface?.surfaceHeight - Surface?.surfaceHeight;

    protected bool IsOpponentInAir => bot.Opponent is { isVehicleOnAir: true };

    public virtual void OnEnter()
    {
    }

    public virtual void OnExit()
    {
    }

    /// <summary>Once a physics step, on the ground.</summary>
    public abstract void UpdateState();
}
