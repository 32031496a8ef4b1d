/// <summary>Ways over squares of a map, on which a hash is a wall.</summary>
public class WayTests
{
    [Theory]
    [InlineData("S.G", 2)]
    [InlineData("S#G", -1)]
    [InlineData("S#G/.#./...", 6)]
    [InlineData("S..../.###./...#G", 6)]
    public void FindsTheFewestSteps(string map, int steps)
    {
        var way = Ways.Find(Of(map, 'S'), Of(map, 'G'), place => Neighbours(map, place));
        Assert.Equal(steps, way?.Count ?? -1);
        if (way is not null) Assert.Equal(Of(map, 'G'), way[^1]);
    }

    /// <summary>The straight way leads through mud. Knowing the distance must not change the answer.</summary>
    [Theory]
    [InlineData(2, 2)]
    [InlineData(9, 4)]
    public void WeighsWhatStepsCost(float mud, int steps)
    {
        const string map = "S~G/...";
        foreach (var rest in new Func<Vector2Int, float>?[] { null, static place => Math.Abs(2 - place.X) })
        {
            var way = Ways.Find(Of(map, 'S'), Of(map, 'G'), place => Neighbours(map, place, mud), rest);
            Assert.Equal(steps, way!.Count);
        }
    }

    private static Vector2Int Of(string map, char sign)
    {
        var rows = map.Split('/');
        var row = Array.FindIndex(rows, text => text.Contains(sign));
        return new Vector2Int(rows[row].IndexOf(sign), row);
    }

    private static IEnumerable<(Vector2Int Place, float Cost)> Neighbours(string map, Vector2Int place, float mud = 1)
    {
        var rows = map.Split('/');
        foreach (var step in new[] { Vector2Int.Right, Vector2Int.Up, Vector2Int.Left, Vector2Int.Down })
        {
            var next = place + step;
            if (next.Y < 0 || next.Y >= rows.Length || next.X < 0 || next.X >= rows[next.Y].Length || rows[next.Y][next.X] == '#') continue;
            yield return (next, rows[next.Y][next.X] == '~' ? mud : 1);
        }
    }
}
