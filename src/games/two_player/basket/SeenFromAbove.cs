namespace Corvane.Lumira.Basket;

/// <summary>The flat picture of something on the court. The higher that is, the nearer to the viewer it looks.</summary>
public sealed class SeenFromAbove : Component
{
    /// <summary>How much larger it looks for each unit of height.</summary>
    private const float Nearness = 0.07f;

    /// <summary>What is carried is lower.</summary>
    private const float LowestFlight = 0.7f;

    private const float HighestFlight = 10;

    public Transform Thing { get; set; } = null!;

    /// <summary>How far the picture is still from its place, such as on its way out of a nose.</summary>
    public Vector3 Offset { get; set; }

    /// <summary>Told while the thing flies: its height as a share of the highest.</summary>
    public Action<float>? Flies { get; set; }

    protected override void OnLateFrame()
    {
        var place = Thing.Position;
        var height = MathF.Max(0, place.Y - Court.BallRadius);
        Transform.Position = Court.Seen(place) + Offset;
        Transform.LocalScale = Thing.LocalScale * (1 + Nearness * height);
        if (height > LowestFlight) Flies?.Invoke(height / HighestFlight);
    }
}
