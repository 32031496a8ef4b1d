namespace Corvane.Lumira.Chess2.Engine;

/// <summary>A position, and the moves that lead from it to others.</summary>
public sealed partial class Board
{
    private const string Start = "rnbqkbnr/pppppppp/8/8/8/8/PPPPPPPP/RNBQKBNR w KQkq -";

    private BoardState state;

    /// <summary>The starting position.</summary>
    public Board() : this(new BoardState(Start))
    {
    }

    public Board(in BoardState state) => this.state = state;

    public EventHandler? eventHandler { get; set; }

    /// <summary>Moves are told to the handler, not only tried.</summary>
    public bool fireEvents { get; set; }

    public ulong ZobristHash => state.ZobristHash;

    public int QuietMoves => state.QuietMoves;

    public CastlingAndEnPassantRights castlingAndEnPassant => state.CastlingAndEnPassant;

    public int sideToMove
    {
        get => state.SideToMove;
        set
        {
            state.ZobristHash ^= Zobrist.OfSide(state.SideToMove) ^ Zobrist.OfSide(value);
            state.SideToMove = value;
        }
    }

    public Piece this[int square] => state.CurrentBoardPosition[square];

    public ulong this[Piece piece] => state.PieceToBitboard[piece.Index];

    public BoardState GetBoardState() => state;

    public void RestoreState(in BoardState saved) => state = saved;

    /// <summary>Plays a move that its piece can make. False, and nothing has changed, when it leaves the own king attacked.</summary>
    public bool MakeMove(ushort move)
    {
        var before = state;
        Change(move);
        if (IsInCheck(before.SideToMove))
        {
            state = before;
            return false;
        }

        if (fireEvents && eventHandler is not null) Tell(move, eventHandler);
        return true;
    }

    /// <summary>Plays a move such as "e2e4". False, and nothing has changed, when the rules forbid it.</summary>
    public bool MakeUserMove(string longAlgebraicNotation)
    {
        var move = EncodeMove(longAlgebraicNotation.Trim());
        return IsPseudoLegalMove(move) && MakeMove(move);
    }

    public ushort EncodeMove(string longAlgebraicNotation) =>
        EncodeMove(Square.FromName(longAlgebraicNotation.AsSpan(0, 2)), Square.FromName(longAlgebraicNotation.AsSpan(2, 2)));

    /// <summary>Adds to two squares what a move between them is in this position.</summary>
    public ushort EncodeMove(int fromSquare, int toSquare)
    {
        var piece = this[fromSquare];
        var flags = this[toSquare] == Piece.None ? 0 : MoveCode.Capture;
        if (piece.IsPawn)
        {
            if (toSquare == state.CastlingAndEnPassant.EnPassantSquare) flags = MoveCode.EnPassant;
            else if (Square.Rank(toSquare) is 0 or 7) flags |= MoveCode.Promotion;
        }
        else if (piece.IsKing && Math.Abs(toSquare - fromSquare) == 2)
        {
            flags = toSquare > fromSquare ? MoveCode.KingSideCastle : MoveCode.QueenSideCastle;
        }

        return MoveCode.Encode(fromSquare, toSquare, flags);
    }

    /// <summary>The position as a FEN. The number of its move isn't known.</summary>
    public override string ToString()
    {
        var ranks = Enumerable.Range(1, 8).Select(rank => string.Concat(Enumerable.Range(64 - 8 * rank, 8).Select(square => this[square].Letter)));
        var pieces = string.Join('/', ranks);
        for (var free = 8; free > 0; free--) pieces = pieces.Replace(new string('.', free), $"{free}");
        return $"{pieces} {(sideToMove == Side.White ? 'w' : 'b')} {castlingAndEnPassant} {QuietMoves} 1";
    }

    private static int GetCapturedSquare(ushort move, int side) =>
        move.IsEnPassant() ? move.GetToSquare() - 8 * side : move.GetToSquare();

    private void Change(ushort move)
    {
        var (from, to, side) = (move.GetFromSquare(), move.GetToSquare(), state.SideToMove);
        if (move.IsCapture()) state.Take(GetCapturedSquare(move, side));
        var piece = state.Take(from);
        state.Put(move.IsPromo() ? Piece.WhiteQueen.Of(side) : piece, to);
        if (move.IsCastle())
        {
            var castling = Castling.Of(move);
            state.Put(state.Take(castling.RookFrom), castling.RookTo);
        }

        var rights = state.CastlingAndEnPassant;
        var passed = piece.IsPawn && Math.Abs(to - from) == 16 ? (from + to) / 2 : Square.None;
        SetRights(new(rights.Castling & ~Castling.GetRightsLost(move), passed));
        state.QuietMoves = piece.IsPawn || move.IsCapture() ? 0 : state.QuietMoves + 1;
        sideToMove = -side;
    }

    private void SetRights(CastlingAndEnPassantRights rights)
    {
        var before = state.CastlingAndEnPassant;
        state.ZobristHash ^= Zobrist.OfCastling(before.Castling ^ rights.Castling)
            ^ Zobrist.OfEnPassant(before.EnPassantSquare) ^ Zobrist.OfEnPassant(rights.EnPassantSquare);
        state.CastlingAndEnPassant = rights;
    }

    private void Tell(ushort move, EventHandler handler)
    {
        var to = move.GetToSquare();
        if (move.IsCapture()) handler.OnCapturedPiece(GetCapturedSquare(move, -sideToMove));
        handler.OnMovePiece(move.GetFromSquare(), to);
        if (move.IsCastle()) handler.OnMovePiece(Castling.Of(move).RookFrom, Castling.Of(move).RookTo);
        if (move.IsPromo()) handler.OnPromotion(to);
    }
}
