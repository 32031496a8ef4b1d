using System.Globalization;

/// <summary>Announces a game that comes when enough people have the program, and shows how many are missing.</summary>
public sealed class NewGameComing : Component
{
    private const float Timeout = 20;
    private const float TempoRefreshAutomatico = 4;

    private int downloadNecessari = 2_000_000;
    private int downloadAttuali;
    private float timerRefreshAutomatico;
    private NetworkManager? networkManager;

    public bool refreshAutomatico { get; set; } = true;

    public SceneObject blocco_barraDownload { get; set; } = null!;

    public SceneObject blocco_gameInDevelopment { get; set; } = null!;

    /// <summary>Below this point the card is out of view and asks nobody.</summary>
    public Transform limiteCoordinataSotto { get; set; } = null!;

    public Label scrittaDownloadAttuali { get; set; } = null!;

    public Label scrittaDownloadNecessari { get; set; } = null!;

    public Slider sliderBarraDownload { get; set; } = null!;

    /// <summary>Fetches the needed count.</summary>
    public ScaricaValoreInternet scriptScaricaValore { get; set; } = null!;

    public void PrendiDownload(bool disattivaBarre)
    {
        networkManager ??= new NetworkManager(this);
        networkManager.CheckConnection(ScaricaDownload, () => { }, Timeout, ServiceAddresses.Ping);
        if (disattivaBarre) blocco_barraDownload.Active = blocco_gameInDevelopment.Active = false;
    }

    public void CalcolaDownload(string text)
    {
        if (!TryRead(text, out downloadAttuali)) return;
        var enough = downloadAttuali >= downloadNecessari;
        blocco_gameInDevelopment.Active = enough;
        blocco_barraDownload.Active = !enough;
        scrittaDownloadAttuali.Text = Write(downloadAttuali);
        ShowShare();
    }

    /// <summary>A count below 1 is no count.</summary>
    public void ValoreDownloadNecessariScaricato(string text)
    {
        if (!TryRead(text, out var needed) || needed < 1) return;
        downloadNecessari = needed;
        scrittaDownloadNecessari.Text = "/" + Write(needed);
        ShowShare();
    }

    protected override void OnCreated() =>
        scriptScaricaValore.onSuccess.AddRuntimeListener(ValoreDownloadNecessariScaricato);

    protected override void OnEnabled() => PrendiDownload(disattivaBarre: true);

    protected override void OnFrame()
    {
        var asks = refreshAutomatico
            && Transform.Position.Y > limiteCoordinataSotto.Position.Y
            && networkManager is { isCheckingConnection: false, isScaricandoValore: false };
        if (!asks) return;
        timerRefreshAutomatico += Clock.Delta;
        if (timerRefreshAutomatico < TempoRefreshAutomatico) return;
        timerRefreshAutomatico = 0;
        PrendiDownload(disattivaBarre: false);
    }

    private static bool TryRead(string text, out int number) =>
        int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out number);

    private static string Write(int number) => number.ToString("N0", CultureInfo.CurrentCulture);

    private void ScaricaDownload()
    {
        networkManager!.ScaricaValore(ServiceAddresses.Downloads, CalcolaDownload, _ => { }, Timeout);
        scriptScaricaValore.ScaricaValore();
    }

    private void ShowShare() => sliderBarraDownload.SetQuietly((float)downloadAttuali / downloadNecessari);
}
