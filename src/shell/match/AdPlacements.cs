namespace Corvane.Lumira.Ads;

public enum BannerPlacement
{
    InGame = 0,
}

public enum InterstitialPlacement
{
    GameFinished = 0,
}

public enum RewardedAdPlacement
{
    PremiumGame = 0,
}
