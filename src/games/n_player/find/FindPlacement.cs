namespace Corvane.NPlayers.Find;

/// <summary>Where and how a garment lies on a disc.</summary>
/// <param name="Prefab">Its picture.</param>
/// <param name="SlotRadius">Of the place that it has for itself.</param>
public sealed record FindPlacement(Sprite Prefab, float SlotRadius)
{
    /// <summary>From the disc's middle.</summary>
    public Vector2 Position { get; init; }

    /// <summary>In degrees.</summary>
    public float Rotation { get; init; }

    public SizeTier Tier { get; init; }

    /// <summary>Its radius as a share of its place's.</summary>
    public float SizePercent { get; init; }

    public float Radius => SizePercent * SlotRadius;
}
