/// <summary>
/// Every way to play a roll, found by trying all of them on a board of 24 numbers: positive for red, who walks up, negative
/// for blue, who walks down. It knows the rules of the game, and nothing of the program.
/// </summary>
internal sealed class PlainSearch(int[] board, int direction)
{
    private const int Points = 24;

    private readonly HashSet<(UInt128 Position, int Left, int Die)> tried = [];
    private readonly HashSet<UInt128> ends = [];

    /// <summary>What the board can look like after the turn.</summary>
    public static HashSet<UInt128> GetEnds(int[] board, int onBar, int direction, int die1, int die2)
    {
        var search = new PlainSearch(board, direction);
        search.Try(onBar, die1 == die2 ? [die1, die1, die1, die1] : [die1, die2]);
        return search.ends;
    }

    /// <summary>Five bits for each point and for the bar.</summary>
    public static UInt128 Describe(int[] board, int onBar)
    {
        var position = (UInt128)onBar;
        foreach (var count in board) position = (position << 5) | (uint)(count + 15);
        return position;
    }

    private void Try(int onBar, int[] dice)
    {
        var position = Describe(board, onBar);
        if (!tried.Add((position, dice.Length, dice.FirstOrDefault()))) return;
        var isOver = true;
        foreach (var die in dice.Distinct())
        {
            var used = Array.IndexOf(dice, die);
            int[] left = [.. dice[..used], .. dice[(used + 1)..]];
            if (onBar > 0)
            {
                isOver &= !Land(direction > 0 ? die - 1 : Points - die, onBar - 1, left);
                continue;
            }

            for (var from = 0; from < Points; from++)
            {
                if (board[from] * direction <= 0) continue;
                var to = from + direction * die;
                var mayLeave = Farthest <= 6 && !left.Any(other => other < die && other >= DistanceOf(from));
                board[from] -= direction;
                if (to is >= 0 and < Points)
                {
                    isOver &= !Land(to, onBar, left);
                }
                else if (mayLeave)
                {
                    isOver = false;
                    Try(onBar, left);
                }

                board[from] += direction;
            }
        }

        if (isOver) ends.Add(position);
    }

    private bool Land(int to, int onBar, int[] left)
    {
        var before = board[to];
        if (before * direction < -1) return false;
        board[to] = before * direction < 0 ? direction : before + direction;
        Try(onBar, left);
        board[to] = before;
        return true;
    }

    /// <summary>Steps to go for the last one on the board; 0 without any.</summary>
    private int Farthest => Enumerable.Range(0, Points).Where(point => board[point] * direction > 0).Select(DistanceOf).DefaultIfEmpty().Max();

    private int DistanceOf(int point) => direction > 0 ? Points - point : point + 1;
}
