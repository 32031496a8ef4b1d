namespace Corvane.NPlayers.SlotCars;

/// <summary>A side's only pedal. Whoever already holds it during the countdown drives off at GO.</summary>
public sealed class SlotCarsAcelerator : Component
{
    public RaceCar Car { get; set; } = null!;

    public bool IsPressed { get; set; }

    protected override void OnFrame()
    {
        if (IsPressed) Car.PressAcceleration();
        else Car.ReleaseAcceleration();
    }
}
