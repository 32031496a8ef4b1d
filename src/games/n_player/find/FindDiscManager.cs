namespace Corvane.NPlayers.Find;

/// <summary>Shares out the laundry: one garment has its twin in the other machine, all others are alone.</summary>
public sealed class FindDiscManager : Component
{
    private const int itemsPerDisc = 8;

    /// <summary>All garments that there are.</summary>
    public Sprite[] itemPrefabs { get; set; } = [];

    public FindDisc DiscRed { get; set; } = null!;

    public FindDisc DiscBlue { get; set; } = null!;

    /// <summary>Both discs have it.</summary>
    public Sprite? CommonItem { get; private set; }

    public void GenerateRound()
    {
        var drawn = itemPrefabs.Shuffled();
        CommonItem = drawn[0];
        Fill(DiscRed, drawn[1..itemsPerDisc]);
        Fill(DiscBlue, drawn[itemsPerDisc..(2 * itemsPerDisc - 1)]);
    }

    private void Fill(FindDisc disc, List<Sprite> others) =>
        disc.Render(FindLayout.Lay(others.Append(CommonItem!).Shuffled(), disc.UsableRadius));
}
