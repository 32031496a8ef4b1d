/// <summary>A button with its own sounds and events, on an element of the user interface or on a picture with a 2D collider.</summary>
public class Bottone : Button
{
    private const float SmallestScale = 0.92f;
    private const float SecondClickTime = 0.25f;

    private bool pressed;
    private float heldFor;
    private float clickedAt = float.NegativeInfinity;
    private Vector3? ownScale;

    public Events callback { get; } = new();

    public AudioClip? pressSound { get; set; }

    public AudioClip? releaseSound { get; set; }

    public AudioClip? activationSound { get; set; }

    public float longPressTime { get; set; } = 0.5f;

    /// <summary>It neither sinks nor sounds.</summary>
    public bool pressAnimationAndSoundDisabled { get; set; }

    /// <summary>Whoever clicks it twice means it once.</summary>
    public bool IgnoresSecondClick { get; set; }

    public bool interactable
    {
        get => Interactable;
        set => Interactable = value;
    }

    /// <summary>Rises, and accepts presses.</summary>
    public void Attiva()
    {
        if (LiesFlat) activationSound.Play();
        LiesFlat = false;
        interactable = true;
    }

    /// <summary>Lies flat, and ignores presses.</summary>
    public void Disattiva()
    {
        LiesFlat = true;
        interactable = false;
    }

    /// <summary>Accepts presses; the look stays.</summary>
    public void AttivaInterazione() => interactable = true;

    public void DisattivaInterazione() => interactable = false;

    public override void Click()
    {
        if (IgnoresSecondClick && Clock.RealNow - clickedAt < SecondClickTime) return;
        clickedAt = Clock.RealNow;
        base.Click();
        callback.onTap.Invoke();
    }

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        if (IsInteractable) Press();
    }

    public override void OnPointerUp(PointerEvent pointer, bool cancelled)
    {
        base.OnPointerUp(pointer, cancelled);
        Release();
    }

    protected override void Confirm()
    {
        Press();
        Release();
        base.Confirm();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!pressed) return;
        var before = heldFor;
        heldFor += Clock.RealDelta;
        if (before < longPressTime && heldFor >= longPressTime) callback.onLongPress.Invoke();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        if (!Destroyed) Release();
    }

    protected override void Sink(float share)
    {
        if (pressAnimationAndSoundDisabled && !LiesFlat) share = 0;
        if (Transform is RectTransform)
        {
            base.Sink(share);
            return;
        }

        ownScale ??= Transform.LocalScale;
        Transform.LocalScale = ownScale.Value * float.Lerp(1, SmallestScale, share);
    }

    private void Press()
    {
        pressed = true;
        heldFor = 0;
        if (!pressAnimationAndSoundDisabled) pressSound.Play();
        callback.onPress.Invoke();
    }

    private void Release()
    {
        if (!pressed) return;
        pressed = false;
        if (!pressAnimationAndSoundDisabled) releaseSound.Play();
        callback.onRelease.Invoke();
    }

    public sealed class Events
    {
        public EventoWrapped onPress { get; } = new();

        public EventoWrapped onRelease { get; } = new();

        public EventoWrapped onTap { get; } = new();

        public EventoWrapped onLongPress { get; } = new();
    }
}
