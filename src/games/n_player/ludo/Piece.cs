using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Ludo;

/// <summary>A jack of a side: in its box, on its way around the ring, or in its home lane.</summary>
public sealed partial class Piece : Component
{
    public Player player { get; set; }

    /// <summary>None while it is in its box.</summary>
    public Slot? currentSlot { get; private set; }

    /// <summary>Where it comes out with a six.</summary>
    public Slot StartSlot { get; set; } = null!;

    public bool isLocked => currentSlot is null;

    /// <summary>It can move by what the die shows.</summary>
    public bool canInteract { get; private set; }

    /// <summary>Where a die would bring it; none when it can't move that far. The last tile of the lane takes an exact throw.</summary>
    public Slot? GetSlotAfterMove(int dice)
    {
        if (isLocked) return dice == 6 ? StartSlot : null;
        var slot = currentSlot;
        for (; dice > 0 && slot is not null; dice--) slot = After(slot);
        return slot;
    }

    /// <summary>Whom that move would catch. Whoever just leaves the box catches nobody.</summary>
    public List<Piece> GetKilledPiece(int dice)
    {
        if (isLocked || GetSlotAfterMove(dice) is not { isSafePlace: false, currentPieces: [var first, ..] } slot || first.player == player) return [];
        return [.. slot.currentPieces.Where(piece => piece.player != player)];
    }

    private Slot? After(Slot slot) => slot.nextColoredSlot?.player == player ? slot.nextColoredSlot : slot.nextSlot;
}
