namespace Corvane.Shared.Ads;

/// <summary>The variant of the price-floor ladder in force.</summary>
public enum LadderedBiddingOption
{
    Disabled = 0,
    Variation0 = 1,
    Variation1 = 2,
    Variation2 = 3,
    Variation3 = 4,
}
