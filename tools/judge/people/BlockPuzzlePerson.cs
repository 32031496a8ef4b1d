using Corvane.Lumira.BlockPuzzle;

/// <summary>Lays pieces where they touch most of what lies there, so that few holes remain.</summary>
[Plays("62_BLOCKPUZZLE")]
internal sealed class BlockPuzzlePerson(Seat seat) : Person(seat)
{
    private static readonly Vector2Int[] Around = [Vector2Int.Up, Vector2Int.Down, Vector2Int.Left, Vector2Int.Right];

    private static BlockPuzzleController Puzzle => BlockPuzzleController.instance;

    protected override float Thinking => 1;

    protected override void Choose()
    {
        if (Puzzle.gameOver.Active)
        {
            if (Puzzle.gameOver.GetInChildren<Button>() is { } next) Tap(Pixel(next));
            return;
        }

        var free = Game.GetAllInChildren<Slot>().Where(slot => slot.IsFree()).ToDictionary(slot => slot.position);
        var moves =
            (from piece in Game.GetAllInChildren<Piece>()
            from slot in free.Values
            where piece.positions.TrueForAll(cell => free.ContainsKey(slot.position + cell))
            select (piece, slot)).ToList();
        if (moves.Count == 0) return;
        var (chosen, place) = Best(moves, move => (float)move.piece.positions.Average(cell => Around.Count(way => !free.ContainsKey(move.slot.position + cell + way))));
        Hand.Drag(Pixel(chosen), Pixel(place.Transform.Position2D + FingerFromPivot(chosen)));
    }

    /// <summary>The piece is carried above the finger.</summary>
    private static Vector2 FingerFromPivot(Piece piece)
    {
        var slots = Game.GetAllInChildren<Slot>();
        var pitch = slots[1].Transform.Position.Y - slots[0].Transform.Position.Y;
        var min = new Vector2(piece.positions.Min(cell => cell.X), piece.positions.Min(cell => cell.Y));
        var max = new Vector2(piece.positions.Max(cell => cell.X), piece.positions.Max(cell => cell.Y));
        return (min + max) / 2 * pitch - new Vector2(0, piece.touchOffset + (max.Y - min.Y) / 2 * pitch);
    }
}
