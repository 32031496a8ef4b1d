using System.Diagnostics;
using Corvane.Lumira.Chess2.Engine;
using Corvane.Shared.NPlayers;
using EventHandler = Corvane.Lumira.Chess2.Engine.EventHandler;
using Side = Corvane.Lumira.Chess2.Engine.Side;

namespace Corvane.Lumira.Chess2;

/// <summary>Asks the engine what is possible and lets it move for the computer. Red is its white, blue its black.</summary>
public sealed class ChessEngine : EventHandler, IDisposable
{
    private const int SlowMilliseconds = 5000;
    private const int WorstHandicap = 255;

    private readonly ControllerChess2 controllerChess2;

    /// <summary>Its table is large: only a match against the computer has one, from the first thought on.</summary>
    private AlphaBeta2? alphaBeta2;

    private int botDepthSum;
    private long botTimeSum;
    private int botCount;

    public ChessEngine(ControllerChess2 controllerChess2)
    {
        this.controllerChess2 = controllerChess2;
        board.eventHandler = this;
        board.fireEvents = true;
    }

    /// <summary>The match as it stands.</summary>
    public Board board { get; } = new();

    /// <summary>The king of the side to move is attacked.</summary>
    public bool IsInCheck => board.IsInCheck(board.sideToMove);

    /// <summary>Moves of either side since the last one that took a piece or moved a pawn.</summary>
    public int QuietMoves => board.QuietMoves;

    public void SetSideToMove(Player player) => board.sideToMove = player == Player.RED ? Side.White : Side.Black;

    /// <summary>Where the piece on a square could go, in the board's order.</summary>
    public List<Chess2Move> GetPossibleMoves(Chess2Square chess2Square)
    {
        var moves = new List<Chess2Move>();
        var from = GetSquareFromChess2Square(chess2Square);
        var before = board.GetBoardState();
        board.fireEvents = false;
        for (var targets = board.GetValidMovesForPiece(board[from], from, board.GetBoardForSide(board.sideToMove)); targets != 0;)
        {
            var to = Square.TakeLowest(ref targets);
            moves.Add(new Chess2Move(GetChess2SquareFromSquare(to), board.MakeMove(board.EncodeMove(from, to))));
            board.RestoreState(before);
        }

        board.fireEvents = true;
        return moves;
    }

    /// <summary>Plays a person's move; the controller is told what changes.</summary>
    public void MakeMove(Chess2Square from, Chess2Square to) =>
        board.MakeUserMove(Square.Name(GetSquareFromChess2Square(from)) + Square.Name(GetSquareFromChess2Square(to)));

    /// <summary>Makes the computer's move.</summary>
    public void MakeCPUMove(ushort move) => board.MakeMove(move);

    /// <summary>Chooses the computer's move. May run on any thread while nobody moves.</summary>
    /// <param name="floatHandicap">0 for the best move, 1 for the worst one.</param>
    public ushort FindCPUMove(float floatHandicap, CancellationToken cancellation)
    {
        try
        {
            return Search(floatHandicap, cancellation);
        }
        catch (Exception exception) when (!cancellation.IsCancellationRequested)
        {
            Log.Exception(exception);
            return FindAnyMove();
        }
    }

    public void TrackBotStats()
    {
        if (botCount > 0) Tracking.instance.TrackChess2BotStats((float)botTimeSum / botCount, (float)botDepthSum / botCount);
    }

    /// <summary>Gives back the search's memory.</summary>
    public void Dispose() => alphaBeta2 = null;

    void EventHandler.OnCapturedPiece(int square) => controllerChess2.CapturePiece(GetChess2SquareFromSquare(square));

    void EventHandler.OnMovePiece(int fromSquare, int toSquare) =>
        controllerChess2.MakeMove(GetChess2SquareFromSquare(fromSquare), GetChess2SquareFromSquare(toSquare));

    void EventHandler.OnPromotion(int square) => controllerChess2.PromotePiece(GetChess2SquareFromSquare(square));

    private ushort Search(float floatHandicap, CancellationToken cancellation)
    {
        var watch = Stopwatch.StartNew();
        var search = alphaBeta2 ??= new AlphaBeta2();
        var (move, depth, _) = search.IDASParallel(board, (int)MathF.Round(floatHandicap * WorstHandicap), cancellation);
        botDepthSum += depth;
        botTimeSum += watch.ElapsedMilliseconds;
        botCount++;
        if (watch.ElapsedMilliseconds > SlowMilliseconds) Log.Error($"ChessEngine bot took more than {watch.ElapsedMilliseconds / 1000} seconds!");
        return move;
    }

    private ushort FindAnyMove()
    {
        var moves = new ushort[Board.MaxNumberOfMoves];
        var count = board.GenerateMoves(moves);
        return moves.Take(count).First(move => new Board(board.GetBoardState()).MakeMove(move));
    }

    private static int GetSquareFromChess2Square(Chess2Square square) => square.coordinate.X + 8 * square.coordinate.Y;

    private Chess2Square GetChess2SquareFromSquare(int square) => controllerChess2.board[Square.File(square), Square.Rank(square)];
}
