namespace Corvane.FerrowShared;

/// <summary>How many of one help a player has. Solved levels bring another one, ever more slowly.</summary>
public sealed class PowerupCountHandler(int initialNumRemaining, int initialGiftEvery)
{
    private const int UsualGiftEvery = 4;

    public PowerupCountHandler() : this(0, UsualGiftEvery)
    {
    }

    public int numRemaining { get; set; } = initialNumRemaining;

    public int numSolvedSinceLastGift { get; set; }

    /// <summary>Levels that bring the next one.</summary>
    public int currentGiftEvery { get; set; } = initialGiftEvery;

    /// <param name="maxGiftEvery">More levels it never takes.</param>
    public void OnNextLevel(Action onNumRemainingChanged, int maxGiftEvery)
    {
        numSolvedSinceLastGift++;
        if (!Enforce.GreaterThan(currentGiftEvery, 0)) currentGiftEvery = UsualGiftEvery;
        if (numSolvedSinceLastGift < currentGiftEvery) return;
        numRemaining++;
        numSolvedSinceLastGift = 0;
        if (currentGiftEvery < maxGiftEvery) currentGiftEvery++;
        onNumRemainingChanged();
    }

    public override string ToString() =>
        $"[nRemaining:{numRemaining}, nSolvedSinceLastGift:{numSolvedSinceLastGift}, curGiftEvery:{currentGiftEvery}]";
}
