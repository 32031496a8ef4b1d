/// <summary>Switches the pulses that the hand feels.</summary>
public sealed class HapticToggleButton : Component
{
    public event Action<bool>? onToggleChanged;

    public Toggle toggle { get; set; } = null!;

    protected override void OnCreated()
    {
        // Set before Change is attached, so that showing the stored value neither saves it again
        // nor gives a pulse.
        toggle.IsOn = User.instance.hapticFeedbackEnabled;
        toggle.Changed += Change;
    }

    private void Change(bool isOn)
    {
        // Listeners run before the user's data changes, so they must go by the argument.
        onToggleChanged?.Invoke(isOn);
        User.instance.hapticFeedbackEnabled = isOn;
        User.instance.Save();
        Haptic.LightFeedback();
    }
}
