namespace Corvane.Lumira.TapMatch.Making;

/// <summary>The lowest layer of levels, drawn in shapes.txt.</summary>
internal sealed class Shape
{
    private const string LetterPrefix = "letter ";

    private Shape(string text)
    {
        var lines = text.Split('\n');
        Name = lines[0];
        Tiles =
        [
            .. from row in Enumerable.Range(0, lines.Length - 1)
               from column in Enumerable.Range(0, lines[row + 1].Length)
               where lines[row + 1][column] == '#'
               select new Vector2Int(column, Level.HEIGHT - 1 - row) * Level.TILE_SIZE,
        ];
    }

    public string Name { get; }
    public bool IsLetter => Name.StartsWith(LetterPrefix, StringComparison.Ordinal);

    /// <summary>In fine cells. They lie in the top left corner of the grid.</summary>
    public Vector2Int[] Tiles { get; }

    public static Shape[] ReadAll()
    {
        using var reader = new StreamReader(typeof(Shape).Assembly.GetManifestResourceStream("shapes.txt")!);
        return [.. reader.ReadToEnd().Trim().Split("\n\n").Select(text => new Shape(text))];
    }
}
