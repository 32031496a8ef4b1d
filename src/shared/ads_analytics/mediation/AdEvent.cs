namespace Corvane.Shared.Ads.Applovin;

/// <summary>Something that happened to a full-screen ad.</summary>
public abstract record AdEvent(string AdUnitId)
{
    public sealed record Loaded(AdInfo Info) : AdEvent(Info.AdUnitId);

    /// <param name="NobodyPays">There was no ad at the price that was asked for; nothing is broken.</param>
    public sealed record LoadFailed(string AdUnitId, bool NobodyPays, string Message) : AdEvent(AdUnitId);

    public sealed record Displayed(string AdUnitId) : AdEvent(AdUnitId);

    public sealed record DisplayFailed(string AdUnitId, string Message) : AdEvent(AdUnitId);

    /// <summary>The player has earned what the ad promised.</summary>
    public sealed record RewardReceived(string AdUnitId) : AdEvent(AdUnitId);

    /// <summary>The player closed it.</summary>
    public sealed record Hidden(string AdUnitId) : AdEvent(AdUnitId);
}
