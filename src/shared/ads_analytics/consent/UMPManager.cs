/*
 * Takes the player through consent in two questions to the consent service: update what is known,
 * then load and show the form if it is required. ShowOnStartCo is a coroutine that gives each
 * question an Answer of its own as callback and waits for it only up to a limit, so a silent
 * service cannot hold up the start forever. The second question is put only after a good answer to
 * the first.
 */
using System.Collections;

namespace Corvane.Shared.Ads.AdMob;

/// <summary>Asks for the player's consent to advertising, where the law wants it.</summary>
public sealed class UMPManager(IConsentService service)
{
    private const float UpdateTimeout = 10;

    // Long enough to read the form; then the start goes on behind it.
    private const float FormTimeout = 300;

    public static UMPManager instance { get; internal set; } = new(new NoConsentService());

    /// <summary>Throws when the service cannot tell.</summary>
    public bool canRequestAds => service.CanRequestAds;

    /// <summary>
    /// If the status cannot be read this is true while privacyOptionsConfigureable is false, so a
    /// failing service reads as one that does not concern the player.
    /// </summary>
    public bool consentNotRequired => HasStatus(whenUnknown: true, ConsentStatus.NotRequired);

    public bool privacyOptionsConfigureable => HasStatus(whenUnknown: false, ConsentStatus.Required, ConsentStatus.Obtained);

    /// <summary>Consent concerns this player at all.</summary>
    public bool umpApplies => privacyOptionsConfigureable;

    /// <summary>Shows the consent form if it is needed. Each step passed is noted by its key.</summary>
    public IEnumerator ShowOnStartCo(Action<string, bool> noteTime)
    {
        var update = new Answer();
        if (!TryAsk(() => service.Update(underAgeOfConsent: false, update.Receive))) yield break;
        // The service may answer during the call, as NoConsentService does; then there is nothing
        // to wait for.
        if (!update.Arrived) yield return new WaitUntilWithTimeout(UpdateTimeout, () => update.Arrived);
        noteTime("ump_update", true);
        // After a timeout IsGood is still false, so silence and a reported error both end here,
        // before the form.
        if (!update.IsGood)
        {
            Log.Error("UMPManager: ConsentInformation.Update not returned or error");
            yield break;
        }

        var form = new Answer();
        if (!TryAsk(() => service.LoadAndShowFormIfRequired(form.Receive))) yield break;
        if (!form.Arrived) yield return new WaitUntilWithTimeout(FormTimeout, () => form.Arrived);
        noteTime("ump_load_and_show", true);
        if (form.IsGood) Log.Info("UMPManager: ConsentInformation shown");
    }

    public void ChangePrivacyOptions()
    {
        Log.Info("UMPManager: Showing privacy options form");
        service.ShowPrivacyOptionsForm(error =>
        {
            if (error is not null) Log.Error($"UMPManager: Error showing privacy options form with error: {error}");
        });
    }

    /// <summary>
    /// False only if the question threw; the coroutine then stops without noting that step.
    /// </summary>
    private static bool TryAsk(Action question)
    {
        try
        {
            question();
            return true;
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
            return false;
        }
    }

    private bool HasStatus(bool whenUnknown, params ReadOnlySpan<ConsentStatus> statuses)
    {
        try
        {
            return statuses.Contains(service.Status);
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
            return whenUnknown;
        }
    }

    private sealed class Answer
    {
        public bool Arrived { get; private set; }

        public bool IsGood { get; private set; }

        public void Receive(string? error)
        {
            if (error is not null) Log.Error(error);
            IsGood = error is null;
            // Set last, so that whoever sees Arrived finds IsGood settled.
            Arrived = true;
        }
    }
}
