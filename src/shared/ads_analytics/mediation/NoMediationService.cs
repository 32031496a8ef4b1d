namespace Corvane.Shared.Ads.Applovin;

/// <summary>Says at once that there is no ad network.</summary>
internal sealed class NoMediationService : IMediationService
{
    public void SetDataProcessingOptions(ApplovinMediationAdapter adapter, IReadOnlyList<string> options)
    {
    }

    public void Start(IReadOnlyList<string> adUnitIds, Action<IAdNetwork?> started) => started(null);
}
