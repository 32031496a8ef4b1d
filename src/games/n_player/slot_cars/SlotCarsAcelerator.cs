namespace Corvane.NPlayers.SlotCars;

/// <summary>A side's only pedal. Whoever already holds it during the countdown drives off at GO.</summary>
public sealed class SlotCarsAcelerator : Component
{
    /// <summary>Laps a second. Whoever lets go of a slower car has only tapped.</summary>
    private const float Crawl = 0.06f;

    /// <summary>From the car to the word, which stands above or below it, nearer to the table's middle.</summary>
    private const float WordDistance = 1;

    public RaceCar Car { get; set; } = null!;

    public bool IsPressed { get; set; }

    protected override void OnFrame()
    {
        if (IsPressed) Car.PressAcceleration();
        else if (Car.IsAccelerating) LetGo();
    }

    private void LetGo()
    {
        Car.ReleaseAcceleration();
        if (Car.CurrentSpeed >= Crawl || Car.TriggeredAccident) return;
        var place = Car.Look.Eyes.Transform.Position2D;
        Car.Player.Side.AskToHold(place - MathF.CopySign(WordDistance, Vector2.Dot(place, Screen.Up)) * Screen.Up);
    }
}
