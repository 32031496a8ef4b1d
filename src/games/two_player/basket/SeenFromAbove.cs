namespace Corvane.Lumira.Basket;

/// <summary>The flat picture of something on the court. The higher that is, the nearer to the viewer it looks.</summary>
public sealed class SeenFromAbove : Component
{
    /// <summary>How much larger it looks for each unit of height.</summary>
    private const float Nearness = 0.07f;

    /// <summary>What is carried is lower.</summary>
    private const float LowestFlight = 0.7f;

    private const float HighestFlight = 10;

    private Vector3 offset;

    public Transform Thing { get; set; } = null!;

    /// <summary>Told while the thing flies: its height as a share of the highest.</summary>
    public Action<float>? Flies { get; set; }

    /// <summary>Takes the picture away from the thing, or back to it, such as out of a nose.</summary>
    public void Slide(Vector3 from, Vector3 to, float seconds)
    {
        offset = from;
        TarselTween.Valore(Owner, from, to, seconds).SetCancellaTweenSimili().SetOnUpdate((Vector3 value) => offset = value);
    }

    protected override void OnLateFrame()
    {
        var place = Thing.Position;
        var height = MathF.Max(0, place.Y - Court.BallRadius);
        Transform.Position = Court.Seen(place) + offset;
        Transform.LocalScale = Thing.LocalScale * (1 + Nearness * height);
        if (height > LowestFlight) Flies?.Invoke(height / HighestFlight);
    }
}
