using System.Globalization;

public sealed class TextTests
{
    public TextTests() => CultureInfo.CurrentCulture = new CultureInfo("en-US");

    [Theory]
    [InlineData(999, 999, "999")]
    [InlineData(1500, 999, "1K")]
    [InlineData(2_500_000, 1000, "2M")]
    [InlineData(999_999, 999_999, "999,999")]
    [InlineData(1_500_000_000, 999_999, "1,500M")]
    [InlineData(-5_000_000, 999, "-5,000,000")]
    public void LargeNumbersAreShort(long value, long limit, string text)
    {
        Assert.Equal(text, value.ToPostfixedString(limit, limit, commaSeparated: true));
        Assert.Equal(text, ((double)value).ToPostfixedString(limit, limit, commaSeparated: true));
    }

    [Fact]
    public void NumbersReadAsAsked()
    {
        Assert.Equal(("2", "2.500", "2.00"), (2.0.FormatWithMaxPrec(3), 2.5f.FormatWithMaxPrec(3), 2f.FormatWithPrec(2)));
        Assert.Equal(("#804CB2", "#1A0000"), (new Color(0.5f, 0.3f, 0.7f).ToHexString(), new Color(0.1f, 0, 0).ToHexString()));
        Assert.Equal((0, 8, 8, 0.5, 4.0, 1.0), (0.NextPowerOf2(), 5.NextPowerOf2(), 8L.NextPowerOf2(), 0.3.NextPowerOf2(), 4.0.NextPowerOf2(), 0.5.NextPowerOf2()));
        Assert.Equal(("Extra Hard", "EXTRA HARD", "?"),
            (Difficulty.ExtraHard.ToCamelCaseString(), Difficulty.ExtraHard.ToUpperCaseString(), Difficulty.Online.ToCamelCaseString()));
    }

    [Theory]
    [InlineData("abc-12x", -12)]
    [InlineData("x7y8", 7)]
    [InlineData("a-b5", 0)]
    [InlineData("12-3", 12)]
    [InlineData("", 0)]
    public void TheFirstWholeNumberIsFound(string text, int number) => Assert.Equal(number, text.GetFirstInteger());

    [Fact]
    public void TextsAreCutWhereTheSearchStands()
    {
        // A search by the rules of a language overlooks the soft hyphen, and would leave half of what it found.
        Assert.Equal("a\u00adb", "a\u00adb".RemoveFirst("ab"));
        Assert.Equal("aXb**c", "a**b**c".ReplaceFirst("**", "X"));
        Assert.Equal(("a.b", "a.b.", "a.b.c"),
            ("a.b.c".TruncateAfterN('.', 2), "a.b.c".TruncateAfterN('.', 2, true), "a.b.c".TruncateAfterN('.', 3)));
        Assert.Equal("a", "aaaa".TruncateAfterN("aa", 2));
        Assert.Equal("abc...", "abcdef".Truncate(3));
        Assert.Equal([0, 3, 6], "AbcabcABC".AllIndexesOf("abc"));
    }

    [Fact]
    public void ValuesReadAsShortTexts()
    {
        Assert.Equal(("5", "\"abc\"", "[1,2,3]", "[1, 2, 3]", "null"),
            (Utils.AsString(5), Utils.AsString("abc"), Utils.AsString(new List<int> { 1, 2, 3 }), new[] { 1, 2, 3 }.AsString(), ((int[]?)null).AsString()));
        Assert.Equal("{\"a\":1, \"b\":2}", Utils.DictAsString(new Dictionary<string, int> { ["a"] = 1, ["b"] = 2 }));
        Assert.Equal(("[1,2]", "[3, 4]"), (new Vector2Int(1, 2).AsString(), new KeyValuePair<int, int>(3, 4).AsString()));
        Assert.Equal(["abc", "acb", "bac", "bca", "cba", "cab"], Utils.GetPermutations("abc"));
        Assert.Empty(Utils.GetPermutations(""));
    }

    [Fact]
    public void SmallVectorsWrapAround()
    {
        Assert.Equal(new Vector2Int8(-128, -127), new Vector2Int8(127, -128) + Vector2Int8.one);
        var scaled = new Vector2Int8(100, 2);
        scaled.Scale(new Vector2Int8(2, 3));
        Assert.Equal(("(-56, 6)", new Vector2Int8(44, 127)), (scaled.ToString(), Vector2Int8.FromVector(new Vector2Int(300, -129))));
        Assert.Equal(5, Vector2Int8.one.GetHashCode());
        Assert.Equal(new Vector3(5, 0, 10), VectorExtensions.LerpXYZ(Vector3.Zero, new Vector3(10), 0.5f, -1, 2));
    }
}
