namespace Corvane.Shared;

/// <summary>What the program remembers of the person who installed it.</summary>
public class User : ModelBase
{
    public User() => Load();

    public static User instance => Container.instance.GetInstance<User>();

    /// <summary>A random name for this installation.</summary>
    public string id { get; private set; } = "";

    public bool hapticFeedbackEnabled { get; set; }

    /// <summary>Whether ads may follow the person's interests; no value until they chose.</summary>
    public bool? targetedAds { get; set; }

    public bool startConsentGiven => startConsentGivenAt != default;

    /// <summary>UTC.</summary>
    public DateTime startConsentGivenAt { get; set; }

    /// <summary>When the program last stopped responding, in UTC.</summary>
    public DateTime lastANRAt { get; set; }

    public string firstVersion { get; private set; } = "";

    protected override string storageName => nameof(User);

    public void AppInstalled()
    {
        firstVersion = ApplicationUtil.version;
        Save();
    }

    public override void Load()
    {
        id = GetPrefString(nameof(id));
        hapticFeedbackEnabled = GetPrefBool(nameof(hapticFeedbackEnabled), true);
        targetedAds = GetPrefBoolNull(nameof(targetedAds));
        startConsentGivenAt = GetPrefDateTime(nameof(startConsentGivenAt));
        lastANRAt = GetPrefDateTime(nameof(lastANRAt));
        firstVersion = GetPrefString(nameof(firstVersion));
        if (id.Length > 0) return;
        id = Guid.NewGuid().ToString("N");
        SetPrefString(nameof(id), id);
        Preferences.Flush();
    }

    public override void Save()
    {
        SetPrefBool(nameof(hapticFeedbackEnabled), hapticFeedbackEnabled);
        if (targetedAds is { } chosen) SetPrefBool(nameof(targetedAds), chosen);
        SetPrefDateTime(nameof(startConsentGivenAt), startConsentGivenAt);
        SetPrefDateTime(nameof(lastANRAt), lastANRAt);
        SetPrefString(nameof(firstVersion), firstVersion);
        base.Save();
    }
}
