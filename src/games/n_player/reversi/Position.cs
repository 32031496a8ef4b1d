namespace Corvane.NPlayers.Reversi;

/// <summary>A square; both numbers count from the upper left corner.</summary>
public readonly record struct Position(int Row, int Col)
{
    public bool IsInsideBoard => Row is >= 0 and < Board.Size && Col is >= 0 and < Board.Size;

    public bool IsCorner => Row is 0 or Board.Size - 1 && Col is 0 or Board.Size - 1;

    public static Position operator +(Position a, Position b) => new(a.Row + b.Row, a.Col + b.Col);
}
