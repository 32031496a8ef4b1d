/// <summary>The ground between things that stand still, for somebody round who walks around them.</summary>
/// <param name="area">Where their middle may be.</param>
/// <param name="radius">Theirs.</param>
/// <param name="obstacles">Layers of what stands there.</param>
public sealed class WalkableGround(Rect area, float radius, ulong obstacles)
{
    /// <summary>Units from one place to the next of those that a way leads through.</summary>
    private const float Step = 1;

    /// <summary>Directions in which somebody thinks of fleeing.</summary>
    private const int Flights = 16;

    /// <summary>Who walks along something may touch it.</summary>
    private const float Tolerance = 0.05f;

    private static readonly Vector2Int[] Neighbours = [new(1, 0), new(0, 1), new(-1, 0), new(0, -1), new(1, 1), new(-1, 1), new(-1, -1), new(1, -1)];

    private readonly Dictionary<Vector2Int, bool> free = [];

    public Rect Area => area;

    /// <summary>The direction in which the shortest way begins; none for who is there.</summary>
    public Vector2 Towards(Vector2 from, Vector2 goal)
    {
        var next = IsOpen(from, goal) ? goal : FindNext(from, goal);
        return next == from ? Vector2.Zero : Vector2.Normalize(next - from);
    }

    /// <summary>The direction in which there is room, and which leads farthest from somebody.</summary>
    /// <param name="ahead">How far they look ahead.</param>
    public Vector2 AwayFrom(Vector2 from, Vector2 hunter, float ahead) => Enumerable.Range(0, Flights)
        .Select(static i => Rotations.Direction(360f * i / Flights))
        .MaxBy(way =>
        {
            var place = from + ahead * way;
            var isFree = area.Contains(place) && IsOpen(from, place);
            return Vector2.Distance(place, hunter) - (isFree ? 0 : 2 * ahead);
        });

    /// <summary>Nothing stands between the two places.</summary>
    public bool IsOpen(Vector2 from, Vector2 to)
    {
        var way = to - from;
        return way == Vector2.Zero || Physics2D.CircleCast(from, radius - Tolerance, Vector2.Normalize(way), way.Length(), obstacles, triggers: false) is null;
    }

    /// <summary>The farthest place on the way that can be walked to straight.</summary>
    private Vector2 FindNext(Vector2 from, Vector2 goal)
    {
        if (NearestFree(from) is not { } start || NearestFree(goal) is not { } end) return goal;
        var way = Ways.Find(start, end, StepsFrom, place => Vector2.Distance(At(place), At(end)));
        if (way is null or []) return start == end ? goal : At(start);
        for (var i = way.Count - 1; i > 0; i--)
        {
            if (IsOpen(from, At(way[i]))) return At(way[i]);
        }

        return IsOpen(from, At(way[0])) ? At(way[0]) : At(start);
    }

    private Vector2Int? NearestFree(Vector2 place)
    {
        var middle = new Vector2Int((int)MathF.Round((place.X - area.X) / Step), (int)MathF.Round((place.Y - area.Y) / Step));
        Vector2Int? nearest = null;
        for (var x = -2; x <= 2; x++)
        {
            for (var y = -2; y <= 2; y++)
            {
                var other = new Vector2Int(middle.X + x, middle.Y + y);
                if (!IsFree(other) || (nearest is { } best && Vector2.Distance(At(best), place) <= Vector2.Distance(At(other), place))) continue;
                nearest = other;
            }
        }

        return nearest;
    }

    /// <summary>Nobody squeezes past a corner.</summary>
    private IEnumerable<(Vector2Int Place, float Cost)> StepsFrom(Vector2Int place)
    {
        foreach (var way in Neighbours)
        {
            var next = new Vector2Int(place.X + way.X, place.Y + way.Y);
            if (!IsFree(next) || !IsFree(new Vector2Int(next.X, place.Y)) || !IsFree(new Vector2Int(place.X, next.Y))) continue;
            yield return (next, Vector2.Distance(At(place), At(next)));
        }
    }

    private bool IsFree(Vector2Int place)
    {
        if (free.TryGetValue(place, out var known)) return known;
        return free[place] = area.Contains(At(place)) && Physics2D.OverlapCircle(At(place), radius, obstacles, triggers: false) is null;
    }

    private Vector2 At(Vector2Int place) => new(area.X + Step * place.X, area.Y + Step * place.Y);
}
