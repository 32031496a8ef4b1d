namespace Corvane.FerrowShared.Cards;

/// <summary>
/// Cards that lie together, the lowest first. The <see cref="CardLayout{T}"/> on the same object says where each one belongs,
/// and the <see cref="CardAnimator{T}"/> brings it there.
/// </summary>
public class CardPile<T> : Component, ICardPlacement<T> where T : notnull
{
    public List<SceneCard<T>> SceneCards { get; private set; } = [];

    /// <summary>Seconds between cards that are placed together.</summary>
    public float dealStaggerSeconds { get; set; } = 0.1f;

    public CardAnimator<T> animator { get; private set; } = null!;

    protected CardLayout<T> Layout => field ??= Get<CardLayout<T>>()!;

    public virtual void Initialize(CardAnimator<T> cardAnimator) => animator = cardAnimator;

    public bool HasSceneCard(T card) => Find(card) is not null;

    /// <summary>Leaves the pile empty.</summary>
    public virtual List<SceneCard<T>> TakeAllCards()
    {
        var all = SceneCards;
        SceneCards = [];
        return all;
    }

    /// <summary>None when it isn't there.</summary>
    public virtual SceneCard<T>? TakeSceneCard(T card) => TakeSceneCards([card]).FirstOrDefault();

    public virtual SceneCard<T>? TakeSceneCardAt(int index)
    {
        if (index < 0 || index >= SceneCards.Count) return null;
        var card = SceneCards[index];
        SceneCards.RemoveAt(index);
        Rearrange();
        return card;
    }

    /// <summary>Takes those of the cards that are there.</summary>
    public virtual List<SceneCard<T>> TakeSceneCards(IReadOnlyList<T> cards)
    {
        var taken = new List<SceneCard<T>>();
        foreach (var card in cards)
        {
            if (Find(card) is not { } found) continue;
            SceneCards.Remove(found);
            taken.Add(found);
        }

        Rearrange();
        return taken;
    }

    /// <summary>The uppermost ones; the others don't move.</summary>
    public virtual List<SceneCard<T>> PopCards(int count)
    {
        var taken = SceneCards[^count..];
        SceneCards.RemoveRange(SceneCards.Count - count, count);
        return taken;
    }

    /// <summary>
    /// Deals from the top to columns as a person does: a card to each that still needs more than one, again and again, and
    /// then the last one to each.
    /// </summary>
    /// <param name="numDecks">With two, no column may stay empty.</param>
    public virtual List<SceneCard<T>>[] TakeSceneCards(IReadOnlyList<int> targetPileCounts, int numDecks)
    {
        var columns = targetPileCounts.Select(static _ => new List<SceneCard<T>>()).ToArray();
        for (var round = 1; round < targetPileCounts.Max() && SceneCards.Count > 0; round++)
        {
            Deal(column => round < targetPileCounts[column]);
        }

        if (numDecks == 2) Enforce.GreaterThan(targetPileCounts.Min(), 0);
        Deal(column => targetPileCounts[column] > 0);
        Rearrange();
        return columns;

        void Deal(Func<int, bool> needs)
        {
            for (var column = 0; column < columns.Length && SceneCards.Count > 0; column++)
            {
                if (needs(column)) columns[column].Add(SceneCards.PopLast());
            }
        }
    }

    public float PlaceSceneCard(SceneCard<T> placedCard) => PlaceSceneCard(placedCard, 0);

    public virtual float PlaceSceneCard(SceneCard<T> placedCard, float delay) => PlaceSceneCards([placedCard], delay);

    /// <summary>Lays them on top, and gives the seconds until all have arrived.</summary>
    public virtual float PlaceSceneCards(IReadOnlyList<SceneCard<T>> placedCards, float delay = 0)
    {
        Adopt(placedCards);
        return ArrangeSceneCards(delay, placedCards);
    }

    /// <summary>Puts them there without a movement.</summary>
    public virtual void TeleportSceneCards(IReadOnlyList<SceneCard<T>> placedCards)
    {
        Adopt(placedCards);
        animator.TeleportCards(LayOut());
    }

    /// <summary>How long it will take to place so many.</summary>
    public virtual float PlaceSceneCardsAnimationDuration(int nCards, float delay) =>
        dealStaggerSeconds * Math.Max(0, nCards - 1) + animator.moveDuration + delay;

    /// <summary>Sends every card where it belongs, as when its look has to change, and gives the seconds until all are there.</summary>
    public float Rearrange() => ArrangeSceneCards(0, []);

    /// <summary>Says how the card should look, as far as the layout leaves that open.</summary>
    protected virtual void Prepare(CardTransition<T> transition)
    {
    }

    /// <summary>Says where each card belongs, the lowest first.</summary>
    protected virtual List<CardTransition<T>> LayOut()
    {
        var transitions = SceneCards.ConvertAll(CardTransition<T>.FromSceneCard);
        transitions.ForEach(Prepare);
        return Layout.Arrange(transitions);
    }

    /// <summary>The order in which cards that are placed together leave.</summary>
    protected virtual IEnumerable<CardTransition<T>> InOrderOfLeaving(List<CardTransition<T>> transitions) => transitions;

    /// <summary>Sends every card where it belongs, and gives the seconds until all are there.</summary>
    /// <param name="delayedCards">They leave one after another, the first one after the delay.</param>
    protected virtual float ArrangeSceneCards(float initialDelay, IReadOnlyList<SceneCard<T>> delayedCards)
    {
        var transitions = LayOut();
        var delay = initialDelay;
        foreach (var transition in InOrderOfLeaving(transitions).Where(transition => delayedCards.Contains(transition.sceneCard)))
        {
            transition.animationDelay = delay;
            delay += dealStaggerSeconds;
        }

        return animator.MoveCards(transitions);
    }

    protected void Adopt(IReadOnlyList<SceneCard<T>> placedCards)
    {
        foreach (var card in placedCards) card.Transform.SetParent(Transform);
        SceneCards.AddRange(placedCards);
    }

    private SceneCard<T>? Find(T card) => SceneCards.Find(sceneCard => sceneCard.Card.Equals(card));
}
