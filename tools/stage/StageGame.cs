/// <summary>A game of the catalogue, as the stage lists it.</summary>
/// <param name="Header">Its picture in the catalogue, as in "tris/header".</param>
/// <param name="Card">The picture of its instructions. It may still have to be taken.</param>
internal sealed record StageGame(string Id, string Name, IReadOnlyList<PlayMode> Modes, string Header, string Card)
{
    /// <summary>Where its code and its pictures lie.</summary>
    public string Folder =>
        Directory.EnumerateDirectories(Path.Combine(Sources.Folder!, "games"), Path.GetDirectoryName(Header)!, SearchOption.AllDirectories).First();
}
