using System.Globalization;
using System.Text.Json;

/// <summary>The files of the languages that the program speaks: from each English text to what it says there.</summary>
internal static class Translations
{
    private static readonly Dictionary<string, Dictionary<string, string>> Languages = [];

    /// <summary>A country's own words come first, then those of its language. What neither has stays English.</summary>
    public static string Find(string english, CultureInfo language)
    {
        for (; language.Name != ""; language = language.Parent)
        {
            if (TextsIn(language).TryGetValue(english, out var text)) return text;
        }

        return english;
    }

    private static Dictionary<string, string> TextsIn(CultureInfo language)
    {
        if (!Languages.TryGetValue(language.Name, out var texts)) Languages.Add(language.Name, texts = Read(language));
        return texts;
    }

    /// <summary>Nothing for a language whose letters no font here has: English reads better than boxes.</summary>
    private static Dictionary<string, string> Read(CultureInfo language)
    {
        var file = $"texts/{language.Name}.json";
        using var stream = EngineAssemblies.All().Select(assembly => assembly.GetManifestResourceStream(file)).FirstOrDefault(found => found is not null);
        if (stream is null || !RichText.CanShow(language.NativeName)) return [];
        using var document = JsonDocument.Parse(stream);
        return document.RootElement.EnumerateObject().ToDictionary(text => text.Name, text => text.Value.GetString()!);
    }
}
