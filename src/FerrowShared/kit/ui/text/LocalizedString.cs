namespace Corvane.FerrowShared;

/// <summary>A text that reads in the chosen language.</summary>
public sealed class LocalizedString(string baseLocString)
{
    public string baseLocString { get; } = baseLocString;

    public static implicit operator LocalizedString(string text) => new(text);

    public static implicit operator string(LocalizedString text) => text.GetLocalized();

    public string GetLocalized() => LocalizationManager.Instance.GetLocalizedStr(baseLocString);

    /// <summary>Fills the places {0}, {1} and so on.</summary>
    public string FormatString(params object[] args) => string.Format(GetLocalized(), args);
}
