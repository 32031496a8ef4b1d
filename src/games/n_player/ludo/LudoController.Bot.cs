namespace Corvane.NPlayers.Ludo;

/// <content>The computer doesn't throw: it picks what its die shows, together with the jack that moves.</content>
public sealed partial class LudoController
{
    /// <summary>From a number that chance draws to how good the pick is, both 0 to 1.</summary>
    public Curve botEasyCurve { get; set; } = null!;
    public Curve botMediumCurve { get; set; } = null!;
    public Curve botHardCurve { get; set; } = null!;

    public (int Value, Piece? Piece) GetBotMove()
    {
        var options = GetBotOptionsList();
        var strength = difficultySetting.Pick(botEasyCurve, botMediumCurve, botHardCurve).Evaluate(Randomness.Value);
        return options[Math.Clamp((int)((1 - strength) * options.Count), 0, options.Count - 1)];
    }

    /// <summary>Every value with every jack that it would move, the best first. As long as all are in their boxes, chance decides on a six.</summary>
    public List<(int Value, Piece? Piece)> GetBotOptionsList()
    {
        if (Array.TrueForAll(bluePieces, piece => piece.isLocked))
        {
            if (Randomness.Value <= chanceOf6WithAllLocked) return [(6, TarselFramework.RandomElemento(bluePieces))];
            return [.. Enumerable.Range(1, 5).Select(value => (value, (Piece?)null))];
        }

        var moves = from value in Enumerable.Range(1, 6)
            from piece in bluePieces
            where piece.GetSlotAfterMove(value) is not null
            orderby GetMoveValue(value, piece)
            select (value, (Piece?)piece);
        return [.. moves];
    }

    /// <summary>0 for the best kind of move.</summary>
    private static int GetMoveValue(int value, Piece piece)
    {
        var slot = piece.GetSlotAfterMove(value)!;
        if (slot.isFinal) return 0;
        if (!slot.isSafePlace && slot.currentPieces.Any(other => other.player != piece.player)) return 1;
        if (value == 6) return piece.isLocked ? 3 : 2;
        return slot.isSafePlace ? 4 : 5;
    }
}
