namespace Corvane.FerrowShared.Cards;

/// <summary>
/// A pile that grows without end, like that of the played cards. Only its last cards exist: older ones go back to a pool, and
/// any card can be taken from it, as if it were still there.
/// </summary>
public class PooledCardPile<T> : CardPile<T> where T : notnull
{
    private Pool<SceneCard<T>>? cardPool;
    private object? cardSettings;

    public int keepActiveCount { get; set; } = 3;

    /// <param name="settings">Each new card gets them.</param>
    public virtual void Initialize(Pool<SceneCard<T>> pool, object? settings, CardAnimator<T> animator)
    {
        Initialize(animator);
        cardPool = pool;
        cardSettings = settings;
    }

    /// <summary>The lowest card that exists stays: it covers those that don't.</summary>
    public override List<SceneCard<T>> TakeSceneCards(IReadOnlyList<T> cards) => [.. cards.Select(Take)];

    public override float PlaceSceneCard(SceneCard<T> placedCard, float delay)
    {
        Adopt([placedCard]);
        var seconds = ArrangeSceneCards(delay, [placedCard]);
        this.DoAfterDelay(seconds, () => Shorten(Math.Max(keepActiveCount, SceneCards.Count - 1)));
        return seconds;
    }

    /// <summary>Each waits its turn among all cards of the pile, also those that lie there.</summary>
    public override float PlaceSceneCards(IReadOnlyList<SceneCard<T>> placedCards, float delay = 0)
    {
        Adopt(placedCards);
        var seconds = ArrangeSceneCards(delay, SceneCards);
        this.DoAfterDelay(seconds, () => Shorten(keepActiveCount));
        return seconds;
    }

    public virtual void DestroyExistingCards() => Shorten(0);

    private SceneCard<T> Take(T card)
    {
        var index = SceneCards.FindIndex(sceneCard => sceneCard.Card.Equals(card));
        if (index > 0)
        {
            var found = SceneCards[index];
            SceneCards.RemoveAt(index);
            return found;
        }

        var made = cardPool!.Instantiate(parent: Transform);
        made.Initialize(card, cardSettings);
        animator.TeleportCards(Layout.Arrange([CardTransition<T>.FromSceneCard(made)]));
        return made;
    }

    private void Shorten(int count)
    {
        while (SceneCards.Count > count)
        {
            var oldest = SceneCards.RemoveFirst();
            cardPool?.Destroy(oldest);
        }
    }
}
