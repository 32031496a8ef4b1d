namespace Corvane.Shared.Ads.AdMob;

/// <summary>Asks players for their consent to advertising and remembers it. The handlers get an error's text, or none.</summary>
public interface IConsentService
{
    ConsentStatus Status { get; }

    bool CanRequestAds { get; }

    void Update(bool underAgeOfConsent, Action<string?> done);

    void LoadAndShowFormIfRequired(Action<string?> dismissed);

    void ShowPrivacyOptionsForm(Action<string?> dismissed);
}
