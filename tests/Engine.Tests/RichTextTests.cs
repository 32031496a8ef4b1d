/// <summary>
/// Checks the layout of text through what it measures: wrapping, shrinking, tags, links and caret
/// positions. Most expectations are multiples of another text's measured size, so they don't depend
/// on the font's exact dimensions.
/// </summary>
public sealed class RichTextTests
{
    [Fact]
    public void LinesWrapAtWordsAndTheTextShrinksToFit()
    {
        var text = new RichText { Text = "one two three", Size = 40 };
        var line = text.Measured;
        // A little narrower than the whole line, which forces exactly one break.
        text.Width = line.X - 5;
        Assert.Equal(2 * line.Y, text.Measured.Y, 2);
        Assert.True(text.Measured.X < text.Width);

        (text.Height, text.MinSize) = (line.Y, 10);
        // With room for one line's height only, the size has to drop below 40. The lower bound is
        // the height of a single line at the smallest size, a quarter of the original.
        Assert.True(text.Measured.X <= text.Width);
        Assert.InRange(text.Measured.Y, line.Y * text.MinSize / text.Size, text.Height);
    }

    /// <summary>In no room at all, each word has its own line.</summary>
    [Theory]
    [InlineData("a short ad", 3)]
    [InlineData("짧은 광고", 2)]
    [InlineData("看广告，5分", 4)]
    [InlineData("お皿の広告を見て、1回だけ2人で！", 5)]
    [InlineData("缶のど真ん中だけ受け止めよう。", 2)]
    public void LinesBreakBetweenTheWordsOfALanguage(string text, int words)
    {
        var narrow = new RichText { Text = text, Width = 1 };
        // The height divided by that of one line counts the lines, and so the words.
        Assert.Equal(words * new RichText { Text = "a" }.Measured.Y, narrow.Measured.Y, 2);
    }

    [Fact]
    public void CentredLinesAreAboutEquallyLong()
    {
        var text = new RichText { Text = "one one one one" };
        var line = text.Measured;
        text.Width = line.X - 5;
        Assert.Equal(2 * line.Y, text.Measured.Y, 2);
        // Filling the first line would put three words there, about three quarters of the full
        // length. Two and two come to a little under half.
        Assert.InRange(text.Measured.X, line.X * 0.4f, line.X * 0.55f);
    }

    [Fact]
    public void TagsSizeLiftAndLinkWhatTheyHold()
    {
        var plain = new RichText { Text = "ab", Size = 20 };
        var tagged = new RichText { Text = "a<size=200%>b</size> <link=\"terms\">terms</link>", Size = 20, Alignment = TextAlignment.Left };
        Assert.Equal(2 * plain.Measured.Y, tagged.Measured.Y, 2);
        // The link ends the line, so 3 units before the right edge is inside it; y counts
        // downwards from the top as negative. Left alignment puts x = 3 on the letter a.
        Assert.Equal("terms", tagged.LinkAt(new Vector2(tagged.Measured.X - 3, -20)));
        Assert.Null(tagged.LinkAt(new Vector2(3, -20)));
    }

    [Theory]
    [InlineData("1 < 2 <3")]
    [InlineData("<unknown>x</b>")]
    [InlineData("<color=#12>x")]
    public void WhatIsNoTagStaysText(string text)
    {
        var asWritten = new RichText { Text = text, HasTags = false };
        // If a tag were taken out or obeyed, the text would measure differently from the same one
        // with tags switched off.
        Assert.Equal(asWritten.Measured, new RichText { Text = text }.Measured);
    }

    [Fact]
    public void TheCaretStandsBeforeItsLetterEvenBehindSpaces()
    {
        var text = new RichText { Text = "ab  \ncd", HasTags = false, Alignment = TextAlignment.Left };
        Assert.Equal(0, text.CaretAt(0));
        // Positions 2 to 4 lie around the two spaces before the line break, so spaces at a line's
        // end must have width for the caret.
        Assert.True(text.CaretAt(4) > text.CaretAt(3) && text.CaretAt(3) > text.CaretAt(2));
        // Position 5 follows the line break and starts the second line at 0; position 7 is behind
        // the last letter.
        Assert.Equal(0, text.CaretAt(5));
        Assert.Equal(new RichText { Text = "cd" }.Measured.X, text.CaretAt(7), 2);
    }
}
