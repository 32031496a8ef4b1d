namespace Corvane.NPlayers.Battleship;

/// <summary>A toy's place on a board: cells in a row, from its tail to its face.</summary>
/// <param name="ID">Its place in the fleet.</param>
public sealed record BattleshipShip(int ID, int Rotation, IReadOnlyList<BattleshipCell> Cells)
{
    public Vector2Int Direction => DirectionOf(Rotation);

    public int CellsHit => Cells.Count(cell => cell.HasBeenHit);

    public int CellsLeft => Cells.Count - CellsHit;

    /// <summary>It was hit in every cell.</summary>
    public bool IsDestroyed => CellsLeft == 0;

    /// <param name="rotation">A multiple of 90 degrees.</param>
    public static Vector2Int DirectionOf(int rotation) => rotation switch
    {
        90 => Vector2Int.Up,
        180 => Vector2Int.Left,
        270 => Vector2Int.Down,
        _ => Vector2Int.Right,
    };

    /// <summary>The next target for whoever has hit it once.</summary>
    public BattleshipCell? GetCellAdjacentToHit()
    {
        for (var i = 0; i < Cells.Count; i++)
        {
            if (!Cells[i].HasBeenHit) continue;
            if (i + 1 < Cells.Count && !Cells[i + 1].HasBeenHit) return Cells[i + 1];
            if (i > 0 && !Cells[i - 1].HasBeenHit) return Cells[i - 1];
        }

        return null;
    }
}
