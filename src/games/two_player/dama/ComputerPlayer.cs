namespace Corvane.Lumira.Dama;

/// <summary>
/// Plays blue like a hungry child: anywhere, but it likes to be crowned. The stronger it is, the more often it looks where
/// it would be eaten.
/// </summary>
public sealed class ComputerPlayer(Board board)
{
    private const int HomeRow = Board.Size - 1;
    private const int RowBeforeCrown = 1;

    /// <param name="strength">How often it sees what a move would lead to, from 0 to 1.</param>
    public (PezzoDama Piece, Casella Goal) ChooseMove(List<PezzoDama> eligible, float strength)
    {
        var piece = ChoosePiece(eligible, strength);
        var goal = TarselFramework.RandomElemento(board.PrendiCaselleInCuiPuoMuoversi(piece))!;
        if (!Happens(strength) || !board.IsPunished(piece, goal)) return (piece, goal);
        var safe =
            (from other in eligible
            from square in board.PrendiCaselleInCuiPuoMuoversi(other)
            where !board.IsPunished(other, square)
            select (other, square)).ToList();
        return safe.Count == 0 ? (piece, goal) : TarselFramework.RandomElemento(safe);
    }

    /// <param name="strength">How often it sees that a man is a step from its crown, from 0 to 1.</param>
    public PezzoDama ChoosePiece(List<PezzoDama> eligible, float strength)
    {
        var choice = TarselFramework.RandomElemento(eligible)!;
        if (RowOf(choice) == HomeRow) choice = TarselFramework.RandomElemento(eligible)!;
        foreach (var piece in eligible)
        {
            if (Happens(strength) && !piece.isKing && RowOf(piece) == RowBeforeCrown) choice = piece;
        }

        return choice;
    }

    private static bool Happens(float chance) => Randomness.Value < chance;

    private int RowOf(PezzoDama piece) => board.PrendiCasella(piece).coordinate.Y;
}
