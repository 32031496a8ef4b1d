namespace Corvane.NPlayers.SlotCars;

/// <summary>A side's only pedal. Whoever already holds it during the countdown drives off at GO.</summary>
public sealed class SlotCarsAcelerator : Component
{
    /// <summary>Laps a second. Whoever lets go of a slower car has only tapped.</summary>
    private const float Crawl = 0.06f;

    /// <summary>
    /// From the road's middle to the word, which stands above or below it, nearer to the table's middle. Red's is farther
    /// away, as the cars may be side by side, and words rise.
    /// </summary>
    private static readonly PerSide<float> WordDistance = new(red: 2.3f, blue: 1.2f);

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
        var (side, place) = (Car.Player.Side, Car.PlaceOnRoad);
        side.AskToHold(place - MathF.CopySign(WordDistance[side], Vector2.Dot(place, Screen.Up)) * Screen.Up);
    }
}
