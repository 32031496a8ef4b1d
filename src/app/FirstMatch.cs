using Corvane.Shared.Loader;

/// <summary>Opens a match as soon as the cover leaves the menu, for whoever works on its game.</summary>
internal sealed class FirstMatch : Component
{
    public Gioco Game { get; set; } = null!;

    public PlayMode Mode { get; set; }

    protected override void OnFrame()
    {
        if (!Controller.IsCreato || LoaderView.instance.HasCover()) return;
        MusicManager.Instance.Stop(0);
        Controller.Instance.LaunchAtOnce(Game, Mode, Difficolta.Medium);
        Owner.Destroy();
    }
}
