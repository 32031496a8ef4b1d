/// <summary>Lets players write what they would like, and sends it.</summary>
public sealed class MenuSuggestion : MenuInterfaccia
{
    private const int ShortestText = 3;

    private static readonly StringaTradotta NotSent = new("Your idea got lost on the way. Please try again later.");

    public InputField inputField { get; set; } = null!;

    public Bottone bottoneInvia { get; set; } = null!;

    /// <summary>Thanks for what was sent.</summary>
    public SceneObject ringraziamento { get; set; } = null!;

    /// <summary>
    /// Counts the raw characters, spaces included: “ab” leaves the button off and dimmed to 0.4,
    /// “abc” turns it on.
    /// </summary>
    public void ValidaInputField()
    {
        var canSend = inputField.Text.Length >= ShortestText;
        if (canSend) bottoneInvia.Attiva();
        else bottoneInvia.Disattiva();
        bottoneInvia.Get<CanvasGroup>()!.Alpha = canSend ? 1 : 0.4f;
    }

    /// <summary>
    /// Closes at once without waiting for the answer. The result comes later through the callback,
    /// as the thanks or as a toast, which is why neither may depend on this screen still being
    /// open.
    /// </summary>
    public void Invia()
    {
        bottoneInvia.DisattivaInterazione();
        new NetworkManager(this).CaricaValore(ServiceAddresses.Suggestions, inputField.Text, sent =>
        {
            if (sent) ringraziamento.Appari();
            else controllerMenu?.OpenMenuToast(NotSent);
        });
        Chiudi();
    }

    public override void Chiudi() => Esci();

    protected override void OnEnabled()
    {
        // The text is emptied before the check, so each opening starts with the send button off.
        inputField.Text = "";
        ValidaInputField();
    }
}
