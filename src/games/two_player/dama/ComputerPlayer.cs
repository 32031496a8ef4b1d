namespace Corvane.Lumira.Dama;

/// <summary>Plays blue like a hungry child: anywhere, but it likes to be crowned.</summary>
public sealed class ComputerPlayer(Board board)
{
    private const int HomeRow = Board.Size - 1;
    private const int RowBeforeCrown = 1;

    /// <param name="strength">How often it sees that a man is a step from its crown, from 0 to 1.</param>
    public PezzoDama ChoosePiece(List<PezzoDama> eligible, float strength)
    {
        var choice = TarselFramework.RandomElemento(eligible)!;
        if (RowOf(choice) == HomeRow) choice = TarselFramework.RandomElemento(eligible)!;
        foreach (var piece in eligible)
        {
            if (TarselFramework.Random(0f, 1f) < strength && !piece.isKing && RowOf(piece) == RowBeforeCrown) choice = piece;
        }

        return choice;
    }

    private int RowOf(PezzoDama piece) => board.PrendiCasella(piece).coordinate.Y;
}
