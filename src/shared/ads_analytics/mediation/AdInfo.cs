namespace Corvane.Shared.Ads.Applovin;

/// <summary>What the network tells of one ad. It pays the revenue, in US dollars, when the ad is seen.</summary>
public sealed record AdInfo(string AdUnitId, double Revenue)
{
    public string NetworkName { get; init; } = "";

    public string CreativeId { get; init; } = "";

    /// <summary>Who bought the space.</summary>
    public string DspName { get; init; } = "";

    public string FormatName { get; init; } = "";

    /// <summary>US dollars for a thousand of them, as prices are quoted.</summary>
    public double CPM => Revenue * 1000;
}
