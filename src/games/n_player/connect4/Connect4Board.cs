namespace Corvane.NPlayers.Connect4;

/// <summary>The grid and its rules, without a scene. Players are 1 and 2; column 0 is on the left, row 0 at the top.</summary>
public sealed class Connect4Board(int columns, int rows)
{
    private const int LineLength = 4;

    /// <summary>Steps from a line's first coin, in the order in which they count: level, upright, falling, rising.</summary>
    private static readonly (int Column, int Row, int Rotation)[] Ways = [(1, 0, 90), (0, 1, 0), (1, 1, 45), (-1, 1, -45)];

    private readonly int[,] _board = new int[columns, rows];
    private (int Column, int Row) winnerPin;
    private int _winner;
    private bool _changed;

    public int Columns { get; } = columns;

    public int Rows { get; } = rows;

    /// <summary>How the winning line lies, in degrees: 0 upright, 90 level.</summary>
    public int WinningRotation { get; private set; }

    /// <summary>The player with four in a row, or 0.</summary>
    public int Winner
    {
        get
        {
            if (_changed) FindWinner();
            return _winner;
        }
    }

    public bool IsFull
    {
        get
        {
            for (var column = 0; column < Columns; column++)
            {
                if (ColumnFree(column)) return false;
            }

            return true;
        }
    }

    /// <summary>The player whose coin is there, or 0.</summary>
    public int this[int column, int row] => _board[column, row];

    public bool ColumnFree(int column) => _board[column, 0] == 0;

    /// <summary>The highest coin's row; below the last one in an empty column.</summary>
    public int TopOf(int column)
    {
        var row = 0;
        while (row < Rows && _board[column, row] == 0) row++;
        return row;
    }

    /// <summary>False when the column is full.</summary>
    public bool DropCoin(int player, int column)
    {
        var top = TopOf(column);
        if (top == 0) return false;
        _board[column, top - 1] = player;
        _changed = true;
        return true;
    }

    /// <summary>Takes back the last drop; false when the column is empty.</summary>
    public bool RemoveTopCoin(int column)
    {
        var top = TopOf(column);
        if (top == Rows) return false;
        _board[column, top] = 0;
        _changed = true;
        return true;
    }

    /// <summary>All cells of the winning line, which may be longer than four.</summary>
    public List<(int Column, int Row)> GetWinningLine()
    {
        var way = Array.Find(Ways, way => way.Rotation == WinningRotation);
        var (column, row) = winnerPin;
        while (Holds(column - way.Column, row - way.Row, _winner)) (column, row) = (column - way.Column, row - way.Row);
        var line = new List<(int Column, int Row)>();
        for (; Holds(column, row, _winner); (column, row) = (column + way.Column, row + way.Row)) line.Add((column, row));
        return line;
    }

    private bool Holds(int column, int row, int player) =>
        column >= 0 && column < Columns && row >= 0 && row < Rows && _board[column, row] == player;

    private void FindWinner()
    {
        _changed = false;
        _winner = 0;
        for (var column = 0; column < Columns; column++)
        {
            for (var row = 0; row < Rows; row++)
            {
                var player = _board[column, row];
                if (player == 0) continue;
                foreach (var way in Ways)
                {
                    if (!IsLine(column, row, way.Column, way.Row, player)) continue;
                    (_winner, WinningRotation, winnerPin) = (player, way.Rotation, (column, row));
                    return;
                }
            }
        }
    }

    private bool IsLine(int column, int row, int stepColumn, int stepRow, int player)
    {
        for (var i = LineLength - 1; i > 0; i--)
        {
            if (!Holds(column + i * stepColumn, row + i * stepRow, player)) return false;
        }

        return true;
    }
}
