namespace Corvane.Shared.Ads.AdMob;

/// <summary>Without an ad provider there is nothing to consent to, and no ads may be requested.</summary>
internal sealed class NoConsentService : IConsentService
{
    public ConsentStatus Status => ConsentStatus.NotRequired;

    public bool CanRequestAds => false;

    public void Update(bool underAgeOfConsent, Action<string?> done) => done(null);

    public void LoadAndShowFormIfRequired(Action<string?> dismissed) => dismissed(null);

    public void ShowPrivacyOptionsForm(Action<string?> dismissed) => dismissed(null);
}
