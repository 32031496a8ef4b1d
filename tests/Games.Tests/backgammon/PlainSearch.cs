/// <summary>
/// Every way to play a roll, found by trying all of them on a board of 24 numbers: positive for red, who walks up, negative
/// for blue, who walks down. It knows the rules of the game, and nothing of the program.
/// </summary>
internal sealed class PlainSearch(int direction)
{
    private readonly HashSet<string> tried = [];
    private readonly List<(string End, int Used, int Largest)> ends = [];

    /// <summary>What the board can look like after the turn.</summary>
    public static HashSet<string> GetEnds(int[] board, int onBar, int direction, int die1, int die2)
    {
        var search = new PlainSearch(direction);
        int[][] orders = die1 == die2 ? [[die1, die1, die1, die1]] : [[die1, die2], [die2, die1]];
        foreach (var dice in orders) search.Try(board, onBar, dice, 0, 0);
        var used = search.ends.Max(end => end.Used);
        var longest = search.ends.FindAll(end => end.Used == used);
        var largest = used == 1 ? longest.Max(end => end.Largest) : 0;
        return [.. longest.Where(end => end.Largest >= largest).Select(end => end.End)];
    }

    /// <summary>A letter for each point and for the bar; P is an empty one.</summary>
    public static string Describe(int[] board, int onBar) => string.Concat(board.Append(onBar).Select(count => (char)('P' + count)));

    private void Try(int[] board, int onBar, int[] dice, int used, int largest)
    {
        var description = Describe(board, onBar);
        if (!tried.Add($"{description}{dice.Length}{dice.FirstOrDefault()}")) return;

        // The match is over with the last one: no die is left unused.
        if (onBar == 0 && !board.Any(count => count * direction > 0)) (used, dice) = (used + dice.Length, []);
        ends.Add((description, used, largest));
        if (dice.Length == 0) return;
        var die = dice[0];
        if (onBar > 0)
        {
            Land(direction > 0 ? die - 1 : 24 - die, (int[])board.Clone(), onBar - 1);
            return;
        }

        for (var from = 0; from < 24; from++)
        {
            if (board[from] * direction <= 0) continue;
            var after = (int[])board.Clone();
            after[from] -= direction;
            var to = from + direction * die;
            if (to is >= 0 and < 24) Land(to, after, onBar);
            else if (MayLeave(board, from, die)) Try(after, onBar, dice[1..], used + 1, Math.Max(largest, die));
        }

        void Land(int to, int[] after, int left)
        {
            if (after[to] * direction < -1) return;
            after[to] = after[to] * direction < 0 ? direction : after[to] + direction;
            Try(after, left, dice[1..], used + 1, Math.Max(largest, die));
        }
    }

    private bool MayLeave(int[] board, int from, int die)
    {
        var farthest = Enumerable.Range(0, 24).Where(point => board[point] * direction > 0).Max(DistanceOf);
        return farthest <= 6 && (die == DistanceOf(from) || farthest == DistanceOf(from));
    }

    private int DistanceOf(int point) => direction > 0 ? 24 - point : point + 1;
}
