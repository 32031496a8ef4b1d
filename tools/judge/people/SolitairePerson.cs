using Corvane.Lumira.Solitaire;

/// <summary>Makes every move that turns a card or brings one home, and else draws from the stock.</summary>
[Plays("66_SOLITAIRE")]
internal sealed class SolitairePerson(Seat seat) : Person(seat)
{
    private static SolitaireController Match => SolitaireController.instance;

    protected override float Thinking => 1;

    protected override void Choose()
    {
        var deal = Deal.Of(Match);
        var moves = deal.Moves().Where(move => move.Draws == 0 && (deal.BringsCard(move) || move.To >= deal.Columns.Length)).ToArray();
        if (moves.Length == 0 || !Notices())
        {
            Tap(Pixel(Match.bigPile));
            return;
        }

        var best = Best(moves, move => move.From < deal.Columns.Length ? deal.Hidden[move.From] + 1 : 0);
        var card = Match.CardOf(best);
        Hand.Drag(Pixel(card.Grip), Pixel(Match.PileOf(best.To).PointToTop(card)));
    }
}
