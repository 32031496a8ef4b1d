namespace Corvane.Lumira.BlockPuzzle;

/// <summary>A shape that pieces come in.</summary>
/// <param name="difficulty">How hard it is to find room for it, whatever the match's difficulty.</param>
/// <param name="shape">Its cells, counted from the one with the eyes.</param>
public sealed record PieceInfo(Difficulty difficulty, IReadOnlyList<Vector2Int> shape)
{
    private const char Eyes = 'o';
    private const char Cell = '#';

    /// <summary>Reads a drawing, row by row from the top, as in "#o#/.#.". The o bears the eyes.</summary>
    public static PieceInfo Read(Difficulty difficulty, string drawing)
    {
        var rows = drawing.Split('/');
        var cells = new List<Vector2Int>();
        var pivot = Vector2Int.Zero;
        for (var row = 0; row < rows.Length; row++)
        {
            for (var x = 0; x < rows[row].Length; x++)
            {
                var cell = new Vector2Int(x, rows.Length - 1 - row);
                if (rows[row][x] == Eyes) pivot = cell;
                if (rows[row][x] is Eyes or Cell) cells.Add(cell);
            }
        }

        return new PieceInfo(difficulty, [.. cells.Select(cell => cell - pivot)]);
    }
}
