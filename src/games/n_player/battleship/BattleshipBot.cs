namespace Corvane.NPlayers.Battleship;

/// <summary>
/// Fires for the computer. It knows where the toys lie and decides first whether it wants to hit one; then it chooses a
/// cell that a person might have chosen.
/// </summary>
public sealed class BattleshipBot(BattleshipBoard board)
{
    private BattleshipCell? _lastCellHit;

    /// <summary>The way along a toy that it follows; zero for none.</summary>
    private Vector2Int _botDirection;

    /// <param name="strength">How likely it wants to hit.</param>
    /// <param name="followsHits">It goes on beside its last hit, whatever lies there.</param>
    public BattleshipCell Choose(float strength, bool followsHits)
    {
        if (board.AllCells.All(cell => !cell.HasBeenHit)) return RandomOf(board.AllCells)!;
        var misses = Randomness.Value > strength;
        return (followsHits ? GetCellAdjacentToLastHit(misses) : null)
            ?? (misses ? RandomOf(board.AllCells.Where(cell => cell.IsEmpty && ValidateBotHitPosition(cell))) : GetRandomShipCell())
            ?? RandomOf(board.AllCells.Where(cell => !cell.HasBeenHit))!;
    }

    /// <summary>It learns what became of its shot.</summary>
    public void Remember(BattleshipCell cell)
    {
        if (cell.Ship is null)
        {
            _botDirection = -_botDirection;
            return;
        }

        _lastCellHit = cell;
        if (cell.Ship.IsDestroyed) _botDirection = Vector2Int.Zero;
    }

    private static BattleshipCell? RandomOf(IEnumerable<BattleshipCell> cells) => TarselFramework.RandomElemento(cells.ToList());

    /// <summary>Nothing that has been hit rules the cell out.</summary>
    private bool ValidateBotHitPosition(BattleshipCell cell) =>
        !cell.HasBeenHit && !BattleshipBoard.Directions.Any(direction => ValidateBotHitInDirection(direction, cell));

    /// <summary>The neighbour in that direction belongs to a toy that leaves a gap here.</summary>
    private bool ValidateBotHitInDirection(Vector2Int direction, BattleshipCell cell)
    {
        if (!board.GapBetweenShips || board[cell.Position + direction] is not { HasBeenHit: true, Ship: { CellsHit: > 1 } ship }) return false;
        return ship != cell.Ship && (ship.IsDestroyed || (ship.Direction.X == 0) != (direction.X == 0));
    }

    private BattleshipCell? GetCellAdjacentToLastHit(bool misses)
    {
        if (_lastCellHit is not { Ship: { IsDestroyed: false } ship }) return null;
        if (_botDirection == Vector2Int.Zero) _botDirection = GetBotDirection(_lastCellHit, misses);
        return board[_lastCellHit.Position + _botDirection] is { } next && ValidateBotHitPosition(next) ? next : ship.GetCellAdjacentToHit();
    }

    private Vector2Int GetBotDirection(BattleshipCell cell, bool misses)
    {
        var ways = BattleshipBoard.Directions
            .Where(way => board[cell.Position + way] is { HasBeenHit: false } next && next.IsEmpty == misses)
            .ToList();
        return TarselFramework.RandomElemento(ways.Count > 0 ? ways : [.. BattleshipBoard.Directions]);
    }

    /// <summary>A hit for sure, on the toy that is nearest to its end.</summary>
    private BattleshipCell? GetRandomShipCell() =>
        board.PlacedShips.Where(ship => ship.CellsHit > 0 && !ship.IsDestroyed).MinBy(ship => ship.CellsLeft)?.GetCellAdjacentToHit()
        ?? RandomOf(board.AllCells.Where(cell => !cell.IsEmpty && !cell.HasBeenHit));
}
