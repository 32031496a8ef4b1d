using Corvane.Lumira.Memory;

/// <summary>Remembers the last things that were turned up.</summary>
[Plays("36_MEMORY")]
internal sealed class MemoryPerson(Seat seat) : Person(seat)
{
    /// <summary>How many of those who don't notice everything lose a card from their mind with each new one that they see.</summary>
    private const float Forgets = 0.25f;

    /// <summary>Nobody keeps more in mind.</summary>
    private const int Span = 8;

    private readonly List<MemoryCard> known = [];
    private readonly HashSet<MemoryCard> open = [];

    protected override float Thinking => 0.5f;

    private static MemoryController Table => Game.Get<MemoryController>()!;

    protected override void Look()
    {
        known.RemoveAll(card => !Table.cards.Contains(card));
        open.RemoveWhere(card => card.turnedBack);
        foreach (var card in Table.cards.Where(card => !card.turnedBack && open.Add(card)))
        {
            known.RemoveAll(old => old == card || (!Notices() && Random.Happens(Forgets)));
            if (Notices()) known.Add(card);
            if (known.Count > Span) known.RemoveAt(0);
        }
    }

    protected override void Choose()
    {
        var free = Table.FreeCards.ToList();
        var first = Table.chosenCards.FirstOrDefault();
        if (free.Count == 0 || first is { turnedBack: true }) return;
        var choice = free.Find(card => known.Contains(card) && (first?.Matches(card) ?? known.Exists(card.Matches)));
        Tap(Pixel(choice ?? Best(free, card => known.Contains(card) ? 0 : 1)));
    }
}
