using System.Text.RegularExpressions;

/// <summary>The files of the languages, beside the shell's texts.</summary>
public sealed partial class TranslationTests
{
    public static TheoryData<string> Languages => [.. LanguageFiles.Names];

    [Theory]
    [MemberData(nameof(Languages))]
    public void ALanguageSaysWhatTheProgramSays(string file)
    {
        string[] gaps = [.. LanguageFiles.MissingIn(file), .. LanguageFiles.NeedlessIn(file)];
        Assert.True(gaps.Length == 0, $"./stage --texts prints the lines to add or delete: {string.Join(", ", gaps)}");
        Assert.All(LanguageFiles.Read(file), text => Assert.Equal(Marks(text.Key), Marks(text.Value)));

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
