namespace Corvane.Lumira.Solitaire;

/// <summary>
/// All cards of a moment, to think ahead with. The columns have their numbers from left to right, and the suits and the stock
/// come after them.
/// </summary>
/// <param name="Columns">Each from its lowest card.</param>
/// <param name="Hidden">How many cards of each column lie face down.</param>
/// <param name="Suits">How many cards of each suit have come together.</param>
/// <param name="Drawn">How many cards of the stock are drawn.</param>
internal sealed record Deal(CardInfo[][] Columns, int[] Hidden, int[] Suits, CardInfo[] Stock, int Drawn, int CardsPerDraw)
{
    public int StockNumber => Columns.Length + Suits.Length;

    /// <summary>Every card lies open on the table: the rest goes by itself.</summary>
    public bool IsOpen => Stock.Length == 0 && Array.TrueForAll(Hidden, count => count == 0);

    /// <summary>Equal for positions in which the same can happen.</summary>
    public string Key => string.Join('|', Columns.Select(column => string.Concat(column.Select(CodeOf))))
        + string.Join(',', [.. Hidden, .. Suits, Stock.Length, Drawn]);

    public static Deal Of(SolitaireController game) => new(
        [.. game.gamePiles.Select(CardsOf)],
        [.. game.gamePiles.Select(pile => pile.HiddenCount)],
        [.. game.targetPiles.Select(pile => pile.SceneCards.Count)],
        CardsOf(game.bigPile),
        game.bigPile.DrawnCount,
        game.bigPile.CardsPerDraw);

    /// <summary>All legal ones but for a king that goes from one empty column to the next.</summary>
    public IEnumerable<Move> Moves()
    {
        for (var from = 0; from < Columns.Length; from++)
        {
            for (var count = 1; count <= OpenCount(from); count++)
            {
                var isWhole = count == Columns[from].Length;
                foreach (var to in PlacesFor(Columns[from][^count], count == 1))
                {
                    if (!isWhole || to >= Columns.Length || Columns[to].Length > 0) yield return new Move(from, count, to);
                }
            }
        }

        for (var suit = 0; suit < Suits.Length; suit++)
        {
            if (Suits[suit] == 0) continue;
            foreach (var to in PlacesFor(new CardInfo(Suits[suit], (Suit)suit), isSingle: false)) yield return new Move(Columns.Length + suit, 1, to);
        }

        var seen = new HashSet<int>();
        for (var (drawn, draws) = (Drawn, 0); Stock.Length > 0 && seen.Add(drawn); drawn = DrawnAfter(drawn), draws++)
        {
            if (drawn == 0) continue;
            foreach (var to in PlacesFor(Stock[drawn - 1], isSingle: true)) yield return new Move(StockNumber, 1, to, draws);
        }
    }

    public Deal After(Move move)
    {
        var (columns, hidden, suits, stock, drawn) = ((CardInfo[][])[.. Columns], (int[])[.. Hidden], (int[])[.. Suits], Stock, Drawn);
        CardInfo[] moved;
        if (move.From == StockNumber)
        {
            for (var draws = 0; draws < move.Draws; draws++) drawn = DrawnAfter(drawn);
            drawn--;
            moved = [stock[drawn]];
            stock = [.. stock[..drawn], .. stock[(drawn + 1)..]];
        }
        else if (move.From >= Columns.Length)
        {
            var suit = move.From - Columns.Length;
            moved = [new CardInfo(suits[suit]--, (Suit)suit)];
        }
        else
        {
            moved = columns[move.From][^move.Count..];
            columns[move.From] = columns[move.From][..^move.Count];
            hidden[move.From] = Math.Min(hidden[move.From], Math.Max(0, columns[move.From].Length - 1));
        }

        if (move.To < Columns.Length) columns[move.To] = [.. columns[move.To], .. moved];
        else suits[move.To - Columns.Length]++;
        return this with { Columns = columns, Hidden = hidden, Suits = suits, Stock = stock, Drawn = drawn };
    }

    private static CardInfo[] CardsOf(Pile pile) => [.. pile.SceneCards.Select(card => card.Card)];

    private static char CodeOf(CardInfo card) => (char)('0' + (int)card.suit * CardInfo.King + card.number);

    private int OpenCount(int column) => Columns[column].Length - Hidden[column];

    private int DrawnAfter(int drawn) => drawn == Stock.Length ? 0 : Math.Min(drawn + CardsPerDraw, Stock.Length);

    private IEnumerable<int> PlacesFor(CardInfo card, bool isSingle)
    {
        if (isSingle && card.FitsSuit(Suits[(int)card.suit])) yield return Columns.Length + (int)card.suit;
        for (var column = 0; column < Columns.Length; column++)
        {
            if (card.FitsColumn(Columns[column] is [.., var last] ? last : null)) yield return column;
        }
    }
}
