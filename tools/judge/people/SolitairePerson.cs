using Corvane.Lumira.Solitaire;

/// <summary>Makes every move that turns a card or brings one home, and else draws from the stock, until that was in vain twice.</summary>
[Plays("66_SOLITAIRE")]
internal sealed class SolitairePerson(Seat seat) : Person(seat)
{
    /// <summary>Since the last move.</summary>
    private int cardsDrawn;

    private static SolitaireController Match => SolitaireController.instance;

    protected override float Thinking => 1;

    protected override void Choose()
    {
        var moves =
            (from card in Match.cards
            where card.CanInteract && card.currentPile is not TargetPile
            from pile in (Pile[])[.. Match.targetPiles, .. Match.gamePiles]
            where pile.CanPlaceHere(card.Card) && Helps(card, pile)
            select (card, pile)).ToArray();
        if (moves.Length == 0 || !Notices())
        {
            if (cardsDrawn > 2 * Match.bigPile.SceneCards.Count) return;
            cardsDrawn += Match.bigPile.CardsPerDraw;
            Tap(Pixel(Match.bigPile));
            return;
        }

        cardsDrawn = 0;
        var (chosen, place) = Best(moves, move => move.card.currentPile is GamePile column ? column.HiddenCount + 1 : 0);
        Hand.Drag(Pixel(chosen.Grip), Pixel(place.PointToTop(chosen)));
    }

    /// <summary>Only from the stock or from a hidden card does anything go to a column.</summary>
    private static bool Helps(Card card, Pile pile) =>
        card.currentPile is not GamePile column
        || (pile is TargetPile ? column.GetPileEnd() == card : column.HiddenCount > 0 && column.SceneCards[column.HiddenCount] == card);
}
