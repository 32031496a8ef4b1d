namespace Corvane.FerrowShared;

/// <summary>Texts in the languages that the program speaks. The first language is that of the keys.</summary>
public sealed class LocalizationData
{
    /// <summary>What the program ships. It is read when a language is chosen.</summary>
    public static LocalizationData? Shipped { get; set; } = new() { languages = [Language.English] };

    /// <summary>What the translators delivered last.</summary>
    public int latestCrowdinBuildIdSyncked { get; set; }

    public List<Language> languages { get; init; } = [];

    public List<LocalizationEntry> localizationEntries { get; init; } = [];

    /// <summary>Texts that are still to be written, or soon to be dropped: nobody need translate them.</summary>
    public List<string> upcomingStrings { get; init; } = [];

    public List<string> temporaryStrings { get; init; } = [];

    /// <summary>The entries whose text in that language contains the filter. The flags narrow down those of the first language.</summary>
    public List<LocalizationEntry> FilteredEntries(
        string? filter, int languageIndex, bool onlyMissingTranslations, bool onlyMissingFromCrowdin)
    {
        filter ??= "";
        if (filter.Length == 0 && !onlyMissingTranslations && !onlyMissingFromCrowdin) return localizationEntries;
        if (languageIndex < 0 || languageIndex >= languages.Count) return [];
        if (languageIndex > 0) return localizationEntries.FindAll(entry => Matches(entry.entries.ElementAtOrDefault(languageIndex - 1)));
        return localizationEntries.FindAll(entry => Matches(entry.key) && IsWanted(entry));

        bool Matches(string? text) => text?.Contains(filter, StringComparison.OrdinalIgnoreCase) == true;

        bool IsWanted(LocalizationEntry entry)
        {
            if (!onlyMissingTranslations && !onlyMissingFromCrowdin) return true;
            if (onlyMissingFromCrowdin && entry.inSyncWithCrowdin) return false;
            return entry.entries.Length == 0 || entry.entries.Any(string.IsNullOrWhiteSpace);
        }
    }

    public HashSet<string> GetIgnoreSet() => [.. upcomingStrings, .. temporaryStrings];

    /// <summary>The head of a table for translators; none with one language only.</summary>
    public string[]? GetLocalizationCSVHeader() =>
        languages.Count < 2 ? null : [$"key({languages[0]})", .. languages.Skip(1).Select(language => language.ToString())];

    public bool HasKey(string key) => localizationEntries.Exists(entry => entry.key == key);

    public bool TryRemoveWithKey(string key)
    {
        var place = localizationEntries.FindLastIndex(entry => entry.key == key);
        if (place >= 0) localizationEntries.RemoveAt(place);
        return place >= 0;
    }
}
