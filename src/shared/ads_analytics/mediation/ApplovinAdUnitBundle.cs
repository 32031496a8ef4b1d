namespace Corvane.Shared.Ads.Applovin;

/// <summary>
/// The ad units of one placement, and what they loaded last, which may have been shown since. The base unit takes any ad.
/// While one waits there, the ladder unit looks for a better one: it asks for a multiple of the first one's price, and for
/// less each time that nobody pays it.
/// </summary>
/// <param name="ladderAdUnitId">Empty to do without a ladder.</param>
public sealed class ApplovinAdUnitBundle(string baseAdUnitId = "", string ladderAdUnitId = "")
{
    public string BaseAdUnitId => baseAdUnitId;

    public AdInfo? BaseAd { get; private set; }

    /// <summary>US dollars.</summary>
    public double? BaseAdRevenue => BaseAd?.Revenue;

    /// <summary>US dollars for a thousand ads, as prices are quoted.</summary>
    public double BaseAdCPM => BaseAd?.CPM ?? 0;

    public DateTime? BaseAdLoadedAt { get; private set; }

    public string LadderAdUnitId => ladderAdUnitId;

    public AdInfo? LadderAd { get; private set; }

    public double? LadderAdRevenue => LadderAd?.Revenue;

    public DateTime? LadderAdLoadedAt { get; private set; }

    /// <summary>How often the price was lowered.</summary>
    public int CurrentLadderIndex { get; private set; }

    /// <summary>The step of the ladder that the ladder unit was last told.</summary>
    public int LadderAdRequestedIndex => CurrentLadderIndex;

    public double LadderAdRequestedMul { get; private set; }

    public double LadderAdRequestedCPM { get; private set; }

    /// <summary>Nobody paid even the lowest price. The next base ad starts the ladder anew.</summary>
    public bool LadderEnded { get; private set; }

    internal bool HasLadder => ladderAdUnitId.Length > 0 && ApplovinAdBase.LadderingEnabled;

    public static implicit operator ApplovinAdUnitBundle(string baseAdUnitId)
    {
        Log.Info($"ApplovinAdUnitBundle implicit Fallback {baseAdUnitId}");
        return new ApplovinAdUnitBundle(baseAdUnitId);
    }

    /// <summary>As it is now, but for when its ads were loaded.</summary>
    public ApplovinAdUnitBundle Clone()
    {
        var clone = (ApplovinAdUnitBundle)MemberwiseClone();
        clone.BaseAdLoadedAt = clone.LadderAdLoadedAt = null;
        return clone;
    }

    /// <summary>Where it stands on a ladder, to look into its prices.</summary>
    public string GetString(IReadOnlyList<double> multipliers)
    {
        var mul = multipliers[CurrentLadderIndex];
        return $"base:{BaseAdRevenue} \nmul:{mul} \nbase_x_mul:{BaseAdRevenue * mul} \nladder_index:{CurrentLadderIndex + 1}/{multipliers.Count}";
    }

    internal void Keep(AdInfo ad, DateTime loadedAt)
    {
        if (ad.AdUnitId == ladderAdUnitId)
        {
            (LadderAd, LadderAdLoadedAt) = (ad, loadedAt);
            return;
        }

        (BaseAd, BaseAdLoadedAt) = (ad, loadedAt);
        if (HasLadder) AskFor(ladderIndex: 0);
        LadderEnded = false;
    }

    internal void LowerPrice()
    {
        if (ApplovinAdBase.IsLadderIndexAtEnd(CurrentLadderIndex)) LadderEnded = true;
        else AskFor(CurrentLadderIndex + 1);
    }

    private void AskFor(int ladderIndex)
    {
        CurrentLadderIndex = ladderIndex;
        LadderAdRequestedMul = ApplovinAdBase.GetLadderMultiplierSafe(ladderIndex);
        LadderAdRequestedCPM = LadderAdRequestedMul * BaseAdCPM;
    }
}
