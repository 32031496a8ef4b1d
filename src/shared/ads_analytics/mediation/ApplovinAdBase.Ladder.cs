namespace Corvane.Shared.Ads.Applovin;

public abstract partial class ApplovinAdBase
{
    /// <summary>What the ladder units ask for, as multiples of the waiting ad's price, the highest first. Without any there is no ladder.</summary>
    public static IReadOnlyList<double> LadderRateMultipliers { get; set; } = [];

    public static bool LadderingEnabled =>
        !(LadderingDisabled ??= Container.instance.GetInstance<RemoteConfigBase>().adsLadderDisabled) && LadderRateMultipliers.Count > 0;

    public static LadderedBiddingOption LadderedAdBiddingOption =>
        LadderingEnabled ? LadderedBiddingOption.Variation0 : LadderedBiddingOption.Disabled;

    /// <summary>Prices follow nothing but the waiting ad.</summary>
    public static bool SelfEscalationEnabled => false;

    /// <summary>The remote value counts as it was when it was first needed.</summary>
    internal static bool? LadderingDisabled { get; set; }

    /// <summary>For as long as the program runs.</summary>
    public static void DisableLaddering() => LadderingDisabled = true;

    public static bool IsLadderIndexAtEnd(int index) => index >= LadderRateMultipliers.Count - 1;

    public static double GetMaxDefaultLadderMultiplier() => LadderRateMultipliers[0];

    /// <summary>1 beyond the ladder.</summary>
    public static double GetLadderMultiplierSafe(int index)
    {
        if (index >= 0 && index < LadderRateMultipliers.Count) return LadderRateMultipliers[index];
        Log.Error($"Ladder index: {index} is out of range.");
        return 1;
    }
}
