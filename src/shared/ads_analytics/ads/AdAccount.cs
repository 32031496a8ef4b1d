namespace Corvane.Shared.Ads;

/// <summary>What belongs to our account with the ad network. It comes from environment variables; what is missing is done without.</summary>
public static class AdAccount
{
    /// <summary>The ad unit that looks for a better rewarded ad than the one that waits.</summary>
    public static string RewardedLadder { get; } = Read("REWARDED_LADDER");

    /// <summary>The ad unit that looks for a better ad between matches than the one that waits.</summary>
    public static string InterstitialLadder { get; } = Read("INTERSTITIAL_LADDER");

    /// <summary>Lets others bid for banners.</summary>
    public static string PreBidKey { get; } = Read("PREBID_KEY");

    private static string Read(string name) => Environment.GetEnvironmentVariable($"WIDE_AWAKE_{name}") ?? "";
}
