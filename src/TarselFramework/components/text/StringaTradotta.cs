using System.Globalization;

/// <summary>One text in several languages, each named by its two letters.</summary>
public sealed class StringaTradotta(string name, params (string Lingua, string Testo)[] traduzioni)
{
    public string name { get; } = name;

    /// <summary>Shows this language instead of the person's, while <see cref="debug"/> is on.</summary>
    public string linguaDebug { get; set; } = "en";

    public bool debug { get; set; }

    /// <summary>So that it can stand wherever a text is shown.</summary>
    public static implicit operator string(StringaTradotta text) => text.GetStringaTradotta() ?? "";

    /// <summary>The text with these values where it says {0}, {1} and so on.</summary>
    public string Fill(params object[] values) => string.Format(CultureInfo.InvariantCulture, this, values);

    /// <summary>The text in the person's language, else the first one.</summary>
    public string? GetStringaTradotta()
    {
        var language = debug ? linguaDebug : Services.Desktop.Language.TwoLetterISOLanguageName;
        foreach (var (lingua, testo) in traduzioni)
        {
            if (lingua == language) return testo;
        }

        return traduzioni.Length > 0 ? traduzioni[0].Testo : null;
    }
}
