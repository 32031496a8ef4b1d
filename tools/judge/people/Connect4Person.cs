using Corvane.NPlayers.Connect4;

/// <summary>Completes four, stops four, gives nothing away, and likes the middle.</summary>
[Plays("39_CONNECT4")]
internal sealed class Connect4Person(Seat seat) : Person(seat)
{
    public override bool CanAct => base.CanAct && Match.IsInputEnabled && IsMine(Match.CurrentTurn);

    protected override float Thinking => 1;

    private static ControllerConnect4 Match => Game.Get<ControllerConnect4>()!;

    private int Own => Side == Side.Red ? 1 : 2;

    protected override void Choose()
    {
        var board = Match.Board;
        var free = Enumerable.Range(0, board.Columns).Where(board.ColumnFree);
        var column = Best(free, column => ValueOf(board, column));
        Tap(Pixel(Match.PlaceOf(column, 2).ToVector2()));
    }

    private float ValueOf(Connect4Board board, int column)
    {
        var value = -MathF.Abs(column - board.Columns / 2) + Random.NextSingle();
        if (Wins(board, Own, column)) return 1000;
        if (Wins(board, 3 - Own, column) && Notices()) value += 100;
        board.DropCoin(Own, column);
        if (board.ColumnFree(column) && Wins(board, 3 - Own, column) && Notices()) value -= 50;
        var threats = Enumerable.Range(0, board.Columns).Count(next => Wins(board, Own, next));
        board.RemoveTopCoin(column);
        return value + (Notices() ? 10 * threats : 0);
    }

    private static bool Wins(Connect4Board board, int player, int column)
    {
        if (!board.DropCoin(player, column)) return false;
        var wins = board.Winner == player;
        board.RemoveTopCoin(column);
        return wins;
    }
}
