namespace Corvane.Shared.Ads.Applovin;

/// <summary>The way to an ad network.</summary>
public interface IMediationService
{
    /// <summary>Answers on any thread: with the network, or with none when it does not start.</summary>
    void Start(IReadOnlyList<string> adUnitIds, Action<IAdNetwork?> started);
}
