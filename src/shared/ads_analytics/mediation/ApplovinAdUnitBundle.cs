namespace Corvane.Shared.Ads.Applovin;

/// <summary>
/// The ad units of one placement. The base unit takes any ad. While one waits there, the ladder unit looks for a better
/// one: it asks for a multiple of the first one's price, and for less each time that nobody pays it.
/// </summary>
/// <param name="ladderAdUnitId">Empty to do without a ladder.</param>
public sealed class ApplovinAdUnitBundle(string baseAdUnitId, string ladderAdUnitId = "")
{
    private static readonly double[] LadderRateMultipliers = [1.35, 1.26, 1.16, 1.09];

    public string BaseAdUnitId => baseAdUnitId;

    public string LadderAdUnitId => ladderAdUnitId;

    public IEnumerable<string> AdUnitIds => [baseAdUnitId, ladderAdUnitId];

    /// <summary>The one loaded last; it may have been shown since.</summary>
    public LoadedAd? BaseAd { get; private set; }

    public LoadedAd? LadderAd { get; private set; }

    /// <summary>How often the price was lowered.</summary>
    public int CurrentLadderIndex { get; private set; }

    public double LadderMultiplier => LadderRateMultipliers[CurrentLadderIndex];

    /// <summary>US dollars for a thousand ads.</summary>
    public double LadderAdRequestedCPM => LadderMultiplier * (BaseAd?.CPM ?? 0);

    /// <summary>Nobody paid even the lowest price. The next base ad starts the ladder anew.</summary>
    public bool LadderEnded { get; private set; }

    public void Keep(LoadedAd ad)
    {
        if (ad.Info.AdUnitId == ladderAdUnitId)
        {
            LadderAd = ad;
            return;
        }

        BaseAd = ad;
        CurrentLadderIndex = 0;
        LadderEnded = false;
    }

    public void LowerPrice()
    {
        if (CurrentLadderIndex < LadderRateMultipliers.Length - 1) CurrentLadderIndex++;
        else LadderEnded = true;
    }
}
