namespace Corvane.NPlayers.DriveAhead;

/// <summary>A slab that cars stand on.</summary>
/// <param name="Height">Of its storey; larger is higher.</param>
/// <param name="Colors">Of what it is made of.</param>
/// <param name="Top">Its upper side from the left to the right.</param>
/// <param name="Thickness">Down from there.</param>
internal sealed record Floor(int Height, ColorRamp Colors, Vector2[] Top, float Thickness)
{
    /// <summary>How round its corners are.</summary>
    public float Rounding { get; init; } = 0.2f;

    public Vector2[] Outline => Round([.. Top, .. Top.Reverse().Select(point => point - new Vector2(0, Thickness))], Rounding);

    private static Vector2[] Round(Vector2[] corners, float rounding)
    {
        const int steps = 6;
        var outline = new List<Vector2>();
        for (var i = 0; i < corners.Length; i++)
        {
            var corner = corners[i];
            var (before, after) = (corners[(i + corners.Length - 1) % corners.Length] - corner, corners[(i + 1) % corners.Length] - corner);
            var reach = MathF.Min(rounding, MathF.Min(before.Length(), after.Length()) / 2);
            var (start, end) = (corner + Vector2.Normalize(before) * reach, corner + Vector2.Normalize(after) * reach);
            for (var step = 0; step <= steps; step++)
            {
                var share = step / (float)steps;
                outline.Add(Vector2.Lerp(Vector2.Lerp(start, corner, share), Vector2.Lerp(corner, end, share), share));
            }
        }

        return [.. outline];
    }
}
