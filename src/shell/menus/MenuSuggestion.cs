/// <summary>Lets players write what they would like, and sends it.</summary>
public sealed class MenuSuggestion : MenuInterfaccia
{
    private const int ShortestText = 3;

    private static readonly StringaTradotta NotSent = new(
        "SuggestionNotSent", ("en", "Your suggestion could not be sent. Please try again later."));

    public InputField inputField { get; set; } = null!;

    public Bottone bottoneInvia { get; set; } = null!;

    /// <summary>Thanks for what was sent.</summary>
    public SceneObject ringraziamento { get; set; } = null!;

    public void ValidaInputField()
    {
        if (inputField.Text.Length >= ShortestText) bottoneInvia.Attiva();
        else bottoneInvia.Disattiva();
    }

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
        inputField.Text = "";
        bottoneInvia.Disattiva();
    }
}
