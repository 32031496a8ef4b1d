/*
 * Chooses the pictures of a level and how many triples each gets, before they are dealt to the
 * tiles. InitializeIconNumbersToUse must run first, because InitializeIconNumbersPlaceOrder goes
 * by the order of its list: pictures at the head may come only once, those further back repeat.
 */
namespace Corvane.Lumira.TapMatch;

public abstract partial class LevelInitializer
{
    private const int FewestIconsWithSingles = 4;

    private void InitializeIconNumbersToUse()
    {
        iconNumbersToUse.Clear();
        List<int> candidates = [.. tileSet.mandatoryIconNumbers];
        // A picture that tiles already have lowers the count once, however many tiles show it, and
        // leaves the candidates, so that it isn't drawn again.
        var count = RemoveAlreadyInitializedTiles(cappedIconsCount, candidates);
        while (iconNumbersToUse.Count < count && candidates.Count > 0) iconNumbersToUse.Add(ListUtil.RemoveRandomItem(candidates));

        candidates.AddRange(tileSet.otherIconNumbers);
        var wanted = RemoveAlreadyInitializedTiles(count, candidates);
        // A picture needs three tiles, so with 24 tiles the filling up stops at 8 pictures.
        count = Math.Min(wanted, level.allTiles.Count / 3);
        while (iconNumbersToUse.Count < count)
        {
            if (candidates.Count == 0)
            {
                throw new InvalidOperationException(
                    $"Not enougth icons in tile set! Want: {wanted} has: {tileSet.mandatoryIconNumbers.Length}+{tileSet.otherIconNumbers.Length}");
            }

            // Goes in at the head, so these become singles before the mandatory ones do.
            iconNumbersToUse.Insert(0, ListUtil.RemoveRandomItem(candidates));
        }
    }

    /// <summary>What is left of the count without the pictures that tiles have from the level's file.</summary>
    private int RemoveAlreadyInitializedTiles(int count, List<int> candidates) =>
        count - level.allTiles.Count(tile => tile.iconNumber > 0 && candidates.Remove(tile.iconNumber));

    /// <summary>One triple for each picture, then again and again those that aren't single.</summary>
    private void InitializeIconNumbersPlaceOrder()
    {
        var count = iconNumbersToUse.Count;
        singleIconNumbers.Clear();
        if (count >= FewestIconsWithSingles) singleIconNumbers.UnionWith(iconNumbersToUse.Take(Math.Max(count / 2, 2) - 1));

        BeginPlaceOrder();
        var next = 0;
        for (var triples = level.allTiles.Count / 3; triples > 0; triples--)
        {
            iconNumbersPlaceOrder.Add(iconNumbersToUse[next]);
            // With 8 pictures, 0 to 2 are the singles: 12 triples take 0 to 7 and then 3 to 6.
            if (++next == count) next = Math.Max(count / 2 - 1, 0);
        }

        ListUtil.Shuffle(iconNumbersPlaceOrder);
    }

    private void BeginPlaceOrder()
    {
        iconNumbersPlaceOrder.Clear();
        iconNumbersPlaceOrderIndex = 0;
    }
}
