namespace Corvane.Lumira.Solitaire;

/// <content>Where the cards in the hand may go.</content>
public sealed partial class SolitaireController
{
    /// <summary>How near a carried card must be to any suit, to the side and upwards.</summary>
    public Vector2 targetPileDistance { get; set; }

    /// <summary>How far above a column's first card a carried one may be.</summary>
    public float verticalOffset { get; set; }

    /// <summary>How near to a column it must be.</summary>
    public float horizontalDistance { get; set; }

    /// <summary>What the keys can choose now: cards, or the places for those that they carry.</summary>
    /// <param name="from">What they have chosen.</param>
    public IEnumerable<SceneObject> GetChoices(SceneObject? from)
    {
        if (!canTap) return [];
        if (IsCarrying) return ((Pile[])[.. targetPiles, .. gamePiles]).Where(IsPlace).Select(pile => pile.PointToTop(Carried));
        var open = cards.Where(card => card is { CanInteract: true, Owner.Active: true });

        // Beside the stock, in a wide window, the nearest columns often end so far above it that keys would lead past them.
        if (Display.IsWideForGames && from == bigPile.Owner)
        {
            var nearest = gamePiles.LastOrDefault(pile => pile.SceneCards.Count > 0);
            open = open.Where(card => card.currentPile == bigPile || card.currentPile == nearest);
        }

        return open.Select(card => card.Grip).Prepend(bigPile.Owner);
    }

    /// <summary>Where the carried cards would come if they were let go now; none for where they come from.</summary>
    private Pile? GetAvailablePile()
    {
        var place = Carried.Transform.Position2D;
        if (carried.Count == 1 && Array.Exists(targetPiles, IsNear) && Array.Find(targetPiles, pile => pile.CanPlaceHere(Carried.Card)) is { } target) return Other(target);
        return Other(gamePiles
            .Where(pile => pile.CanPlaceHere(Carried.Card) && place.Y <= pile.Transform.Position.Y + verticalOffset && DistanceTo(pile) <= horizontalDistance)
            .MinBy(DistanceTo));

        bool IsNear(TargetPile pile)
        {
            var way = Vector2.Abs(place - pile.Transform.Position2D);
            return way.X <= targetPileDistance.X && way.Y <= targetPileDistance.Y;
        }

        float DistanceTo(GamePile pile) => MathF.Abs(place.X - pile.Transform.Position.X);

        Pile? Other(Pile? pile) => pile == Carried.currentPile ? null : pile;
    }

    /// <summary>Where the carried cards go after a tap: to their suit, or else to the first column.</summary>
    private Pile? GetFirstAvailablePile()
    {
        var source = Carried.currentPile;
        IEnumerable<Pile> places = carried.Count == 1 && source is not TargetPile ? [.. targetPiles, .. gamePiles] : gamePiles;
        return places.FirstOrDefault(pile => pile != source && !pile.locked && pile.CanPlaceHere(Carried.Card));
    }

    private bool IsPlace(Pile pile) =>
        pile == Carried.currentPile || (pile.CanPlaceHere(Carried.Card) && (carried.Count == 1 || pile is GamePile));
}
