namespace Corvane.FerrowShared;

/// <summary>Collects the texts that a search for untranslated ones comes across.</summary>
public sealed class LocalizationScannerHelper
{
    /// <summary>None before a search has begun.</summary>
    public static LocalizationScannerHelper? Instance { get; private set; }

    public HashSet<string> TrackingLocStrings { get; } = [];

    /// <summary>Begins a new search.</summary>
    public static void StartTracking() => Instance = new LocalizationScannerHelper();

    public static void Add(string entry) => Instance?.TrackingLocStrings.Add(entry);

    public static int TrackingStringsCount() => Instance?.TrackingLocStrings.Count ?? 0;
}
