namespace Corvane.NPlayers.SnakeLadders;

/// <summary>A patch of the carpet, on which two travellers stand side by side.</summary>
public sealed class SnakeLaddersBoardSlot : Component
{
    private const float Gap = 0.23f;
    private const float SharedSize = 0.82f;

    private readonly List<SnakeLaddersPlayer> playersOnSlot = [];

    public bool ContainsPiece => playersOnSlot.Count > 0;

    public void AddPieceOnSlot(SnakeLaddersPlayer player)
    {
        playersOnSlot.Add(player);
        UpdatePiecesPosition();
    }

    public void RemovePieceOnSlot(SnakeLaddersPlayer player)
    {
        playersOnSlot.Remove(player);
        UpdatePiecesPosition();
    }

    private void UpdatePiecesPosition()
    {
        for (var i = 0; i < playersOnSlot.Count; i++)
        {
            var isAlone = playersOnSlot.Count == 1;
            playersOnSlot[i].Piece.Settle(isAlone ? 0 : (2 * i - 1) * Gap, isAlone ? 1 : SharedSize);
        }
    }
}
