namespace Corvane.Lumira.Memory;

/// <summary>The computer player. It remembers every card that was turned up, but thinks of that only now and then.</summary>
/// <param name="difficulty">It thinks of what it remembers as often as this interval is wide.</param>
public sealed class MemoryBot(Vector2 difficulty)
{
    private static List<MemoryCard> Table => MemoryController.instance.cards;

    /// <summary>By their numbers.</summary>
    public Dictionary<int, MemoryCard> memorizedCards { get; } = [];

    public void AddCard(MemoryCard card) => memorizedCards[card.ID] = card;

    public void AddAllCards(IEnumerable<MemoryCard> cards) => cards.ForEach(AddCard);

    public void RemoveAll(IEnumerable<MemoryCard> cards) => cards.ForEach(card => memorizedCards.Remove(card.ID));

    /// <summary>Two cards that it knows to be a pair, or none.</summary>
    public List<MemoryCard> GetMemorizedPair()
    {
        foreach (var card in memorizedCards.Values)
        {
            if (SearchMatchingCard(card) is { } match) return [card, match];
        }

        return [];
    }

    public MemoryCard? SearchMatchingCard(MemoryCard card) => memorizedCards.Values.FirstOrDefault(card.Matches);

    /// <summary>The two cards that it turns up.</summary>
    public List<MemoryCard> GetBotCards()
    {
        var chance = Randomness.Value;
        var remembers = chance >= difficulty.X && chance <= difficulty.Y;
        if (remembers && GetMemorizedPair() is { Count: 2 } pair) return pair;

        var any = Table.Shuffled();
        return [any[0], (remembers ? SearchMatchingCard(any[0]) : null) ?? any[1]];
    }
}
