using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Ludo;

/// <summary>A tile of the ring or of a home lane.</summary>
public sealed class Slot : Component
{
    private const float Gap = 0.26f;

    private readonly List<Piece> pieces = [];

    /// <summary>In the order of their arrival.</summary>
    public IReadOnlyList<Piece> currentPieces => pieces;

    /// <summary>The last tile of a home lane has none.</summary>
    public Slot? nextSlot { get; set; }

    /// <summary>The first tile of the home lane that branches off here.</summary>
    public Slot? nextColoredSlot { get; set; }

    /// <summary>Whose home lane it belongs to.</summary>
    public Player? player { get; set; }

    /// <summary>Nobody is caught here.</summary>
    public bool isSafePlace { get; set; }

    /// <summary>Pitch of the sound of a step onto it.</summary>
    public float pitch { get; set; } = 1;

    /// <summary>Whoever reaches it first wins.</summary>
    public bool isFinal => nextSlot is null;

    public void AddPiece(Piece piece)
    {
        pieces.Add(piece);
        Arrange();
    }

    public void RemovePiece(Piece piece)
    {
        pieces.Remove(piece);
        Arrange();
    }

    /// <summary>Puts those who share it side by side.</summary>
    private void Arrange()
    {
        for (var i = 0; i < pieces.Count; i++) pieces[i].StandBeside((i - (pieces.Count - 1) / 2f) * Gap, isAlone: pieces.Count == 1);
    }
}
