/// <summary>
/// Every way to play a roll, found by trying all of them on a board of 24 numbers: positive for red, who walks up, negative
/// for blue, who walks down. It knows the rules of the game, and nothing of the program.
/// </summary>
internal sealed class PlainSearch(int[] board, int direction)
{
    private const int Points = 24;

    private readonly HashSet<(UInt128 Position, int Used, int Die)> tried = [];
    private readonly List<(UInt128 End, int Used, int First)> ends = [];

    /// <summary>What the board can look like after the turn.</summary>
    public static HashSet<UInt128> GetEnds(int[] board, int onBar, int direction, int die1, int die2)
    {
        var search = new PlainSearch(board, direction);
        int[][] orders = die1 == die2 ? [[die1, die1, die1, die1]] : [[die1, die2], [die2, die1]];
        foreach (var dice in orders) search.Try(onBar, dice, 0);
        var used = search.ends.Max(end => end.Used);
        var longest = search.ends.FindAll(end => end.Used == used);
        var largest = used == 1 ? longest.Max(end => end.First) : 0;
        return [.. longest.Where(end => end.First >= largest).Select(end => end.End)];
    }

    /// <summary>Five bits for each point and for the bar.</summary>
    public static UInt128 Describe(int[] board, int onBar)
    {
        var position = (UInt128)onBar;
        foreach (var count in board) position = (position << 5) | (uint)(count + 15);
        return position;
    }

    private void Try(int onBar, int[] dice, int used)
    {
        var position = Describe(board, onBar);
        if (!tried.Add((position, used, dice.ElementAtOrDefault(used)))) return;

        // The match is over with the last one: no die is left unused.
        if (onBar == 0 && Farthest == 0) used = dice.Length;
        ends.Add((position, used, dice[0]));
        if (used == dice.Length) return;
        if (onBar > 0)
        {
            Land(direction > 0 ? dice[used] - 1 : Points - dice[used], onBar - 1);
            return;
        }

        for (var from = 0; from < Points; from++)
        {
            if (board[from] * direction <= 0) continue;
            var mayLeave = Farthest <= 6 && (dice[used] == DistanceOf(from) || Farthest == DistanceOf(from));
            var to = from + direction * dice[used];
            board[from] -= direction;
            if (to is >= 0 and < Points) Land(to, onBar);
            else if (mayLeave) Try(onBar, dice, used + 1);
            board[from] += direction;
        }

        void Land(int to, int left)
        {
            var before = board[to];
            if (before * direction < -1) return;
            board[to] = before * direction < 0 ? direction : before + direction;
            Try(left, dice, used + 1);
            board[to] = before;
        }
    }

    /// <summary>Steps to go for the last one on the board; 0 without any.</summary>
    private int Farthest
    {
        get
        {
            var farthest = 0;
            for (var point = 0; point < Points; point++)
            {
                if (board[point] * direction > 0) farthest = Math.Max(farthest, DistanceOf(point));
            }

            return farthest;
        }
    }

    private int DistanceOf(int point) => direction > 0 ? Points - point : point + 1;
}
