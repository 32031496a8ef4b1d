namespace Corvane.Lumira;

/// <summary>
/// Leaves a match after a quick double tap, or when it was held until its ring is full: never by accident. It counts
/// real time, so that it also works while the game stands still.
/// </summary>
public sealed class GameCloseButton : Component
{
    private const float HintDuration = 1.5f;

    private int _tapButtonCount;
    private bool _isPressedAnew;
    private bool _pressingButton;
    private bool _releasingButton;
    private float _pressTimer;
    private float _doubleTapTimer;

    public Bottone _closeButton { get; set; } = null!;

    public Image _timerFill { get; set; } = null!;

    public float _pressDuration { get; set; } = 1;

    public float _doubleTapInterval { get; set; } = 0.2f;

    protected override void OnCreated()
    {
        _closeButton.callback.onTap.AddRuntimeListener(OnTap);
        _closeButton.callback.onPress.AddRuntimeListener(OnPress);
        _closeButton.callback.onRelease.AddRuntimeListener(OnRelease);
    }

    protected override void OnDestroyed()
    {
        _closeButton.callback.onTap.RemoveRuntimeListener(OnTap);
        _closeButton.callback.onPress.RemoveRuntimeListener(OnPress);
        _closeButton.callback.onRelease.RemoveRuntimeListener(OnRelease);
    }

    protected override void OnEnabled() => Reset();

    protected override void OnFrame()
    {
        if (_tapButtonCount == 1)
        {
            _doubleTapTimer += Clock.RealDelta;
            if (_doubleTapTimer >= _doubleTapInterval)
            {
                _tapButtonCount = 0;
                _doubleTapTimer = 0;
                ExplainItself();
            }
        }

        if (_pressingButton) Hold(Clock.RealDelta);
        else if (_releasingButton) Hold(-Clock.RealDelta);
        if (_pressingButton && _pressTimer >= _pressDuration) Confirm();
    }

    /// <summary>Fingers that were down together tap once.</summary>
    private void OnTap()
    {
        if (!_isPressedAnew) return;
        _isPressedAnew = false;
        if (_tapButtonCount < 2) _tapButtonCount++;
        if (_tapButtonCount == 2 && _doubleTapTimer <= _doubleTapInterval) Confirm();
    }

    private void OnPress()
    {
        _isPressedAnew = _pressingButton = true;
        _releasingButton = false;
    }

    private void OnRelease()
    {
        _pressingButton = false;
        _releasingButton = true;
    }

    private void Hold(float seconds)
    {
        _pressTimer = MathF.Max(0, _pressTimer + seconds);
        _timerFill.FillAmount = _pressDuration == 0 ? 0 : Math.Clamp(_pressTimer / _pressDuration, 0, 1);
        if (_pressTimer == 0) _releasingButton = false;
    }

    private static void ExplainItself()
    {
        var toast = Controller.Instance.controllerMenu.menuToast;
        if (Controller.Instance.CanBeLeft && !toast.Owner.Active) toast.Open(Texts.HoldToLeave, HintDuration);
    }

    private void Confirm()
    {
        Reset();
        Controller.Instance.ChiudiScena();
    }

    private void Reset()
    {
        _pressingButton = _releasingButton = false;
        _tapButtonCount = 0;
        _pressTimer = 0;
        _doubleTapTimer = 0;
        _timerFill.FillAmount = 0;
    }
}
