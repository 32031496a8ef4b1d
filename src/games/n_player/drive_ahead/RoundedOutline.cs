/*
 * Replaces each corner of a closed outline with a short curve. Of hands every corner to Round with
 * its two neighbours, wrapping around at the ends, and Toward finds where the curve leaves each
 * edge.
 */
namespace Corvane.NPlayers.DriveAhead;

/// <summary>Outlines without sharp corners.</summary>
internal static class RoundedOutline
{
    /// <summary>
    /// A corner becomes 6 + 1 = 7 points, so four corners give 28.
    /// </summary>
    private const int StepsPerCorner = 6;

    /// <param name="rounding">From a corner to where it begins to be round.</param>
    public static Vector2[] Of(Vector2[] corners, float rounding) =>
        [.. corners.SelectMany((corner, i) => Round(corners[(i + corners.Length - 1) % corners.Length], corner, corners[(i + 1) % corners.Length], rounding))];

    /// <summary>
    /// A quadratic Bézier curve that the corner pulls toward itself without being touched: halfway,
    /// the point is a quarter start, half corner and a quarter end.
    /// </summary>
    private static IEnumerable<Vector2> Round(Vector2 before, Vector2 corner, Vector2 after, float rounding)
    {
        var (start, end) = (Toward(corner, before, rounding), Toward(corner, after, rounding));
        for (var step = 0; step <= StepsPerCorner; step++)
        {
            var share = step / (float)StepsPerCorner;
            yield return Vector2.Lerp(Vector2.Lerp(start, corner, share), Vector2.Lerp(corner, end, share), share);
        }
    }

    private static Vector2 Toward(Vector2 corner, Vector2 other, float reach)
    {
        var way = other - corner;
        // At most half of an edge is used, so the curves of two neighbouring corners can't
        // overlap. With a reach of 0.8, an edge of 4 gives a share of 0.2, and an edge of 1 is
        // capped at 0.5.
        return corner + way * MathF.Min(reach / way.Length(), 0.5f);
    }
}
