namespace Corvane.Lumira.Chess2;

/// <summary>A square of the board. Columns count from the left, rows from red's side.</summary>
public sealed class Chess2Square(int x, int y)
{
    public Vector2Int coordinate { get; } = new(x, y);

    public Chess2Piece? piece { get; set; }

    /// <summary>Squares are a unit wide, from the world's origin on.</summary>
    public Vector3 piecePosition { get; } = new(x + 0.5f, y + 0.5f, 0);

    public bool IsFree() => piece is null;
}
