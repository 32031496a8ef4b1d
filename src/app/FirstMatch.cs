/// <summary>Opens a match as soon as the menu stands behind the cover, for whoever works on its game.</summary>
internal sealed class FirstMatch : Component
{
    public Gioco Game { get; set; } = null!;

    public PlayMode Mode { get; set; }

    protected override void OnFrame()
    {
        if (!ControllerMenu.IsCreato || !ControllerMenu.Instance!.interazioneAttiva) return;
        MusicManager.Instance.Stop(0);
        Controller.Instance.LaunchAtOnce(Game, Mode, Difficolta.Medium);
        Owner.Destroy();
    }
}
