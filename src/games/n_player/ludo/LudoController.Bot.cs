using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Ludo;

/// <content>The computer's luck. It picks its throw together with the jack that moves by it, a better one the stronger it is.</content>
public sealed partial class LudoController
{
    /// <summary>From a number that chance draws to how well it picks, both 0 to 1.</summary>
    public Curve botEasyCurve { get; set; } = null!;
    public Curve botMediumCurve { get; set; } = null!;
    public Curve botHardCurve { get; set; } = null!;

    /// <summary>Seconds in which its throw can be seen before the jack moves.</summary>
    public float botPause { get; set; }

    public (int Value, Piece? Piece) GetBotMove()
    {
        var options = GetBotOptionsList();
        var strength = difficultySetting.Pick(botEasyCurve, botMediumCurve, botHardCurve).Evaluate(Randomness.Value);
        return options[Math.Clamp((int)((1 - strength) * options.Count), 0, options.Count - 1)];
    }

    /// <summary>The best first.</summary>
    public List<(int Value, Piece? Piece)> GetBotOptionsList()
    {
        if (bluePieces.All(piece => piece.isLocked))
        {
            if (Randomness.Value <= chanceOf6WithAllLocked) return [(6, TarselFramework.RandomElemento(bluePieces))];
            return [.. Enumerable.Range(1, 5).Select(value => (value, (Piece?)null))];
        }

        var options =
            from value in Enumerable.Range(1, 6)
            from piece in bluePieces
            where piece.GetSlotAfterMove(value) is not null
            orderby GetMoveValue(value, piece)
            select (value, (Piece?)piece);
        return [.. options];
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
