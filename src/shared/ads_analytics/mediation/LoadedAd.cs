namespace Corvane.Shared.Ads.Applovin;

/// <summary>An ad as it came from the network.</summary>
public sealed record LoadedAd(AdInfo Info, DateTime LoadedAt)
{
    /// <summary>US dollars for a thousand of them, as prices are quoted.</summary>
    public double CPM => Info.Revenue * 1000;

    /// <summary>What is remembered of a shown ad, to look into complaints.</summary>
    public override string ToString() =>
        $"{Info.NetworkName} id: {Info.CreativeId} dsp:{Info.DspName} age:{(WallClock.UtcNow - LoadedAt).TotalSeconds:0}s";
}
