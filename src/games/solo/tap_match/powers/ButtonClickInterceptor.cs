namespace Corvane.Lumira.TapMatch;

/// <summary>Gets a button's clicks in place of those who listened to it.</summary>
public sealed class ButtonClickInterceptor
{
    private readonly Button button;
    private readonly Action? oldListeners;

    public ButtonClickInterceptor(Button button, Action<ButtonClickInterceptor> clickHandler)
    {
        this.button = button;
        oldListeners = button.Clicked;
        button.Clicked = () => clickHandler(this);
    }

    /// <summary>Gives the clicks back, and the last one with them.</summary>
    public void ResetAndInvoke()
    {
        button.Clicked = oldListeners;
        button.Clicked?.Invoke();
    }
}
