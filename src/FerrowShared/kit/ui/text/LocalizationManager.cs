using System.Diagnostics.CodeAnalysis;
using System.Globalization;

namespace Corvane.FerrowShared;

/// <summary>Translates texts into the language that was chosen. Without one, they stay as they are written.</summary>
public sealed class LocalizationManager
{
    // In the order of the shipped translations.
    private static readonly string[] LanguageCodes = ["", "pt", "de", "it", "es", "fr", "ru", "ja", "id", "zh", "ko"];

    private static LocalizationManager? instance;

    private readonly Dictionary<string, string> selectedLanguageMap = [];
    private readonly LocalizationData? data;

    private LocalizationManager(int languageIndex)
    {
        using var timer = new DisposableTimer("LocalizationManager()");
        CurrentLanguageIndex = languageIndex;
        data = LocalizationData.Shipped;
        if (data is null) Log.Error("LocalizationManager() - The translations are missing: every text stays as it is written.");
        else if (languageIndex > 0 && !TryFill(data.localizationEntries)) CurrentLanguageIndex = 0;
    }

    public static LocalizationManager Instance => instance ??= new LocalizationManager(0);

    /// <summary>0 shows the texts as they are written.</summary>
    public int CurrentLanguageIndex { get; set; }

    public List<Language> Laguages => data?.languages ?? [];

    public static void PreLoad(CultureInfo systemLanguage) =>
        PreLoad(Math.Max(0, Array.IndexOf(LanguageCodes, systemLanguage.TwoLetterISOLanguageName)));

    public static void PreLoad(int languageIndex) => instance = new LocalizationManager(languageIndex);

    /// <summary>Changes the language of everything on the screen, too.</summary>
    public static void Relocalize(int newLocalizationIndex)
    {
        PreLoad(newLocalizationIndex);
        RelocalizeAllComponents();
    }

    public static void Relocalize(CultureInfo systemLanguage)
    {
        PreLoad(systemLanguage);
        RelocalizeAllComponents();
    }

    public static void RelocalizeAllComponents()
    {
        using var timer = new DisposableTimer("LocalizationManager.RelocalizeAllComponents()");
        foreach (var localizer in Utils.GetAllComponentsInAllScenes<ILocalizer>()) localizer.Relocalize();
    }

    /// <summary>The translation, or the text itself, with a log line, when there is none.</summary>
    [return: NotNullIfNotNull(nameof(id))]
    public string? GetLocalizedStr(string? id)
    {
        if (string.IsNullOrEmpty(id) || CurrentLanguageIndex <= 0) return id;
        if (!selectedLanguageMap.TryGetValue(id, out var translation))
        {
            Log.Error($"GetLocalizedStr() - No KEY found for: \"{id}\" | returning original text");
            return id;
        }

        if (!string.IsNullOrWhiteSpace(translation)) return translation;
        Log.Warning(
            $"GetLocalizedStr() - No TRANSLATION found in Language Index {CurrentLanguageIndex} for: \"{id}\" | returning original text");
        return id;
    }

    /// <summary>False when an entry lacks the language: half a translation would be worse than none.</summary>
    private bool TryFill(List<LocalizationEntry> entries)
    {
        foreach (var entry in entries)
        {
            if (entry.entries.Length < CurrentLanguageIndex) return false;
            selectedLanguageMap.TryAdd(entry.key, entry.entries[CurrentLanguageIndex - 1]);
        }

        return true;
    }
}
