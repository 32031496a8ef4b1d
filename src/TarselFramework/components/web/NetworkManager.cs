/// <summary>Asks web servers for one component: answers that come after its end reach nobody.</summary>
public sealed class NetworkManager(Component component)
{
    public bool isCheckingConnection { get; private set; }

    public bool isScaricandoValore { get; private set; }

    /// <summary>Tells whether a page answers, unless a check is already running.</summary>
    public void CheckConnection(Action onSuccess, Action onFailure, float timeout, string testAddress, bool debug = false)
    {
        if (isCheckingConnection) return;
        isCheckingConnection = true;
        Ask(WebQuestion.Get(testAddress) with { Timeout = TimeSpan.FromSeconds(timeout) }, answer =>
        {
            isCheckingConnection = false;
            if (debug) Log.Info($"CHECK CONNECTION: {testAddress}: {answer.Status} {answer.Error}");
            if (answer.Succeeded) onSuccess();
            else onFailure();
        });
    }

    /// <summary>Fetches a text, unless one is already on its way.</summary>
    public void ScaricaValore(string address, Action<string> onSuccess, Action<string> onFailure, float timeout)
    {
        if (isScaricandoValore) return;
        isScaricandoValore = true;
        Ask(WebQuestion.Get(address) with { Timeout = TimeSpan.FromSeconds(timeout) }, answer =>
        {
            isScaricandoValore = false;
            if (answer.Succeeded) onSuccess(answer.Text);
            else onFailure(answer.Error ?? "");
        });
    }

    /// <summary>Sends a text as a form, and tells whether it arrived.</summary>
    public void CaricaValore(string address, string value, Action<bool>? sent = null) =>
        Ask(WebQuestion.PostForm(address, KeyValuePair.Create("ValoreCaricato", value)), answer => sent?.Invoke(answer.Succeeded));

    private void Ask(WebQuestion question, Action<WebAnswer> answered) => Services.Web.Ask(question, answer =>
    {
        if (component.Exists()) answered(answer);
    });
}
