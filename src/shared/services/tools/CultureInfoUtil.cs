using System.Globalization;

namespace Corvane.Shared;

public static class CultureInfoUtil
{
    /// <summary>Lets the whole program write numbers and dates as this language does.</summary>
    public static void ApplyLanguage(CultureInfo language)
    {
        if (CultureInfo.CurrentCulture.Name == language.Name) return;
        Log.Info($"Culture: {CultureInfo.CurrentCulture.Name} -> {language.Name}");
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = language;
    }
}
