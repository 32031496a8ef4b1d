using Corvane.Shared.Ads;

namespace Corvane.Shared;

/// <summary>Decides when to ask the player to rate the program. Before the first time, no ad comes between matches.</summary>
public abstract class RateApp : ModelBase
{
    private int triggersInSession;
    private int lastSession;

    protected RateApp() => Load();

    public static RateApp instance => Container.instance.GetInstance<RateApp>();

    /// <summary>How often the player was asked.</summary>
    public int askedCount { get; private set; }

    public bool rated { get; set; }

    public bool disliked { get; set; }

    protected override string storageName => nameof(RateApp);

    protected abstract int maximumAskedCount { get; }

    /// <summary>A good moment came: true when the player is to be asked now.</summary>
    public bool Trigger()
    {
        if (rated || disliked || askedCount >= maximumAskedCount) return false;
        var session = SessionTracking.instance?.sessionsCount ?? 0;
        if (session != lastSession) triggersInSession = 0;
        lastSession = session;
        triggersInSession++;
        if (!ShouldAsk(session, triggersInSession)) return false;
        askedCount++;
        AdsManager.instance.disableBannersAndInterstitials = false;
        Save();
        return true;
    }

    public override void Load()
    {
        askedCount = GetPrefInt(nameof(askedCount));
        rated = GetPrefBool(nameof(rated));
        disliked = GetPrefBool(nameof(disliked));
    }

    public override void Save()
    {
        SetPrefInt(nameof(askedCount), askedCount);
        SetPrefBool(nameof(rated), rated);
        SetPrefBool(nameof(disliked), disliked);
        base.Save();
    }

    protected abstract bool ShouldAsk(int session, int triggersInSession);
}
