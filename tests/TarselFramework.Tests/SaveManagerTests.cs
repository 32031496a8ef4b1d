/// <summary>
/// Saves values through SaveManager and reads them back by the same key and flags. Keys with
/// awkward characters show which names can become a file, and anything that cannot be read comes
/// back as the default value.
/// </summary>
public sealed class SaveManagerTests
{
    public record struct Record(int Score, string Name, Vector3 Place);

    [Theory]
    [InlineData("plain", true, false, true)]
    [InlineData("perché no?", true, true, true)]
    [InlineData("a/../b\\c:*", false, true, true)]
    [InlineData("~~~~???>>>", true, true, true)]
    [InlineData("..", true, false, true)]
    [InlineData("../outside", true, false, false)]
    [InlineData("", true, true, false)]
    public void AValueComesBackByItsKeyUnlessNoFileCanHaveThatName(string key, bool encoded, bool encodedName, bool saved)
    {
        var record = new Record(3, "Dot & Box", new Vector3(1, 2.5f, 3));
        SaveManager.Salva(key, record, encoded, encodedName);
        Assert.Equal(saved ? record : default, SaveManager.Carica<Record>(key, encoded, encodedName));
        // Neither a saved nor a refused key may leave a file directly in the user folder.
        Assert.Empty(Directory.GetFiles(UserData.Folder));
    }

    [Fact]
    public void WhatCannotBeReadCountsAsNone()
    {
        Assert.Null(SaveManager.Carica<string>("never saved"));
        SaveManager.Salva("torn", "text", valoreCriptato: false);
        // Reading with the wrong flag gives null instead of throwing, and leaves the stored value
        // intact for the right one.
        Assert.Null(SaveManager.Carica<string>("torn", valoreCriptato: true));
        Assert.Equal("text", SaveManager.Carica<string>("torn", valoreCriptato: false));
    }
}
