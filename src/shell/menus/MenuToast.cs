using System.Collections;

/// <summary>Shows short messages, one after another.</summary>
public sealed class MenuToast : MenuInterfaccia
{
    public Label toastText { get; set; } = null!;

    /// <summary>Stands on an object that is always on.</summary>
    public CoroutineQueueComponent coroutineQueueComponent { get; set; } = null!;

    public void Open(StringaTradotta message, float showDuration) => Open(message.GetStringaTradotta(), showDuration);

    public void Open(string message, float showDuration) => coroutineQueueComponent.QueueCoroutine(OpenAndCloseCo(message, showDuration));

    private IEnumerator OpenAndCloseCo(string message, float showDuration)
    {
        toastText.Text = message;
        Owner.Appari();
        yield return Wait.While(() => TarselTween.IsTweening(Owner));
        yield return Wait.RealSeconds(showDuration);
        Owner.Scompari();
        yield return Wait.While(() => TarselTween.IsTweening(Owner));

        // The close of a match ends every movement, also this one's way out.
        Owner.Active = false;
    }
}
