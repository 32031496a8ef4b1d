namespace Corvane.NPlayers.DotsBoxes;

/// <summary>The computer's rules, each of which it may overlook.</summary>
/// <param name="FindThreeLiner">How often it takes a box that lacks one side.</param>
/// <param name="AvoidTwoLiner">How often it doesn't look for a box with two sides: a third one gives the box away.</param>
public sealed record DotsBoxesCPU(float FindThreeLiner, float AvoidTwoLiner)
{
    private const float ChanceOfSecondSide = 0.5f;

    public BoardLine Choose(Board board)
    {
        var (find, avoid, second) = (Randomness.Value, Randomness.Value, Randomness.Value);
        return (find <= FindThreeLiner ? PlayOn(board, 3) : null)
            ?? (avoid > AvoidTwoLiner ? PlayOn(board, 2) : null)
            ?? (second <= ChanceOfSecondSide ? PlayOn(board, 1) : null)
            ?? PlayOn(board, 0)
            ?? PlayOn(board.Boxes.FindAll(box => !box.IsCompleted))!;
    }

    /// <summary>A free side of some box that has so many lines, if there is one.</summary>
    private static BoardLine? PlayOn(Board board, int lines) => PlayOn(board.Boxes.FindAll(box => box.NumberOfLinesCompleted == lines));

    private static BoardLine? PlayOn(List<BoardBox> boxes) => TarselFramework.RandomElemento(boxes) is { } box
        ? TarselFramework.RandomElemento(box.LineConnections.Where(line => !line.IsCompleted).ToList())
        : null;
}
