namespace Corvane.FerrowShared.Cards;

/// <summary>
/// Cards that lie together, the lowest first. The <see cref="CardLayout{T}"/> on the same object says where each one belongs,
/// and the <see cref="CardAnimator{T}"/> brings it there.
/// </summary>
public class CardPile<T> : Component where T : notnull
{
    public List<SceneCard<T>> SceneCards { get; private set; } = [];

    /// <summary>Seconds between cards that are placed together.</summary>
    public float dealStaggerSeconds { get; set; } = 0.1f;

    public CardAnimator<T> animator { get; set; } = null!;

    protected CardLayout<T> Layout => field ??= Get<CardLayout<T>>()!;

    public bool HasSceneCard(T card) => Find(card) is not null;

    /// <summary>Leaves the pile empty.</summary>
    public List<SceneCard<T>> TakeAllCards()
    {
        var all = SceneCards;
        SceneCards = [];
        return all;
    }

    /// <summary>None when it isn't there.</summary>
    public SceneCard<T>? TakeSceneCard(T card) => TakeSceneCards([card]).FirstOrDefault();

    public SceneCard<T>? TakeSceneCardAt(int index)
    {
        if (index < 0 || index >= SceneCards.Count) return null;
        var card = SceneCards[index];
        SceneCards.RemoveAt(index);
        Rearrange();
        return card;
    }

    /// <summary>Those that are there.</summary>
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
    public List<SceneCard<T>> PopCards(int count)
    {
        var taken = SceneCards[^count..];
        SceneCards.RemoveRange(SceneCards.Count - count, count);
        return taken;
    }

    /// <summary>
    /// Deals from the top to columns as a person does: a card to each that still needs more than one, again and again, and
    /// then the last one to each.
    /// </summary>
    public List<SceneCard<T>>[] TakeSceneCards(IReadOnlyList<int> targetPileCounts)
    {
        var columns = targetPileCounts.Select(static _ => new List<SceneCard<T>>()).ToArray();
        for (var round = 1; round < targetPileCounts.Max() && SceneCards.Count > 0; round++)
        {
            Deal(column => round < targetPileCounts[column]);
        }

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

    public float PlaceSceneCard(SceneCard<T> placedCard, float delay = 0) => PlaceSceneCards([placedCard], delay);

    /// <summary>Lays them on top, and gives the seconds until all have arrived.</summary>
    public virtual float PlaceSceneCards(IReadOnlyList<SceneCard<T>> placedCards, float delay = 0)
    {
        Adopt(placedCards);
        return Arrange(delay, placedCards);
    }

    /// <summary>Puts them there without a movement.</summary>
    public void TeleportSceneCards(IReadOnlyList<SceneCard<T>> placedCards)
    {
        Adopt(placedCards);
        animator.TeleportCards(LayOut());
    }

    /// <summary>How long it will take to place so many.</summary>
    public float PlaceSceneCardsAnimationDuration(int nCards, float delay) =>
        dealStaggerSeconds * Math.Max(0, nCards - 1) + animator.moveDuration + delay;

    /// <summary>Sends every card where it belongs, as when its look has to change, and gives the seconds until all are there.</summary>
    public float Rearrange() => Arrange(0, []);

    /// <summary>Says how the card should look, as far as the layout leaves that open.</summary>
    protected virtual void Prepare(CardTransition<T> transition)
    {
    }

    /// <summary>Says where each card belongs, the lowest first.</summary>
    protected virtual List<CardTransition<T>> LayOut()
    {
        var transitions = SceneCards.ConvertAll(static card => new CardTransition<T>(card));
        transitions.ForEach(Prepare);
        return Layout.Arrange(transitions);
    }

    private SceneCard<T>? Find(T card) => SceneCards.Find(sceneCard => sceneCard.Card.Equals(card));

    private void Adopt(IReadOnlyList<SceneCard<T>> placedCards)
    {
        foreach (var card in placedCards) card.Transform.SetParent(Transform);
        SceneCards.AddRange(placedCards);
    }

    private float Arrange(float delay, IReadOnlyList<SceneCard<T>> delayedCards)
    {
        var transitions = LayOut();
        foreach (var transition in transitions.Where(transition => delayedCards.Contains(transition.sceneCard)))
        {
            transition.animationDelay = delay;
            delay += dealStaggerSeconds;
        }

        return animator.MoveCards(transitions);
    }
}
