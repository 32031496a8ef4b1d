namespace Corvane.Lumira;

/// <summary>The banners that say whose turn it is.</summary>
public sealed class TurnAnimations : Component
{
    public void ShowTurnRed(bool useCompactMode) => throw new NotImplementedException();

    public void ShowTurnBlue(bool isOnline, bool useCompactMode, bool useSameSide) => throw new NotImplementedException();

    public void DisableTurnRed() => throw new NotImplementedException();

    public void DisableTurnBlue() => throw new NotImplementedException();

    public void DisableTurnBotInfo() => throw new NotImplementedException();

    public void SetBannerPositionForTurnRed(Vector3 bannerPosition) => throw new NotImplementedException();
}
