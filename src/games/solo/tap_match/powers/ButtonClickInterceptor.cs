namespace Corvane.Lumira.TapMatch;

/// <summary>Gets a button's next click in place of those who listened to it. Fingers that click at once have one.</summary>
public sealed class ButtonClickInterceptor
{
    private readonly Button button;
    private readonly Action? oldListeners;

    public ButtonClickInterceptor(Button button, Action<ButtonClickInterceptor> clickHandler)
    {
        this.button = button;
        oldListeners = button.Clicked;
        button.Clicked = () =>
        {
            button.Clicked = null;
            clickHandler(this);
        };
    }

    /// <summary>Gives the clicks back, and the one that it got with them.</summary>
    public void ResetAndInvoke()
    {
        button.Clicked = oldListeners;
        button.Clicked?.Invoke();
    }
}
