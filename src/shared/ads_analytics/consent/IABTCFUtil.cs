using Corvane.Shared.Ads.AdMob;

namespace Corvane.Shared.Ads.Admob;

/// <summary>Reads what the consent form stored by the rules of the advertising industry's consent framework.</summary>
public static class IABTCFUtil
{
    private const string PurposeConsentsKey = "IABTCF_PurposeConsents";

    /// <summary>Numbered as the framework numbers them.</summary>
    public enum PurposeConsent
    {
        STORE_OR_ACCESS_INFORMATION_ON_DEVICE = 1,
        SELECT_BASIC_ADS = 2,
        CREATE_PERSONALIZED_ADS_PROFILE = 3,
        SELECT_PERSONALIZED_ADS = 4,
        CREATE_PERSONALIZED_CONTENT_PROFILE = 5,
        SELECT_PERSONALIZED_CONTENT = 6,
        MEASURE_AD_PERFORMANCE = 7,
        MEASURE_CONTENT_PERFORMANCE = 8,
        APPLY_MARKET_RESEARCH_TO_GENERATE_AUDIENCE_INSIGHTS = 9,
        DEVELOP_AND_IMPROVE_PRODUCTS = 10,
        USE_LIMITED_DATA_TO_IMPROVE_CONTENT = 11,
    }

    /// <summary>
    /// Whether the player allowed every one of these purposes. Without any stored answer they did, unless
    /// consent was needed: then silence is a refusal, as is an answer that ends too early.
    /// </summary>
    public static bool hasConsentsOrNotSet(IEnumerable<PurposeConsent> purposeConsents)
    {
        var stored = Preferences.GetString(PurposeConsentsKey);
        Log.Info($"IABTCF purpose consents: {stored}");
        if (stored.Length == 0) return !UMPManager.instance.umpApplies;
        try
        {
            return purposeConsents.All(purpose => stored[(int)purpose - 1] == '1');
        }
        catch (IndexOutOfRangeException exception)
        {
            Log.Exception(exception);
            return false;
        }
    }
}
