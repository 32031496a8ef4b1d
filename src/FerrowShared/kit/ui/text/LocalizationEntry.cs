namespace Corvane.FerrowShared;

/// <summary>A text and its translations, in the order of the languages after the first one.</summary>
public sealed record LocalizationEntry(string key, params string[] entries)
{
    /// <summary>The translators have this text as it stands.</summary>
    public bool inSyncWithCrowdin { get; init; }

    public string[] GetCSVFormat() => [key, .. entries];
}
