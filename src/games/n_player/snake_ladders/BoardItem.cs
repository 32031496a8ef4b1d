namespace Corvane.NPlayers.SnakeLadders;

/// <summary>A ladder, which is climbed, or a snake, which swallows whoever steps on its head.</summary>
public sealed class BoardItem
{
    private const int Bends = 24;
    private const float Sway = 0.3f;
    private const float WaveLength = 1.6f;

    /// <param name="from">The number of the patch that starts it.</param>
    /// <param name="to">The number of the patch that it leads to.</param>
    public BoardItem(int from, int to)
    {
        (BoardSlotFrom, BoardSlotTo) = (from, to);
        Type = to > from ? BoardItemType.Ladders : BoardItemType.Snake;
        var (lower, upper) = (SnakeLaddersBoard.PlaceOf(Math.Min(from, to)), SnakeLaddersBoard.PlaceOf(Math.Max(from, to)));
        Path = new SplinePath(Type == BoardItemType.Ladders ? [lower, upper] : Wind(lower, upper));
    }

    public BoardItemType Type { get; }

    public int BoardSlotFrom { get; }

    public int BoardSlotTo { get; }

    /// <summary>From its lower end to its upper one.</summary>
    public SplinePath Path { get; }

    private static IEnumerable<Vector3> Wind(Vector3 tail, Vector3 head)
    {
        var way = head - tail;
        var aside = Vector3.Normalize(new Vector3(-way.Y, way.X, 0));
        var waves = MathF.Max(1, MathF.Round(way.Length() / WaveLength));
        for (var bend = 0; bend <= Bends; bend++)
        {
            var share = (float)bend / Bends;
            var calm = MathF.Min(1, 4 * MathF.Min(share, 1.1f - share));
            // Smoothly, so that no corner shows where the sway reaches its full width.
            calm *= calm * (3 - 2 * calm);
            yield return tail + share * way + Sway * calm * MathF.Sin(share * waves * MathF.PI) * aside;
        }
    }
}
