/// <summary>Another game of ours, and where to get it.</summary>
public sealed record GiocoMoreGames(string title, string bundleId, string linkAndroid, string linkIOS)
{
    /// <summary>Address of a clip that shows it.</summary>
    public string video { get; init; } = "";

    /// <summary>The name of its thumbnail, which is read only when somebody sees it.</summary>
    public string picture { get; init; } = "";

    public Sprite? thumbnail => picture.Length > 0 ? Sprite.Load(picture) : null;
}
