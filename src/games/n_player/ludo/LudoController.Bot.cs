using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Ludo;

/// <content>The computer's die falls like anybody's; only the strongest one is now and then lucky.</content>
public sealed partial class LudoController
{
    /// <summary>How often the strongest one takes the better of two throws.</summary>
    private const float Luck = 0.5f;

    /// <summary>The chance that it takes its best move, and not the last that it would think of.</summary>
    public DifficultyValue BotCare { get; set; } = null!;

    /// <summary>Seconds in which its throw can be seen before the jack moves.</summary>
    public float botPause { get; set; }

    public (int Value, Piece? Piece) GetBotMove()
    {
        var options = GetBotOptions(DrawValue());
        if (difficultySetting == Difficulty.Hard && Randomness.Value < Luck)
        {
            var others = GetBotOptions(DrawValue());
            if (GetMoveValue(others[0]) < GetMoveValue(options[0])) options = others;
        }

        return Randomness.Value < BotCare.GetValue(difficultySetting) ? options[0] : options[^1];
    }

    /// <summary>What a throw lets it do, the best first.</summary>
    public (int Value, Piece? Piece)[] GetBotOptions(int value)
    {
        var movable = bluePieces.Where(piece => piece.GetSlotAfterMove(value) is not null).Select(piece => (value, (Piece?)piece));
        return [.. movable.OrderBy(GetMoveValue).DefaultIfEmpty((value, null))];
    }

    /// <summary>0 for the best kind of move.</summary>
    private static int GetMoveValue((int Value, Piece? Piece) option)
    {
        if (option is not (var value, { } piece)) return 6;
        var slot = piece.GetSlotAfterMove(value)!;
        if (slot.isFinal) return 0;
        if (!slot.isSafePlace && slot.currentPieces.Any(other => other.player != piece.player)) return 1;
        if (value == 6) return piece.isLocked ? 3 : 2;
        return slot.isSafePlace ? 4 : 5;
    }
}
