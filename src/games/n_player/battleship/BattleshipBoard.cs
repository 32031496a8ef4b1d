namespace Corvane.NPlayers.Battleship;

/// <summary>Where one side's toys lie, and where the other has fired. Rows count upwards.</summary>
/// <param name="gapBetweenShips">Toys never lie side by side or end to end, only corner to corner.</param>
public sealed class BattleshipBoard(int columns, int rows, bool gapBetweenShips)
{
    public static readonly Vector2Int[] Directions = [Vector2Int.Left, Vector2Int.Right, Vector2Int.Down, Vector2Int.Up];

    private static readonly int[] Turns = [0, 90, 180, 270];

    public int Columns { get; } = columns;

    public int Rows { get; } = rows;

    public bool GapBetweenShips { get; } = gapBetweenShips;

    /// <summary>Column by column, from the lower left corner.</summary>
    public IReadOnlyList<BattleshipCell> AllCells { get; } =
        [.. Enumerable.Range(0, columns * rows).Select(i => new BattleshipCell(i / rows, i % rows))];

    public List<BattleshipShip> PlacedShips { get; } = [];

    /// <summary>None outside.</summary>
    public BattleshipCell? this[Vector2Int place] =>
        place.X >= 0 && place.X < Columns && place.Y >= 0 && place.Y < Rows ? AllCells[place.X * Rows + place.Y] : null;

    /// <summary>A part of a toy may lie there.</summary>
    /// <param name="itself">Where that toy lies now, which doesn't count.</param>
    public bool ValidatePosition(Vector2Int place, BattleshipShip? itself = null)
    {
        return this[place] is not null && !IsTaken(place) && (!GapBetweenShips || !Directions.Any(way => IsTaken(place + way)));

        bool IsTaken(Vector2Int cell) => this[cell]?.Ship is { } ship && ship != itself;
    }

    /// <param name="anchor">The toy's tail.</param>
    public bool ValidateShip(int size, int rotation, Vector2Int anchor) =>
        Enumerable.Range(0, size).All(i => ValidatePosition(anchor + BattleshipShip.DirectionOf(rotation) * i));

    /// <summary>Whoever calls it has made sure that the place is free.</summary>
    public BattleshipShip PlaceShip(int id, int size, int rotation, Vector2Int anchor)
    {
        var direction = BattleshipShip.DirectionOf(rotation);
        var ship = new BattleshipShip(id, rotation, [.. Enumerable.Range(0, size).Select(i => this[anchor + direction * i]!)]);
        foreach (var cell in ship.Cells) cell.Ship = ship;
        PlacedShips.Add(ship);
        return ship;
    }

    public void RemoveShip(BattleshipShip ship)
    {
        foreach (var cell in ship.Cells) cell.Ship = null;
        PlacedShips.Remove(ship);
    }

    /// <summary>Each rotation that is possible is as likely as the others. None when the toy fits nowhere.</summary>
    public BattleshipShip? PlaceShipRandom(int id, int size)
    {
        var places = AllCells
            .SelectMany(cell => Turns, (cell, rotation) => (Anchor: cell.Position, Rotation: rotation))
            .Where(place => ValidateShip(size, place.Rotation, place.Anchor))
            .GroupBy(place => place.Rotation)
            .ToList();
        if (places.Count == 0) return null;
        var (anchor, rotation) = TarselFramework.RandomElemento(TarselFramework.RandomElemento(places)!.ToList());
        return PlaceShip(id, size, rotation, anchor);
    }
}
