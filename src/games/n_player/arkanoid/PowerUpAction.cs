namespace Corvane.NPlayers.Arkanoid;

/// <summary>Takes a power-up's effect back after a number of paddle hits.</summary>
internal sealed class PowerUpAction(int countDown, Action action)
{
    /// <summary>Hits that are left.</summary>
    public int countDown { get; set; } = countDown;

    public Action action { get; } = action;
}
