namespace Corvane.NPlayers.DriveAhead;

/// <summary>A slab that cars stand on.</summary>
/// <param name="Height">Of its storey; larger is higher.</param>
/// <param name="Colors">Of what it is made of.</param>
/// <param name="Top">Its upper side from the left to the right.</param>
/// <param name="Thickness">Down from there.</param>
internal sealed record Floor(int Height, ColorRamp Colors, Vector2[] Top, float Thickness)
{
    /// <summary>From a corner to where it begins to be round.</summary>
    public float Rounding { get; init; } = 0.2f;

    /// <summary>Degrees by which it tips to both sides when it lies on its middle like a seesaw.</summary>
    public float? Swing { get; init; }

    public Vector2[] Outline => RoundedOutline.Of([.. Top, .. Top.Reverse().Select(point => point - new Vector2(0, Thickness))], Rounding);
}
