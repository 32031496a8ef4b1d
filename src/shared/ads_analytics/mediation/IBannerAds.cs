namespace Corvane.Shared.Ads.Applovin;

/// <summary>The network's banners, at the bottom of the screen. One that was created stays hidden until it is shown.</summary>
public interface IBannerAds
{
    /// <summary>There is room for the large kind.</summary>
    bool IsTablet { get; }

    void SetParameter(string adUnitId, string key, string value);

    /// <param name="adaptive">Its height suits the width and the screen.</param>
    void Create(string adUnitId, bool adaptive, int width, Color background);

    void Show(string adUnitId);

    void Hide(string adUnitId);

    /// <summary>In screen pixels.</summary>
    float GetHeight(string adUnitId);
}
