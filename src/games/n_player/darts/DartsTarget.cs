namespace Corvane.NPlayers.Darts;

/// <summary>The board and what each of its places is worth. Its picture has the same measures.</summary>
public static class DartsTarget
{
    /// <summary>Radii as shares of the board's: the bull, the ring around it, the trebles from and to, and the doubles from their inner edge on.</summary>
    public const float Bull = 0.1f;
    public const float OuterBull = 0.22f;
    public const float TrebleFrom = 0.52f;
    public const float TrebleTo = 0.66f;
    public const float DoubleFrom = 0.86f;

    private const float SectorAngle = 18;

    /// <summary>Clockwise from the top.</summary>
    private static readonly int[] Sectors = [20, 1, 18, 4, 13, 6, 10, 15, 2, 17, 3, 19, 7, 16, 8, 11, 14, 9, 12, 5];

    /// <summary>Each score that a single dart can have.</summary>
    public static IEnumerable<int> Scores { get; } = [.. Sectors.SelectMany(sector => new[] { sector, 2 * sector, 3 * sector }), 25, 50];

    /// <summary>The middle of each field that is worth as much, with the board's radius as 1.</summary>
    public static IEnumerable<Vector2> GetPlaces(int score)
    {
        if (score == 50) yield return Vector2.Zero;
        if (score == 25) yield return new Vector2(0, -(Bull + OuterBull) / 2);
        for (var i = 0; i < Sectors.Length; i++)
        {
            var way = Rotations.Direction(90 - i * SectorAngle);
            if (Sectors[i] == score) yield return way * (OuterBull + TrebleFrom) / 2;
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
        var clockwise = Rotations.Wrap(90 - Rotations.Of(place) + SectorAngle / 2);
        var multiplier = distance >= DoubleFrom ? 2 : distance is >= TrebleFrom and <= TrebleTo ? 3 : 1;
        return (Sectors[(int)(clockwise / SectorAngle) % Sectors.Length], multiplier);
    }

    public static int GetScore(Vector2 place)
    {
        var (sector, multiplier) = GetHit(place);
        return sector * multiplier;
    }
}
