using System.Collections;
using Corvane.Shared.Loader;

/// <summary>Base of the screens that stop the program's start with a question. The cover makes way for them and comes back.</summary>
public abstract class MenuOverCover : MenuInterfaccia
{
    protected MenuOverCover() => canUseBackButton = false;

    public void Open()
    {
        Owner.Active = true;
        LoaderView.instance.FadeOutCover();
        SetInterazione(true);
    }

    protected void Close(Action<User> keepAnswer)
    {
        SetInterazione(false);
        keepAnswer(User.instance);
        User.instance.Save();
        Run(CloseCo());
    }

    private IEnumerator CloseCo()
    {
        yield return LoaderView.instance.FadeInCoverCo();
        Owner.Active = false;
    }
}
