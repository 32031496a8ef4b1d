namespace Corvane.Lumira.TapMatch.Making;

/// <summary>Somebody who looks at the free tiles alone, collects what is nearest to a triple, and now and then doesn't look.</summary>
internal static class CasualPlayer
{
    private const float Slip = 0.05f;

    public static bool Wins(Board board)
    {
        var (left, tray) = (board.All, new Tray());
        while (left != 0 && tray.Load < LevelStack.SIZE)
        {
            int[] free = [.. Enumerable.Range(0, board.Icons.Length).Where(tile => board.IsFree(tile, left))];
            var tile = Randomness.Value < Slip ? free[Randomness.Range(0, free.Length)] : Choose(board, tray, free);
            tray = tray.With(board.Icons[tile]);
            left = Board.Without(left, tile);
        }

        return left == 0;
    }

    private static int Choose(Board board, Tray tray, int[] free)
    {
        return free.MaxBy(tile =>
        {
            var icon = board.Icons[tile];
            var held = tray.Count(icon);
            var visible = free.Count(other => board.Icons[other] == icon);
            var canComplete = held + visible >= 3 && tray.Load + 3 - held <= LevelStack.SIZE;
            return (canComplete ? 10 : 0) + 2 * held + visible + Randomness.Value;
        });
    }
}
