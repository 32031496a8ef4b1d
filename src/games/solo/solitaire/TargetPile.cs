using Corvane.FerrowShared.Cards;

namespace Corvane.Lumira.Solitaire;

/// <summary>Where a suit comes together, from the ace to the king.</summary>
public sealed class TargetPile : Pile
{
    /// <summary>The last card, and the one that is seen when it is taken.</summary>
    private const int ShownCards = 2;

    public Suit suit { get; set; }

    public override bool CanPlaceHere(CardInfo info) => info.suit == suit && info.FitsSuit(SceneCards.Count);

    /// <summary>Only the last card can be taken, also where one that shakes its head leaves an edge of another free.</summary>
    public override List<SceneCard<CardInfo>> Grab(Card card)
    {
        var taken = base.Grab(GetPileEnd()!);
        ShowLastCards();
        return taken;
    }

    /// <summary>Each card sounds higher than the one before it.</summary>
    public override void Insert(List<SceneCard<CardInfo>> cards)
    {
        base.Insert(cards);
        TarselTween.DelayedCall(Owner, Welcome, Game.moveDuration);

        void Welcome()
        {
            Game.moveToTargetSound.Play(Game.pitches[cards[0].Card.number - 1]);
            Effects.Sparkles(Transform.Position, Palette.Sun.Light, size: 0.6f);
            ShowLastCards();
        }
    }

    protected override int PointsFor(Pile source) => source is TargetPile ? 0 : Game.reachTargetPile;

    private void ShowLastCards()
    {
        foreach (var (i, card) in SceneCards.Index()) card.Owner.Active = i >= SceneCards.Count - ShownCards;
    }
}
