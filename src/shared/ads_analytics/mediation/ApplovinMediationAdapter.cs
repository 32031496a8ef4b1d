namespace Corvane.Shared.Ads.Applovin;

/// <summary>The networks whose ads come through the mediation, each over an adapter of its own.</summary>
public enum ApplovinMediationAdapter
{
    All = 0,
    None = 1,
    Amazon = 2,
    BidMachine = 3,
    ByteDance = 4,

    // Spelled as callers know it.
    Faccebook = 5,
    Fyber = 6,
    Google = 7,
    GoogleAdManager = 8,
    InMobi = 9,
    IronSource = 10,
    Maticoo = 11,
    Mintegral = 12,
    Moloco = 13,
    EngineAds = 14,
    Verve = 15,
    Vungle = 16,
    Yandex = 17,
}
