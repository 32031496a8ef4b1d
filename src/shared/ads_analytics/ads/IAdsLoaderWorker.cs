namespace Corvane.Shared.Ads;

/// <summary>The side of an ad unit that loads.</summary>
public interface IAdsLoaderWorker
{
    bool WillLoadAd();

    /// <summary>What it started to load, or nothing.</summary>
    (string? Placement, string? AdUnitId) LoadAd();
}
