namespace Corvane.FerrowShared.Cards;

/// <summary>
/// A pile that grows without end, like that of the played cards. Only its last cards exist: older ones go back to a pool, and
/// any card can be taken from it, as if it were still there.
/// </summary>
public sealed class PooledCardPile<T> : CardPile<T> where T : notnull
{
    public int keepActiveCount { get; set; } = 3;

    public Pool<SceneCard<T>> cardPool { get; set; } = null!;

    /// <summary>The lowest card that exists stays: it covers those that don't.</summary>
    public override List<SceneCard<T>> TakeSceneCards(IReadOnlyList<T> cards) => [.. cards.Select(Take)];

    public override float PlaceSceneCards(IReadOnlyList<SceneCard<T>> placedCards, float delay = 0)
    {
        var seconds = base.PlaceSceneCards(placedCards, delay);
        this.DoAfterDelay(seconds, () => Shorten(keepActiveCount));
        return seconds;
    }

    public void DestroyExistingCards() => Shorten(0);

    private SceneCard<T> Take(T card)
    {
        var index = SceneCards.FindLastIndex(sceneCard => sceneCard.Card.Equals(card));
        if (index > 0)
        {
            var found = SceneCards[index];
            SceneCards.RemoveAt(index);
            return found;
        }

        var made = cardPool.Instantiate(parent: Transform);
        made.Initialize(card);
        animator.TeleportCards(Layout.Arrange([new CardTransition<T>(made)]));
        return made;
    }

    private void Shorten(int count)
    {
        while (SceneCards.Count > count) cardPool.Destroy(SceneCards.RemoveFirst());
    }
}
