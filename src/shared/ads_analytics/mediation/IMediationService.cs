namespace Corvane.Shared.Ads.Applovin;

/// <summary>The way to an ad network.</summary>
public interface IMediationService
{
    /// <summary>Limits what a network behind the mediation does with people's data; without options, nothing is limited. Comes before the start.</summary>
    void SetDataProcessingOptions(ApplovinMediationAdapter adapter, IReadOnlyList<string> options);

    /// <summary>Answers on any thread: with the network, or with none when it does not start.</summary>
    void Start(IReadOnlyList<string> adUnitIds, Action<IAdNetwork?> started);
}
