/// <summary>How finely and how often the program draws.</summary>
public sealed class OpzioniGrafiche
{
    /// <summary>Kept for the files' sake: every edge is drawn smooth.</summary>
    public int antialias { get; set; } = 2;

    public int fpsMassimi { get; set; } = Clock.FramesPerSecond;

    /// <summary>Share of the window's own resolution.</summary>
    public float renderScale { get; set; } = 1;
}
