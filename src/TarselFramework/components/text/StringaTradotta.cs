using System.Globalization;

/// <summary>One text in several languages, named as in "en", or as in "en-US" where a country has its own word.</summary>
public sealed class StringaTradotta(string name, params (string Lingua, string Text)[] translations)
{
    public string name { get; } = name;

    /// <summary>Shows this language instead of the person's, while <see cref="debug"/> is on.</summary>
    public string debugLanguage { get; set; } = "en";

    public bool debug { get; set; }

    /// <summary>So that it can stand wherever a text is shown.</summary>
    public static implicit operator string(StringaTradotta text) => text.GetStringaTradotta() ?? "";

    /// <summary>The text with these values where it says {0}, {1} and so on.</summary>
    public string Fill(params object[] values) => string.Format(CultureInfo.InvariantCulture, this, values);

    /// <summary>The text in the person's language, else the first one.</summary>
    public string? GetStringaTradotta()
    {
        for (var language = debug ? CultureInfo.GetCultureInfo(debugLanguage) : Services.Desktop.Language; language.Name != ""; language = language.Parent)
        {
            foreach (var (lingua, text) in translations)
            {
                if (lingua == language.Name) return text;
            }
        }

        return translations.Length > 0 ? translations[0].Text : null;
    }
}
