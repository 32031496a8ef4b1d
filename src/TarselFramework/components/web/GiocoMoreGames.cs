/// <summary>Another game of ours, and where to get it.</summary>
public sealed record GiocoMoreGames(string title, string bundleId, string linkAndroid, string linkIOS)
{
    /// <summary>Address of a clip that shows it.</summary>
    public string video { get; init; } = "";

    public Sprite? thumbnail { get; init; }
}
