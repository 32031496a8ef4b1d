namespace Corvane.Shared.Ads;

/// <summary>Shows the full-screen ads of an ad provider.</summary>
public interface IInterstitial
{
    bool blocksLoading { get; }

    bool showing { get; }

    void Initialize();

    /// <summary>Answers with whether the ad was shown.</summary>
    void Show(string placement, Action<bool, string?> callback);

    bool IsReady(string placement);

    /// <summary>US dollars that the loaded ad brings; 0 without one.</summary>
    double GetRevenue(string placement);

    void TrackNotReady(string placement);
}
