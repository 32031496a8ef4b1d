using System.Reflection;
using System.Text.Json;
using System.Text.RegularExpressions;

/// <summary>The files of the languages, beside the shell's texts.</summary>
public sealed partial class TranslationTests
{
    private static readonly Assembly Shell = typeof(Gioco).Assembly;

    public static TheoryData<string> Languages => [.. Shell.GetManifestResourceNames().Where(file => file.StartsWith("texts/", StringComparison.Ordinal))];

    [Theory]
    [MemberData(nameof(Languages))]
    public void ALanguageSaysWhatTheProgramSays(string file)
    {
        var texts = JsonSerializer.Deserialize<Dictionary<string, string>>(Shell.GetManifestResourceStream(file)!)!;
        Assert.Empty(texts.Keys.Except(WrittenTexts.All));
        // A country's file has only what it says otherwise.
        if (!file.Contains('-')) Assert.Empty(WrittenTexts.All.Except(texts.Keys));
        Assert.All(texts, text => Assert.Equal(Marks(text.Key), Marks(text.Value)));

        static IEnumerable<string> Marks(string text) => Mark().Matches(text).Select(mark => mark.Value).Order();
    }

    [Theory]
    [InlineData("en-US", "Checkers")]
    [InlineData("en-GB", "Draughts")]
    [InlineData("de-AT", "Dame")]
    [InlineData("fi", "Draughts")]
    public void ATextIsInTheWordsOfTheCountryOrOfItsLanguage(string language, string expected) =>
        Assert.Equal(expected, new StringaTradotta("Draughts") { debug = true, debugLanguage = language });

    /// <summary>Places for numbers and names, and links.</summary>
    [GeneratedRegex(@"\{\d\}|</?\w>")]
    private static partial Regex Mark();
}
