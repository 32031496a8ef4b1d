/*
 * Initialize deals to the tiles that have no picture yet, Reshuffle to the whole board during
 * play, and both do it by repeating InitializeNextTile. Each step lets FillStack bring triples
 * from iconNumbersPlaceOrder into stackIconNumbers, scores the waiting pictures on the tiles whose
 * tiles below are done, and moves one of the best pairs from the stack to the board. Initialize
 * has to come first, since Reshuffle uses its level, maxStackSize and singleIconNumbers. Both
 * throw when pictures and tiles don't come out even.
 */
namespace Corvane.Lumira.TapMatch;

/// <summary>
/// Gives the tiles their pictures, from the bottom up, so that taking them in the opposite order clears the board: what
/// the virtual stack still holds is what lies in the tray at that moment.
/// </summary>
public abstract partial class LevelInitializer(TileSet tileSet)
{
    /// <summary>
    /// The highest sum wins a placement, so negative points keep a picture away from such a tile
    /// and positive ones draw it there.
    /// </summary>
    private const int SameIconBelow = -150;
    private const int IconFurtherBelow = 50;
    private const int SameIconBeside = -20;
    private const int Nearby = 2;

    /// <summary>By how many tiles still wait for a picture that comes only once.</summary>
    private static readonly int[] ScoresOfSingleIcon = [-300, 5, 300];

    private Dictionary<Tile, List<Tile>> tilesBelow = [];

    public Level level { get; private set; } = null!;
    public TileSet tileSet { get; } = tileSet;

    /// <summary>How many pictures the level gets, as far as the tile set has them.</summary>
    public int cappedIconsCount { get; private set; }

    public int maxStackSize { get; private set; }
    public List<int> iconNumbersToUse { get; } = [];

    /// <summary>Pictures of one triple only.</summary>
    public HashSet<int> singleIconNumbers { get; } = [];

    /// <summary>The picture of each triple.</summary>
    public List<int> iconNumbersPlaceOrder { get; } = [];

    /// <summary>
    /// Triples before this index have already gone into the virtual stack.
    /// </summary>
    public int iconNumbersPlaceOrderIndex { get; private set; }

    /// <summary>Pictures that wait for tiles.</summary>
    public List<int> stackIconNumbers { get; } = [];

    /// <summary>How many at the head of the virtual stack stand for tiles in the tray.</summary>
    public int blockedStackCount { get; private set; }

    public int initializeIndex { get; private set; }

    public void Initialize(Level level)
    {
        this.level = level;
        cappedIconsCount = level.levelJson.iconsCount;
        if (cappedIconsCount > tileSet.totalIconsCount)
        {
            Log.Error($"{level.path} requires {cappedIconsCount} icons but tile set has only {tileSet.totalIconsCount}");
            cappedIconsCount = tileSet.totalIconsCount;
        }

        maxStackSize = GetAdjustedMaxStackSize(level.levelJson.initializeStackSize);
        ResetStack();
        InitializeIconNumbersToUse();
        InitializeIconNumbersPlaceOrder();

        // Tiles that have a picture keep it. The others must number exactly three for each triple:
        // with too many InitializeNextTile runs out of pictures and throws, with too few the check
        // after the loop does.
        var tiles = level.allTiles.Where(tile => tile.iconNumber == 0).ToList();
        tilesBelow = tiles.ToDictionary(tile => tile, tile => tile.GetTilesBelow());
        while (tiles.Count > 0) InitializeNextTile(tiles, allowStackOverProvision: false);
        if (stackIconNumbers.Count > 0)
        {
            throw new InvalidOperationException($"Stack isn't empty after initialize: {ListUtil.ToString(stackIconNumbers)}");
        }
    }

    /// <summary>Deals the pictures on the board anew. What lies in the tray can still be completed.</summary>
    public void Reshuffle()
    {
        ResetStack();
        iconNumbersToUse.Clear();
        BeginPlaceOrder();
        // A copy, since InitializeNextTile takes each tile that it deals to out of the list.
        var tiles = level.allTiles.ToList();
        tilesBelow = tiles.ToDictionary(tile => tile, tile => tile.GetTilesBelow());
        foreach (var icon in tiles.GroupBy(tile => tile.iconNumber))
        {
            // Whole triples only. Five equal tiles on the board and one in the tray give one
            // triple here; the two left over are dealt with the tray's own triple further down.
            iconNumbersPlaceOrder.AddRange(Enumerable.Repeat(icon.Key, icon.Count() / 3));
        }

        ListUtil.Shuffle(iconNumbersPlaceOrder);
        // The old numbers may go only after the groups are counted. From here on 0 marks a tile as
        // not yet dealt, which GetCandidates depends on.
        foreach (var tile in tiles)
        {
            tile.iconNumber = 0;
            tile.initialzeIndex = -1;
            tile.blockedIconNumbers.Clear();
        }

        while (iconNumbersPlaceOrderIndex < iconNumbersPlaceOrder.Count || stackIconNumbers.Count > 0)
        {
            InitializeNextTile(tiles, allowStackOverProvision: false);
        }

        // The rest of the tray's triples come last, so that they lie as high as can be.
        var trayIcons = level.stack.tiles.Where(tile => !tile.solved).Select(tile => tile.iconNumber).ToList();
        foreach (var icon in trayIcons.GroupBy(icon => icon))
        {
            // One A in the tray makes the stack A, A, A with the first blocked, so two go onto the
            // board. Two Bs in the tray then make it A, B, B, B with three blocked, and one B is
            // dealt. What stays is the tray's content, as the check at the end demands.
            iconNumbersPlaceOrder.Add(icon.Key);
            blockedStackCount += icon.Count();
            do InitializeNextTile(tiles, allowStackOverProvision: true);
            while (stackIconNumbers.Count > blockedStackCount);
        }

        while (tiles.Count > 0) InitializeNextTile(tiles, allowStackOverProvision: true);
        if (!ListUtil.EqualItems(trayIcons, stackIconNumbers))
        {
            throw new InvalidOperationException(
                $"Stack isn't same as before reshuffle: {ListUtil.ToString(trayIcons)} vs. {ListUtil.ToString(stackIconNumbers)}");
        }
    }

    protected abstract int GetAdjustedMaxStackSize(int maxStackSize);

    private void ResetStack()
    {
        stackIconNumbers.Clear();
        blockedStackCount = 0;
        initializeIndex = 0;
    }

    private Tile InitializeNextTile(List<Tile> tiles, bool allowStackOverProvision)
    {
        FillStack(allowStackOverProvision);
        // Nothing is left to deal: either the pictures have run out, or those in the stack all
        // stand for tiles in the tray.
        if (blockedStackCount >= stackIconNumbers.Count) throw new InvalidOperationException($"All tiles are blocked: {blockedStackCount}");

        var placement = ChoosePlacement(GetCandidates(tiles));
        var tile = placement.tile;
        stackIconNumbers.RemoveAt(placement.stackIndex);
        tile.initialzeIndex = initializeIndex++;
        tile.iconNumber = placement.iconNumber;
        // GetScore reads this from the tiles below. It is ready in time, because a tile above
        // becomes a candidate only once this one has its picture.
        tile.ComputeBlockedIconNumbers();
        tiles.Remove(tile);
        return tile;
    }

    private void FillStack(bool allowStackOverProvision)
    {
        // With 10 triples to come the limit is at most 8, with one it is 3, so the last triple
        // enters only an empty stack. Those dealt last are meant to be taken first, so play begins
        // with little in the tray. A maxStackSize below 3 would let nothing in.
        var limit = Math.Min(maxStackSize, (iconNumbersPlaceOrder.Count - iconNumbersPlaceOrderIndex) / 2 + 3);
        while (iconNumbersPlaceOrderIndex < iconNumbersPlaceOrder.Count && (allowStackOverProvision || stackIconNumbers.Count + 3 <= limit))
        {
            var icon = iconNumbersPlaceOrder[iconNumbersPlaceOrderIndex++];
            stackIconNumbers.AddRange([icon, icon, icon]);
        }
    }

    /// <summary>Tiles that lie on nothing without a picture.</summary>
    private List<Tile> GetCandidates(List<Tile> tiles) =>
        tiles.FindAll(tile => tilesBelow[tile].TrueForAll(below => below.iconNumber > 0));

    /// <summary>One of the best at random.</summary>
    private TilePlacement ChoosePlacement(List<Tile> candidates)
    {
        // Equal pictures in the stack are entered one by one, so a picture that still waits three
        // times is likelier to win a tie than one that waits once.
        var best = new List<TilePlacement>();
        for (var stackIndex = blockedStackCount; stackIndex < stackIconNumbers.Count; stackIndex++)
        {
            foreach (var tile in candidates)
            {
                var score = GetScore(tile, stackIndex);
                if (best.Count > 0 && score < best[0].score) continue;
                if (best.Count > 0 && score > best[0].score) best.Clear();
                best.Add(new TilePlacement(tile, stackIconNumbers[stackIndex], stackIndex, score));
            }
        }

        return best.Count > 0
            ? TarselFramework.RandomElemento(best)
            : throw new InvalidOperationException($"tilePlacements empty in level {level.path}");
    }

    private int GetScore(Tile tile, int stackIndex)
    {
        var icon = stackIconNumbers[stackIndex];
        var score = 0;
        if (singleIconNumbers.Contains(icon))
        {
            // Three waiting give 300, which starts a single triple early; the last one gets −300
            // and is held back, so the triple tends to spread from low to high.
            var count = stackIconNumbers.Count(other => other == icon);
            if (count > ScoresOfSingleIcon.Length) throw new InvalidOperationException($"Cannot happen! {count}");
            score = ScoresOfSingleIcon[count - 1];
        }

        foreach (var below in tilesBelow[tile])
        {
            if (below.iconNumber == icon) score += SameIconBelow;
            if (below.blockedIconNumbers.Contains(icon)) score += IconFurtherBelow;
        }

        // The tile being scored still has 0 and so never counts itself.
        foreach (var beside in tile.layer!.allTiles)
        {
            if (beside.iconNumber != icon) continue;
            // The distances in x and y are judged apart and summed: an equal picture 1 to the
            // right and 2 up costs 20 for x and nothing for y.
            score += SameIconBeside * Math.Max(0, Nearby - Math.Abs(tile.x - beside.x));
            score += SameIconBeside * Math.Max(0, Nearby - Math.Abs(tile.y - beside.y));
        }

        return score;
    }
}
