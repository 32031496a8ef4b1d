/// <summary>Keeps the person's options for pictures and sound, and applies them.</summary>
public sealed class OpzioniManager : Singleton<OpzioniManager>
{
    /// <summary>
    /// The names under which the options are saved; with other names, options saved earlier would
    /// not be found.
    /// </summary>
    private const string GraphicsKey = "OpzioniGrafiche";
    private const string AudioKey = "OpzioniAudio";

    public OpzioniGrafiche opzioniGrafiche { get; private set; } = new();

    public OpzioniAudio opzioniAudio { get; private set; } = new();

    /// <summary>The options as they were last saved; none before that.</summary>
    public static OpzioniAudio? LoadAudio() => SaveManager.Carica<OpzioniAudio>(AudioKey, valoreCriptato: false);

    /// <summary>
    /// This and the other setters just change the options in memory. ApplicaImpostazioni makes them
    /// take effect, and SalvaImpostazioni keeps them.
    /// </summary>
    public void SetRenderScale(float renderScale) => opzioniGrafiche.renderScale = renderScale;

    public void SetFpsMassimi(int fpsMassimi) => opzioniGrafiche.fpsMassimi = fpsMassimi;

    /// <summary>
    /// The cast cuts off the fraction: 59.9 becomes 59.
    /// </summary>
    public void SetFpsMassimi(float fpsMassimi) => SetFpsMassimi((int)fpsMassimi);

    public void SetVolumeGlobale(float volume) => opzioniAudio.volume = volume;

    public void SetVolumeMusica(float volume) => opzioniAudio.volumeMusica = volume;

    public void SetVolumeSFX(float volume) => opzioniAudio.volumeSFX = volume;

    public void ApplicaImpostazioni()
    {
        Display.MaxFrameRate = opzioniGrafiche.fpsMassimi;
        Display.RenderScale = opzioniGrafiche.renderScale;
        Sound.Volume = opzioniAudio.volume;
        // Ads have a volume of their own, which has to follow the program's.
        AdsManager.instance.volume = opzioniAudio.volume;
    }

    public void SalvaImpostazioni()
    {
        // Pictures and sound are saved apart, which lets LoadAudio read the sound alone.
        SaveManager.Salva(GraphicsKey, opzioniGrafiche, valoreCriptato: false);
        SaveManager.Salva(AudioKey, opzioniAudio, valoreCriptato: false);
    }

    public void CaricaImpostazioni()
    {
        // Loading puts new objects in place of the old, so a reference taken earlier no longer
        // sees changes. Where nothing was saved, the defaults hold.
        opzioniGrafiche = SaveManager.Carica<OpzioniGrafiche>(GraphicsKey, valoreCriptato: false) ?? new OpzioniGrafiche();
        opzioniAudio = LoadAudio() ?? new OpzioniAudio();
    }

    protected override void OnFirstFrame()
    {
        // Loading has to come first, or the defaults would be applied. Before the first frame the
        // properties hold those defaults.
        CaricaImpostazioni();
        ApplicaImpostazioni();
    }
}
