/*
 * Writes small deals as text and checks whether HasFuture sees that a hidden card or one of the
 * stock can still be played.
 */
using Corvane.Lumira.Solitaire;

public class DealTests
{
    /// <summary>The first card of each column is hidden when it stands in brackets.</summary>
    [Theory]
    [InlineData("[1C] 5H, 7C", 0, "", false)]
    [InlineData("[1C] 5H, 6C", 0, "", true)]
    [InlineData("[1C] 5H, 6C 5D", 0, "", false)]
    [InlineData("[1C] 5H, 6C 5D", 4, "", true)]
    [InlineData("[1C] 3S, 5S", 4, "", true)]
    [InlineData("[1C] 13H", 0, "", true)]
    [InlineData("[1C] 5H, 7C", 0, "9H 6D 2S", true)]
    [InlineData("[1C] 5H, 7C", 0, "6D 9H 2S", false)]
    public void ItKnowsWhetherAnotherCardCanComeIntoPlay(string columns, int diamonds, string stock, bool hasFuture)
    {
        var texts = columns.Split(", ");
        // Columns that are not named are empty, so the king in "[1C] 13H" can leave and uncover
        // the ace.
        var deal = new Deal(
            [.. Enumerable.Range(0, 7).Select(column => CardsOf(texts.ElementAtOrDefault(column) ?? ""))],
            [.. Enumerable.Range(0, 7).Select(column => column < texts.Length && texts[column].StartsWith('[') ? 1 : 0)],
            [0, diamonds, 0, 0],
            CardsOf(stock),
            Drawn: 0,
            CardsPerDraw: 2);
        // With four diamonds home, 5D can follow them, and 5H then fits on 6C. Drawing two at a
        // time shows the second and third stock cards, so 6D reaches 7C only when it is second.
        Assert.Equal(hasFuture, deal.HasFuture());
    }

    private static CardInfo[] CardsOf(string text) =>
        [.. text.Split([' ', '[', ']'], StringSplitOptions.RemoveEmptyEntries).Select(SolitaireMatch.Read)];
}
