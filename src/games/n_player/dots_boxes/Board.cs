namespace Corvane.NPlayers.DotsBoxes;

/// <summary>The yard without a scene. Distances are in boxes, from the middle.</summary>
public sealed class Board
{
    public Board(int columns, int rows)
    {
        var level = AddLines(columns, rows + 1, isUpright: false);
        var upright = AddLines(columns + 1, rows, isUpright: true);
        for (var row = 0; row < rows; row++)
        {
            for (var column = 0; column < columns; column++)
            {
                var box = new BoardBox(
                    PlaceOf(column, row, columns, rows),
                    [level[column, row], upright[column + 1, row], level[column, row + 1], upright[column, row]]);
                foreach (var line in box.LineConnections) line.BoxConnections.Add(box);
                Boxes.Add(box);
            }
        }
    }

    public List<BoardLine> Lines { get; } = [];

    public List<BoardBox> Boxes { get; } = [];

    /// <summary>Draws the line, and gives the boxes that it closes; none when it was there before.</summary>
    public static List<BoardBox> Draw(BoardLine line)
    {
        if (line.IsCompleted) return [];
        line.IsCompleted = true;
        return line.BoxConnections.FindAll(box => box.IsCompleted);
    }

    /// <summary>Lines beside this one that would close a box now.</summary>
    public static IEnumerable<BoardLine> FindClosingLines(BoardLine line) =>
        from near in line.BoxConnections
        from side in near.LineConnections
        where !side.IsCompleted && side.BoxConnections.Exists(box => box.NumberOfLinesCompleted == 3)
        select side;

    private static Vector2 PlaceOf(int column, int row, int columns, int rows) =>
        new(column - (columns - 1) / 2f, (rows - 1) / 2f - row);

    private BoardLine[,] AddLines(int columns, int rows, bool isUpright)
    {
        var lines = new BoardLine[columns, rows];
        for (var row = 0; row < rows; row++)
        {
            for (var column = 0; column < columns; column++)
            {
                lines[column, row] = new BoardLine(PlaceOf(column, row, columns, rows), isUpright);
                Lines.Add(lines[column, row]);
            }
        }

        return lines;
    }
}
