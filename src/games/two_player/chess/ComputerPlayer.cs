namespace Corvane.Lumira.Scacchi;

/// <summary>Chooses blue's move by a short list of rules: the first that yields a move decides.</summary>
public sealed class ComputerPlayer(Board board)
{
    /// <param name="strength">How often it sees what it can take and what it is about to lose, from 0 to 1.</param>
    /// <returns>None when it cannot move.</returns>
    public Move? Choose(float strength)
    {
        var redKing = board.PrendiCasellaRe(Giocatore.ROSSO);
        if ((Take(redKing) ?? SaveKing()) is { } move) return move;
        var isCareful = Randomness.Value <= strength;
        return (isCareful ? TakePiece() ?? SavePiece() : null) ?? Approach(redKing);
    }

    private static List<Casella> FindMoves(PezzoScacchi piece) => piece.TrovaCaselleDovePossoMuovermi(attacco: false);

    private Move? Take(Casella? square) =>
        square is not null && board.FindAttacker(square, Giocatore.BLU) is { } piece ? new Move(piece, square) : null;

    private Move? SaveKing()
    {
        if (board.PrendiCasellaRe(Giocatore.BLU) is not { pezzoSopra: { } king } square || IsSafe(square)) return null;
        return FindMoves(king).Find(IsSafe) is { } refuge ? new Move(king, refuge) : null;
    }

    private Move? TakePiece()
    {
        foreach (var piece in board.PrendiPezziViviGiocatore(Giocatore.ROSSO))
        {
            if (Take(piece.casella) is { } move) return move;
        }

        return null;
    }

    private Move? SavePiece()
    {
        foreach (var piece in board.PrendiPezziViviGiocatore(Giocatore.BLU))
        {
            if (IsSafe(piece.casella)) continue;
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

    private bool IsSafe(Casella square) => !board.IsCasellaSottoAttacco(square, Giocatore.ROSSO);
}
