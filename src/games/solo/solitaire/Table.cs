/*
 * Computes the positions of all piles for a narrow or a wide window, in pixels that Put turns into
 * units. Arrange can run again whenever the shape changes, since it sets places outright and then
 * lets the piles send their cards there.
 */
namespace Corvane.Lumira.Solitaire;

/// <summary>Where the piles lie: suits and stock above the columns, and in a wide window beside them, so that all cards are larger.</summary>
internal sealed class Table(SolitaireController game)
{
    private const float PixelsPerUnit = 128;

    // In pixels from the playfield's middle.
    private const float ColumnStep = 100;
    private const float ColumnTop = 364;
    private const float UpperRow = 536;
    private const float SideColumn = 434;
    private const float RowStep = 164;
    private const float LowerEdge = -224;

    // From one drawn card to the next.
    private const float FanStep = 48;
    private const float FanStepWhenWide = 56;

    private static readonly Rect WideView = new(-500, LowerEdge - 4, 1000, 682);

    public void Arrange(bool isWide)
    {
        foreach (var (i, pile) in game.gamePiles.Index())
        {
            Put(pile.Transform, (i - 3) * ColumnStep, ColumnTop);
            // From the upper edge of the first card to the lower limit: when wide, 364 + 224 = 588
            // pixels and half a card.
            pile.Room = (ColumnTop + CardTemplate.Size.Y / 2 * PixelsPerUnit - (isWide ? LowerEdge : -Screen.Height / 2)) / PixelsPerUnit;
        }

        foreach (var (i, pile) in game.targetPiles.Index())
        {
            // When narrow, suits stand above the first four columns, at -300 to 0, and the stock
            // above the seventh, at 300.
            if (isWide) Put(pile.Transform, -SideColumn, ColumnTop - i * RowStep);
            else Put(pile.Transform, (i - 3) * ColumnStep, UpperRow);
        }

        var stock = game.bigPile;
        if (isWide) Put(stock.Transform, SideColumn, ColumnTop - 3 * RowStep);
        else Put(stock.Transform, 3 * ColumnStep, UpperRow);
        // Seen from the stock: when narrow, 104, 152 and 200 pixels to the left; when wide, 164,
        // 220 and 276 upwards.
        foreach (var (age, place) in stock.cardPositions.Index())
        {
            if (isWide) Put(place, 0, RowStep + age * FanStepWhenWide);
            else Put(place, -ColumnStep - 4 - age * FanStep, 0);
        }

        game.myCamera.Needs(isWide ? WideView / PixelsPerUnit : null);
        // Must come last, because cards are laid out from the places and the room set above.
        foreach (var pile in (Pile[])[.. game.gamePiles, .. game.targetPiles, stock]) pile.Settle();
    }

    private static void Put(Transform place, float x, float y) => place.LocalPosition = new Vector3(x, y, 0) / PixelsPerUnit;
}
