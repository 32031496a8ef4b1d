/*
 * Resolves an optional localized string to display text, falling back to the caller's default when
 * the string is null or its text is blank.
 */
namespace Corvane.FerrowShared;

public static class LocalizedStringExtensions
{
    public static string GetLocalizedAndCheckNotEmpty(this LocalizedString? locStr, string defaultIfUnsetOrEmpty)
    {
        if (!Enforce.NotNull(locStr, "localized string null")) return defaultIfUnsetOrEmpty;
        var text = locStr.GetLocalized();
        return Enforce.False(string.IsNullOrWhiteSpace(text), "translated string null/empty") ? text : defaultIfUnsetOrEmpty;
    }
}
