namespace Corvane.Lumira.Sudoku;

/// <summary>The direction keys touch the square beside the selected one.</summary>
public sealed class SquareKeys : HandBinding
{
    private const float SecondsToRepeat = 0.3f;
    private const float SecondsBetweenSteps = 0.1f;

    private Vector2 lastDirection;
    private double nextStep;

    public SudokuController Game { get; set; } = null!;

    public override HandGesture Gesture { get; set; } = HandGesture.Point;

    public override IEnumerable<HandKey> Keys => [HandKey.Up, HandKey.Left, HandKey.Down, HandKey.Right];

    protected override void MoveFinger()
    {
        Lift();
        var direction = Direction(HandKey.Up, HandKey.Left, HandKey.Down, HandKey.Right);
        var isNew = direction != lastDirection;
        lastDirection = direction;
        if (direction == Vector2.Zero || !Game.canTap || (!isNew && Clock.RealNowExact < nextStep)) return;
        nextStep = Clock.RealNowExact + (isNew ? SecondsToRepeat : SecondsBetweenSteps);
        if (PlaceOf(Next(direction).Owner) is { } place) Touch(place);
    }

    /// <summary>Around the board's edge; at first the middle.</summary>
    private Cell Next(Vector2 direction)
    {
        if (Game.selectedCell is not { } cell) return Game.board[4, 4];
        return Game.board[Step(cell.position.X, direction.X), Step(cell.position.Y, direction.Y)];
    }

    private static int Step(int place, float direction) => (place + MathF.Sign(MathF.Round(direction)) + 9) % 9;
}
