namespace Corvane.Lumira.Scacchi;

/// <summary>Chooses blue's move by a short list of rules: the first that yields a move decides.</summary>
public sealed class ComputerPlayer(Board board)
{
    private bool isCareful;

    /// <param name="strength">
    /// How often it is careful, from 0 to 1: it sees then what it can take and what it is about to lose, its king above all.
    /// </param>
    /// <returns>None when it cannot move.</returns>
    public Move? Choose(float strength)
    {
        isCareful = TarselFramework.Random(0f, 1f) <= strength;
        if (isCareful && Decide() is { } move) return move;

        // Careless, or lost whatever it does.
        isCareful = false;
        return Decide();
    }

    private Move? Decide()
    {
        var redKing = board.PrendiCasellaRe(Giocatore.ROSSO);
        return Take(redKing) ?? SaveKing() ?? (isCareful ? TakePiece() ?? SavePiece() : null) ?? Approach(redKing);
    }

    private Move? Take(Casella? square) =>
        square is not null && board.FindAttacker(square, Giocatore.BLU) is { } piece ? new Move(piece, square) : null;

    private Move? SaveKing()
    {
        if (board.PrendiCasellaRe(Giocatore.BLU) is not { pezzoSopra: { } king } square || !IsThreatened(square)) return null;
        return FindMoves(king).Find(IsSafe) is { } refuge ? new Move(king, refuge) : null;
    }

    /// <summary>Whoever attacks the king comes first, then the first on the board.</summary>
    private Move? TakePiece()
    {
        var king = board.PrendiCasellaRe(Giocatore.BLU);
        foreach (var piece in board.PrendiPezziViviGiocatore(Giocatore.ROSSO).OrderByDescending(piece => piece.Attacks(king)))
        {
            if (Take(piece.casella) is { } move && !CostsKing(move.Piece, move.Goal)) return move;
        }

        return null;
    }

    private Move? SavePiece()
    {
        foreach (var piece in board.PrendiPezziViviGiocatore(Giocatore.BLU))
        {
            if (!IsThreatened(piece.casella)) continue;
            if (TarselFramework.RandomElemento(FindMoves(piece).FindAll(IsSafe)) is { } refuge) return new Move(piece, refuge);
        }

        return null;
    }

    /// <summary>Any piece, as near to the red king as it can safely get.</summary>
    private Move? Approach(Casella? redKing)
    {
        var pieces = board.PrendiPezziViviGiocatore(Giocatore.BLU);
        TarselFramework.Mischia(pieces);
        foreach (var piece in pieces)
        {
            var squares = FindMoves(piece);
            var nearest = squares.Where(IsSafe).MinBy(square => Board.PrendiDistanza(square, redKing));
            if ((nearest ?? TarselFramework.RandomElemento(squares)) is { } goal) return new Move(piece, goal);
        }

        return null;
    }

    private List<Casella> FindMoves(PezzoScacchi piece) =>
        piece.TrovaCaselleDovePossoMuovermi(attacco: false).FindAll(square => !isCareful || !CostsKing(piece, square));

    private bool IsThreatened(Casella square) => board.IsCasellaSottoAttacco(square, Giocatore.ROSSO);

    private bool IsSafe(Casella square) => !IsThreatened(square);

    /// <summary>Red could take the king after that move.</summary>
    private bool CostsKing(PezzoScacchi piece, Casella goal)
    {
        var (start, taken) = (piece.casella, goal.pezzoSopra);
        board.Put(piece, goal);
        var costsKing = board.PrendiCasellaRe(Giocatore.BLU) is { } king && IsThreatened(king);
        board.Put(piece, start);
        if (taken is not null) board.Put(taken, goal);
        return costsKing;
    }
}
