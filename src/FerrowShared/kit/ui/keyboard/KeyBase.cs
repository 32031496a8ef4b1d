namespace Corvane.FerrowShared.Typing;

/// <summary>A key of a <see cref="Keyboard"/>.</summary>
public class KeyBase : Bottone
{
    public const char Backspace = '\b';

    private bool tempMovedForwards;

    public KeyBase()
    {
        callback.onPress.AddRuntimeListener(OnButtonPress);
        callback.onRelease.AddRuntimeListener(OnButtonRelease);
        callback.onTap.AddRuntimeListener(OnButtonTap);
    }

    public Action<KeyBase>? Pressed { get; set; }

    public Action<KeyBase>? Tapped { get; set; }

    public Action<KeyBase>? TappedWhenDisabled { get; set; }

    /// <summary>A small letter, or <see cref="Backspace"/>.</summary>
    public char KeyCode { get; private set; }

    public string Text { get; private set; } = "";

    public AudioClip? keyHitSound { get; set; }

    public float keyHitPitch { get; set; } = 1;

    /// <summary>How far the pitch may differ to both sides.</summary>
    public float keyHitPitchRandomVariation { get; set; }

    public void SetKey(char key, string text)
    {
        KeyCode = key;
        Text = text;
        var label = GetInChildren<Label>(includeInactive: true);
        if (Enforce.NotNullEngine(label, "Can't find text component for key")) label.Text = text;
    }

    /// <summary>Takes back what a game showed on it, as for a new word.</summary>
    public virtual void ResetState()
    {
    }

    /// <summary>Off, fingers go through it, and nobody hears of them.</summary>
    public void SetInteractable(bool interactable)
    {
        SetJBInteractable(interactable);
        SetRaycastingEnabled(interactable);
    }

    /// <summary>Off, taps come to <see cref="TappedWhenDisabled"/>.</summary>
    public void SetJBInteractable(bool interactable) => this.interactable = interactable;

    public void SetRaycastingEnabled(bool enabled)
    {
        if (Get<Graphic>() is { } face) face.IsTouchTarget = enabled;
    }

    public override void OnClicked(PointerEvent pointer)
    {
        if (interactable) base.OnClicked(pointer);
        else OnButtonClick();
    }

    public string AsString() => Text;

    public override string ToString() => Text;

    public void OnButtonPress()
    {
        Pressed?.Invoke(this);
        if (keyHitSound is not null) Utils.PlayAudio(keyHitSound, keyHitPitch, keyHitPitchRandomVariation);
        if (KeyCode == Backspace) Haptic.MediumFeedback();
        else Haptic.LightFeedback();
        BringToFront(true);
    }

    public void OnButtonRelease() => BringToFront(false);

    public void OnButtonTap() => Tapped?.Invoke(this);

    /// <summary>Counts only while the key is switched off.</summary>
    public void OnButtonClick()
    {
        if (!interactable) TappedWhenDisabled?.Invoke(this);
    }

    private void BringToFront(bool value)
    {
        if (tempMovedForwards == value) return;
        tempMovedForwards = value;
        Utils.AdjustSortingOrder(this, value ? 1 : -1);
    }
}
