namespace Corvane.Shared.Ads;

/// <summary>Shows the banners of an ad provider. Heights are in screen pixels.</summary>
public interface IBanner
{
    bool blocksLoading { get; }

    void Hide(string placement);

    void Initialize();

    bool IsActive(string placement);

    void Show(string placement);

    void TrackImpressions();

    void AddHeightListener(string placement, Action<float> listener);

    void RemoveHeightListener(string placement, Action<float> listener);

    float GetHeight(string placement);

    bool ReadyToShow(string placement);
}
