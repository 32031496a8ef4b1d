/// <summary>Switches ads that follow what the person likes.</summary>
public sealed class TargetedAdsButton : Component
{
    public Toggle toggle { get; set; } = null!;

    protected override void OnCreated() => toggle.Changed += Change;

    protected override void OnEnabled() => Show();

    /// <summary>
    /// A choice not yet made is null and shows as off, and so does a missing AdManager.
    /// </summary>
    private void Show() => toggle.IsOn = AdManager.IsCreato && User.instance.targetedAds == true;

    private void Change(bool isOn)
    {
        // Show sets the toggle as well, and that may come back here; a value that is already
        // stored needs no saving.
        if (isOn == (User.instance.targetedAds == true)) return;
        if (!AdManager.IsCreato)
        {
            Log.Error("AdManager missing");
            // Without the manager nothing is stored, so the toggle is put back to what holds.
            Show();
            return;
        }

        User.instance.targetedAds = isOn;
        User.instance.Save();
    }
}
