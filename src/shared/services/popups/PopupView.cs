namespace Corvane.Shared;

/// <summary>Base of every popup. The <see cref="PopupManager"/> opens it.</summary>
public abstract class PopupView : Component
{
    public PopupState state { get; private set; }

    internal event Action<PopupView>? Closed;

    /// <summary>Does the action when the button on that object is clicked.</summary>
    public static void AddPopupButtonListener(SceneObject button, Action action) => button.Get<Button>()!.Clicked += action;

    public virtual void Open()
    {
        state = PopupState.Opening;
        Owner.Active = true;
        SetBlocksTouches(true);
        Appear(() =>
        {
            if (state == PopupState.Opening) state = PopupState.Open;
        });
    }

    public virtual void ClosePressed() => Close();

    protected virtual void Close()
    {
        if (state is PopupState.Closed or PopupState.Closing) return;
        state = PopupState.Closing;
        SetBlocksTouches(false);
        Disappear(() =>
        {
            state = PopupState.Closed;
            Owner.Active = false;
            Closed?.Invoke(this);
        });
    }

    /// <summary>Plays the animation and calls back when it has ended.</summary>
    protected virtual void Appear(Action done) => done();

    protected virtual void Disappear(Action done) => done();

    private void SetBlocksTouches(bool blocks)
    {
        if (Owner.TryGet<CanvasGroup>(out var group)) group.BlocksTouches = blocks;
    }
}
