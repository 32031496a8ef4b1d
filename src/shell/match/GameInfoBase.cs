namespace Corvane.Shared.NPlayers;

/// <summary>What every catalogue entry tells of its game.</summary>
public abstract record GameInfoBase : ITutorialInfo
{
    /// <summary>Names the game in records, high scores and favourites. Its leading number is older than the catalogue's order, and says nothing.</summary>
    public required string id { get; init; }

    /// <summary>The game's template; named like <see cref="id"/> when empty.</summary>
    public string prefabName { get; init; } = "";

    public bool includeInRelease { get; init; } = true;

    public bool tutorialIsPaged { get; init; } = true;

    public int tutorialNumPages { get; init; } = 1;

    public int[] tutorialPagesMarkerIndexes { get; init; } = [];

    public string templateName => prefabName == "" ? id : prefabName;

    /// <summary>The game itself, or none when nobody has built it.</summary>
    public Template? FindTemplate() =>
        Templates.TryFind(templateName, out var template) || Templates.TryFind("Scene/" + templateName, out template) ? template : null;
}
