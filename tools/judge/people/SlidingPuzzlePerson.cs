using Corvane.Lumira.SlidingPuzzle;

/// <summary>Mends the picture row by row, as people do, and sometimes pushes any piece while they look for the way.</summary>
[Plays("18_SLIDINGPUZZLE")]
internal sealed class SlidingPuzzlePerson(Seat seat) : Person(seat)
{
    private static SlidingPuzzleLayoutOrganizer Board => SlidingPuzzleLayoutOrganizer.Instance;

    private static int Width => Board.gameField.X;

    public override bool CanAct => base.CanAct && !SlidingPuzzleButton.isMoving;

    protected override void Choose()
    {
        // The piece in each cell, row by row.
        var cells = Board.pieces.OrderBy(CellOf).Select(piece => piece.index).ToArray();
        var gap = CellOf(Board.pieces[^1]);
        var pressed = Notices() ? NextStep(cells, gap) : Random.GetItems([.. Around(gap)], 1)[0];
        Tap(Pixel(Board.pieces[cells[pressed]]));
    }

    private static int CellOf(SlidingPuzzleButton piece) => piece.PositionInGrid.X - piece.PositionInGrid.Y * Width;

    private static IEnumerable<int> Around(int cell)
    {
        if (cell % Width > 0) yield return cell - 1;
        if (cell % Width < Width - 1) yield return cell + 1;
        if (cell >= Width) yield return cell - Width;
        if (cell < Width * (Width - 1)) yield return cell + Width;
    }

    /// <summary>
    /// The pieces that are brought home together, in order. The last two of a row need each other's room; of the last two
    /// rows, so do the pieces of a column.
    /// </summary>
    private static IEnumerable<int[]> Tasks()
    {
        for (var row = 0; row < Width - 2; row++)
        {
            for (var column = 0; column < Width - 2; column++) yield return [row * Width + column];
            yield return [row * Width + Width - 2, row * Width + Width - 1];
        }

        var last = Width * (Width - 2);
        for (var column = 0; column < Width - 2; column++) yield return [last + column, last + Width + column];
        yield return [last + Width - 2, last + Width - 1, last + 2 * Width - 2];
    }

    /// <summary>The cell to press for the shortest way to the end of the next task, which leaves alone what is done.</summary>
    private static int NextStep(int[] cells, int gap)
    {
        var done = Tasks().TakeWhile(task => Array.TrueForAll(task, piece => cells[piece] == piece)).SelectMany(task => task).ToHashSet();
        var task = Tasks().First(task => !done.Contains(task[0]));

        // Where the gap is, and the pieces of the task.
        int[] start = [gap, .. task.Select(piece => Array.IndexOf(cells, piece))];
        var seen = new HashSet<int> { KeyOf(start) };
        var open = new Queue<(int[] Places, int First)>([(start, -1)]);
        while (true)
        {
            var (places, first) = open.Dequeue();
            foreach (var cell in Around(places[0]).Where(cell => !done.Contains(cell)))
            {
                var next = Array.ConvertAll(places, place => place == cell ? places[0] : place);
                next[0] = cell;
                var step = first < 0 ? cell : first;
                if (next.AsSpan(1).SequenceEqual(task)) return step;
                if (seen.Add(KeyOf(next))) open.Enqueue((next, step));
            }
        }
    }

    private static int KeyOf(int[] places) => places.Aggregate(0, (key, place) => key * 16 + place);
}
