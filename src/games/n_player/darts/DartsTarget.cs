namespace Corvane.NPlayers.Darts;

/// <summary>The board and what each of its places is worth. Its picture has the same measures.</summary>
public static class DartsTarget
{
    /// <summary>Radii as shares of the board's: the bull, the ring around it, the trebles from and to, and the doubles from their inner edge on.</summary>
    public const float Bull = 0.12f;
    public const float OuterBull = 0.26f;
    public const float TrebleFrom = 0.5f;
    public const float TrebleTo = 0.68f;
    public const float DoubleFrom = 0.84f;

    /// <summary>Radii of the edges between the rings, from the inside out.</summary>
    private static readonly float[] Edges = [OuterBull, TrebleFrom, TrebleTo, DoubleFrom, 1];

    /// <summary>Clockwise from the top. They are few and wide, so that the last points don't take for ever.</summary>
    public static readonly int[] Sectors = [12, 3, 8, 5, 10, 1, 9, 4, 11, 2, 7, 6];

    private static readonly float SectorAngle = 360f / Sectors.Length;

    /// <summary>The doubles, the trebles and the bull.</summary>
    public static Vector2[][] WorthAimingAt => [Arc(1, 0, 360), Arc(DoubleFrom, 0, 360), Arc(TrebleTo, 0, 360), Arc(TrebleFrom, 0, 360), Arc(Bull, 0, 360)];

    /// <summary>Each score that a single dart can have.</summary>
    public static IEnumerable<int> Scores { get; } = [.. Sectors.SelectMany(sector => new[] { sector, 2 * sector, 3 * sector }), 25, 50];

    /// <summary>The middle of each field that is worth as much, with the board's radius as 1.</summary>
    public static IEnumerable<Vector2> GetPlaces(int score)
    {
        if (score == 50) yield return Vector2.Zero;
        if (score == 25) yield return new Vector2(0, -(Bull + OuterBull) / 2);
        for (var i = 0; i < Sectors.Length; i++)
        {
            var way = Rotations.Direction(AngleOf(i));
            if (Sectors[i] == score)
            {
                yield return way * (OuterBull + TrebleFrom) / 2;
                yield return way * (TrebleTo + DoubleFrom) / 2;
            }

            if (2 * Sectors[i] == score) yield return way * (DoubleFrom + 1) / 2;
            if (3 * Sectors[i] == score) yield return way * (TrebleFrom + TrebleTo) / 2;
        }
    }

    /// <summary>The sector's number and how often it counts; a miss is 0.</summary>
    /// <param name="place">From the middle, with the board's radius as 1.</param>
    public static (int Sector, int Multiplier) GetHit(Vector2 place)
    {
        var distance = place.Length();
        if (distance > 1) return (0, 0);
        if (distance <= Bull) return (50, 1);
        if (distance <= OuterBull) return (25, 1);
        var multiplier = distance >= DoubleFrom ? 2 : distance is >= TrebleFrom and <= TrebleTo ? 3 : 1;
        return (Sectors[SectorAt(place)], multiplier);
    }

    /// <summary>What surrounds the field that is hit there.</summary>
    /// <param name="place">From the middle, with the board's radius as 1, as in the outlines.</param>
    public static Vector2[][] GetOutlines(Vector2 place)
    {
        var distance = place.Length();
        if (distance <= Bull) return [Arc(Bull, 0, 360)];
        if (distance <= OuterBull) return [Arc(OuterBull, 0, 360), Arc(Bull, 0, 360)];
        var ring = Array.FindIndex(Edges, edge => distance <= edge);
        var middle = AngleOf(SectorAt(place));
        var (from, to) = (middle - SectorAngle / 2, middle + SectorAngle / 2);
        return [[.. Arc(Edges[ring - 1], from, to), .. Arc(Edges[ring], to, from)]];
    }

    public static int GetScore(Vector2 place)
    {
        var (sector, multiplier) = GetHit(place);
        return sector * multiplier;
    }

    /// <summary>Angle of the sector's middle.</summary>
    public static float AngleOf(int sector) => 90 - sector * SectorAngle;

    private static int SectorAt(Vector2 place) =>
        (int)(Rotations.Wrap(90 - Rotations.Of(place) + SectorAngle / 2) / SectorAngle) % Sectors.Length;

    private static Vector2[] Arc(float radius, float from, float to)
    {
        const int Steps = 72;
        return [.. Enumerable.Range(0, Steps + 1).Select(step => radius * Rotations.Direction(float.Lerp(from, to, (float)step / Steps)))];
    }
}
