/*
 * One square of a board; BattleshipBoard sets Ship when a toy is laid and clears it on removal.
 */
namespace Corvane.NPlayers.Battleship;

public sealed class BattleshipCell(int x, int y)
{
    public Vector2Int Position { get; } = new(x, y);

    /// <summary>The toy that lies here.</summary>
    public BattleshipShip? Ship { get; set; }

    public bool IsEmpty => Ship is null;

    public bool HasBeenHit { get; set; }
}
