namespace Corvane.Shared.Ads;

/// <summary>Shows the ads of an ad provider for which the player gets something.</summary>
public interface IRewardedAd
{
    bool blocksLoading { get; }

    bool showing { get; }

    void Initialize();

    /// <summary>Answers with whether the reward was earned.</summary>
    void Show(string placement, Action<bool, string?> callback);

    bool IsReady(string placement);

    /// <summary>US dollars that the loaded ad brings; 0 without one.</summary>
    double GetRevenue(string placement);
}
