namespace Corvane.Lumira.Scacchi;

/// <summary>Chooses blue's move by a short list of rules: the first that yields a move decides.</summary>
public sealed class ComputerPlayer(Board board)
{
    private const int MostTries = 500;

    /// <param name="strength">How often it sees what it can take and what it is about to lose, from 0 to 1.</param>
    /// <returns>None when it finds no move.</returns>
    public Move? Choose(float strength)
    {
        var redKing = board.PrendiCasellaRe(Giocatore.ROSSO);
        if (Take(redKing) is { } win) return win;
        if (SaveKing() is { } flight) return flight;
        var isCareful = TarselFramework.Random(0f, 1f) <= strength;
        return (isCareful ? TakePiece() ?? SavePiece() : null) ?? Approach(redKing);
    }

    private Move? Take(Casella? square) =>
        square is not null && board.FindAttacker(square, Giocatore.BLU) is { } piece ? new Move(piece, square) : null;

    private Move? SaveKing()
    {
        if (board.PrendiCasellaRe(Giocatore.BLU) is not { pezzoSopra: { } king } square || !IsThreatened(square)) return null;
        return king.TrovaCaselleDovePossoMuovermi(attacco: false).Find(IsSafe) is { } refuge ? new Move(king, refuge) : null;
    }

    /// <summary>Whoever attacks the king comes first, then the first on the board.</summary>
    private Move? TakePiece()
    {
        var king = board.PrendiCasellaRe(Giocatore.BLU);
        foreach (var piece in board.PrendiPezziViviGiocatore(Giocatore.ROSSO).OrderByDescending(piece => piece.Attacks(king)))
        {
            if (Take(piece.casella) is { } move) return move;
        }

        return null;
    }

    private Move? SavePiece()
    {
        foreach (var piece in board.PrendiPezziViviGiocatore(Giocatore.BLU))
        {
            if (!IsThreatened(piece.casella)) continue;
            var refuges = piece.TrovaCaselleDovePossoMuovermi(attacco: false).FindAll(IsSafe);
            if (refuges.Count > 0) return new Move(piece, TarselFramework.RandomElemento(refuges)!);
        }

        return null;
    }

    /// <summary>Any piece, as near to the red king as it can safely get.</summary>
    private Move? Approach(Casella? redKing)
    {
        var pieces = board.PrendiPezziViviGiocatore(Giocatore.BLU);
        for (var attempt = 0; attempt < MostTries; attempt++)
        {
            var piece = TarselFramework.RandomElemento(pieces)!;
            var squares = piece.TrovaCaselleDovePossoMuovermi(attacco: false);
            if (squares.Count == 0) continue;
            var nearest = squares.Where(IsSafe).MinBy(square => Board.PrendiDistanza(square, redKing));
            return new Move(piece, nearest ?? TarselFramework.RandomElemento(squares)!);
        }

        return null;
    }

    private bool IsThreatened(Casella square) => board.IsCasellaSottoAttacco(square, Giocatore.ROSSO);

    private bool IsSafe(Casella square) => !IsThreatened(square);
}
