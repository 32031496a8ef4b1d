namespace Corvane.NPlayers.SlotCars;

/// <summary>Says that somebody's last lap begins.</summary>
public sealed class SlotCarsUI : Component
{
    private static readonly StringaTradotta LastLap = new("Last lap!");

    /// <summary>Nothing that is played with lies there.</summary>
    public Transform Plate { get; set; } = null!;

    public void ShowFinalLapMessage(Side side) => Effects.Announce(Plate.Position, LastLap, side.Colors, size: 0.5f);
}
