using Corvane.Shared.Ads.AdMob;

/// <summary>Needs no consent, and allows ads unless it cannot tell.</summary>
internal sealed class TestConsentService(bool answers) : IConsentService
{
    public ConsentStatus Status => ConsentStatus.NotRequired;

    public bool CanRequestAds => answers ? true : throw new InvalidOperationException("Nobody knows.");

    public void Update(bool underAgeOfConsent, Action<string?> done) => done(null);

    public void LoadAndShowFormIfRequired(Action<string?> dismissed) => dismissed(null);

    public void ShowPrivacyOptionsForm(Action<string?> dismissed) => dismissed(null);
}
