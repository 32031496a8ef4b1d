using Corvane.NPlayers.Battleship;

/// <summary>Hides toys anywhere; then fires beside what was hit, in line with two hits, and else scattered over the foam.</summary>
[Plays("43_BATTLESHIP", FilmEnd = 50)]
internal sealed class BattleshipPerson(Seat seat) : Person(seat)
{
    public override bool CanAct => Match.GetChoices(Side).Any();

    protected override float Thinking => Match.PlaceMode ? 0.3f : 0.8f;

    private static ControllerBattleship Match => Game.Get<ControllerBattleship>()!;

    protected override void Choose()
    {
        if (Match.PlaceMode) Hide();
        else Tap(Pixel(Match.Target.PlaceOf(Best(Match.Target.Board.AllCells.Where(cell => !cell.HasBeenHit), ValueOf).Position).ToVector2()));
    }

    private void Hide()
    {
        var (bath, panel) = (Match.Tubs[Side], Match.PlacementPanels[Side]);
        var missing = Match.canTap ? Array.Find(bath.Toys, toy => !toy.IsPlaced) : null;
        if (missing is not null) Hand.Drag(Pixel(missing), Pixel(bath.ObjectOf(Random.Pick(bath.Board.AllCells.Where(cell => cell.IsEmpty).ToList()))));
        else Tap(Pixel(panel.Buttons.Contains(panel._okButton.Owner) ? panel._okButton.Owner : panel.Buttons.First()));
    }

    private float ValueOf(BattleshipCell cell)
    {
        var value = (cell.Position.X + cell.Position.Y) % 2 + Random.NextSingle();
        foreach (var way in BattleshipBoard.Directions)
        {
            if (HitAt(cell.Position + way) is not { } ship) continue;
            if (ship.IsDestroyed) value -= 10;
            else value += HitAt(cell.Position + way * 2) == ship ? 20 : ship.CellsHit > 1 ? -5 : 10;
        }

        return value;
    }

    private static BattleshipShip? HitAt(Vector2Int place) => Match.Target.Board[place] is { HasBeenHit: true } cell ? cell.Ship : null;
}
