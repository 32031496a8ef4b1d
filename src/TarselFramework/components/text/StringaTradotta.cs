using System.Globalization;

/// <summary>A text in the person's language. It is written in English here, and every other language has a file of its own.</summary>
public sealed class StringaTradotta(string english)
{
    /// <summary>For what finds its texts by name.</summary>
    public string name { get; init; } = "";

    /// <summary>Shows this language instead of the person's, while <see cref="debug"/> is on.</summary>
    public string debugLanguage { get; set; } = "en";

    public bool debug { get; set; }

    /// <summary>The translated text, so that one can stand wherever a text is shown.</summary>
    public static implicit operator string(StringaTradotta text) => text.GetStringaTradotta();

    /// <summary>The text with these values where it says {0}, {1} and so on.</summary>
    public string Fill(params object[] values) => string.Format(CultureInfo.InvariantCulture, this, values);

    public string GetStringaTradotta() =>
        Translations.Find(english, debug ? CultureInfo.GetCultureInfo(debugLanguage) : Services.Desktop.Language);
}
