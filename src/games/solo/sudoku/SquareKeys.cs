/*
 * Moves the selection by direction keys, by touching the square where a step leads. MoveFinger
 * lifts the previous touch, lets the timer decide whether a step is due, and has Next find the
 * square.
 */
namespace Corvane.Lumira.Sudoku;

/// <summary>The direction keys touch the square beside the selected one.</summary>
public sealed class SquareKeys : HandBinding
{
    private HopTimer timer;

    public SudokuController Game { get; set; } = null!;

    public override HandGesture Gesture { get; set; } = HandGesture.Point;

    public override IEnumerable<HandKey> Keys => [HandKey.Up, HandKey.Left, HandKey.Down, HandKey.Right];

    protected override void MoveFinger()
    {
        Lift();
        var way = timer.Follow(Direction(HandKey.Up, HandKey.Left, HandKey.Down, HandKey.Right));
        if (way == Vector2.Zero || !Game.canTap) return;
        if (PlaceOf(Next(way).Owner) is { } place) Touch(place);
    }

    /// <summary>Around the board's edge; at first the middle.</summary>
    private Cell Next(Vector2 way)
    {
        if (Game.selectedCell is not { } cell) return Game.board[4, 4];
        return Game.board[Step(cell.position.X, way.X), Step(cell.position.Y, way.Y)];
    }

    /// <summary>
    /// Adding 9 keeps the sum from going negative, where % would give a negative index: from 0 a
    /// step back gives 8, and from 8 a step on gives 0.
    /// </summary>
    private static int Step(int place, float direction) => (place + MathF.Sign(MathF.Round(direction)) + 9) % 9;
}
