public sealed class FileUtilTests
{
    [Theory]
    [InlineData("numbers.txt", "one\ntwo")]
    [InlineData("texts/numbers.txt", "one\ntwo")]
    [InlineData("more/numbers.txt", "other")]
    [InlineData("umbers.txt", null)]
    [InlineData("empty.txt", null)]
    public void TextsAreFoundByTheirPathOrItsEnd(string name, string? expected) =>
        Assert.Equal(expected, FileUtil.LoadTextFile(name));
}
