using Corvane.Lumira.Chess2;
using Corvane.Lumira.Chess2.Engine;

/// <summary>Looks a few moves ahead, as the computer does, but forgets now and then that the other side moves, too.</summary>
[Plays("32_CHESS2")]
internal sealed class Chess2Person(Seat seat) : Person(seat)
{
    private const int Foresight = 2;

    private readonly TranspositionTable memory = new(new TranspositionTableEntry[10_000]);

    private static ControllerChess2 Chess => Game.Get<ControllerChess2>()!;

    public override bool CanAct => base.CanAct || Chess.gameOverPopup.Active;

    protected override float Thinking => 4;

    protected override void Choose()
    {
        if (Chess.gameOverPopup.Active)
        {
            Tap(Pixel(Chess.gameOverPopup));
            return;
        }

        var board = new Board(Chess.chessEngine.board.GetBoardState());
        var position = board.GetBoardState();
        var moves = new ushort[Board.MaxNumberOfMoves];
        var possible = moves[..board.GenerateMoves(moves)].Where(move =>
        {
            var isLegal = board.MakeMove(move);
            board.RestoreState(position);
            return isLegal;
        });
        var choice = Best(possible.ToArray(), ValueOf);
        Tap(Pixel(PlaceOf(choice.GetFromSquare())), Pixel(PlaceOf(choice.GetToSquare())));

        float ValueOf(ushort move)
        {
            board.MakeMove(move);
            var depth = Notices() ? Foresight : 0;
            var value = -new BranchSearch(board, depth, memory).Run(-BranchSearch.Infinity, BranchSearch.Infinity);
            board.RestoreState(position);
            return value;
        }
    }

    private static Vector2 PlaceOf(int square) => Chess.board[Square.File(square), Square.Rank(square)].piecePosition.ToVector2();
}
