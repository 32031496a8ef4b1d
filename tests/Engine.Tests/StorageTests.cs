using System.Globalization;
using System.Text;

public sealed class StorageTests : IDisposable
{
    private readonly string folderBefore = UserData.Folder;
    private readonly string folder = Directory.CreateTempSubdirectory().FullName;

    public StorageTests() => UserData.Folder = folder;

    public void Dispose()
    {
        UserData.Folder = folderBefore;
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void PreferencesKeepKindAndValueInEveryCulture()
    {
        var culture = CultureInfo.CurrentCulture;
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("de-DE");
        try
        {
            Preferences.SetInt("whole", -7);
            Preferences.SetFloat("number", 1.5f);
            Preferences.SetFloat("round", 3);
            Preferences.SetFloat("tiny", 1e-20f);
            Preferences.SetString("text", "Zoë \"1,5\"\n猫");
            Preferences.SetInt("gone", 1);
            Preferences.Delete("gone");
            Preferences.Flush();
            Restart();

            Assert.Equal(-7, Preferences.GetInt("whole"));
            Assert.Equal(1.5f, Preferences.GetFloat("number"));
            Assert.Equal(3, Preferences.GetFloat("round"));
            Assert.Equal(1e-20f, Preferences.GetFloat("tiny"));
            Assert.Equal("Zoë \"1,5\"\n猫", Preferences.GetString("text"));
            Assert.False(Preferences.Has("gone"));
            Assert.Equal(4, Preferences.GetInt("text", 4));
        }
        finally
        {
            CultureInfo.CurrentCulture = culture;
        }
    }

    [Fact]
    public void ASaveTornAnywhereLoadsAsOldOrNew()
    {
        Save("old");
        Save("new");
        var whole = File.ReadAllBytes(Path.Combine(folder, "preferences.json"));
        var previous = File.ReadAllBytes(Path.Combine(folder, "preferences.previous.json"));
        for (var length = 0; length < whole.Length; length++)
        {
            // Cut off before the new file took the old one's place.
            File.WriteAllBytes(Path.Combine(folder, "preferences.json"), previous);
            File.WriteAllBytes(Path.Combine(folder, "preferences.json.new"), whole[..length]);
            Restart();
            Assert.Equal("old", Preferences.GetString("state"));

            // Cut off by a disk that had not kept what it reported as written.
            File.WriteAllBytes(Path.Combine(folder, "preferences.json"), whole[..length]);
            File.WriteAllBytes(Path.Combine(folder, "preferences.previous.json"), previous);
            Restart();
            Assert.Equal("old", Preferences.GetString("state"));
        }
    }

    [Fact]
    public void DamagedPreferencesAreSetAsideAndTheProgramStarts()
    {
        File.WriteAllText(Path.Combine(folder, "preferences.json"), "[1, 2]");
        Restart();
        Assert.Equal("none", Preferences.GetString("state", "none"));
        Assert.Equal("[1, 2]", File.ReadAllText(Path.Combine(folder, "preferences.json.damaged")));

        Save("new");
        Restart();
        Assert.Equal("new", Preferences.GetString("state"));
    }

    [Fact]
    public void AFullDiskKeepsTheOldContent()
    {
        if (!OperatingSystem.IsLinux()) return;
        Assert.True(UserData.Write("games/save.json", "old"u8));
        File.CreateSymbolicLink(Path.Combine(folder, "games/save.json.new"), "/dev/full");

        Assert.False(UserData.Write("games/save.json", "new"u8));
        Assert.Equal("old", Encoding.UTF8.GetString(UserData.Read("games/save.json")!));

        Assert.True(UserData.Write("games/save.json", "new"u8));
        Assert.Equal("new", Encoding.UTF8.GetString(UserData.Read("games/save.json")!));
    }

    [Theory]
    [InlineData("../escaped.json")]
    [InlineData("games/../../escaped.json")]
    [InlineData("/tmp/escaped.json")]
    [InlineData("")]
    public void NothingLeavesTheFolder(string path)
    {
        Assert.Throws<ArgumentException>(() => UserData.Write(path, "x"u8));
        Assert.Throws<ArgumentException>(() => UserData.Read(path));
    }

    private static void Save(string state)
    {
        Preferences.SetString("state", state);
        Preferences.Flush();
    }

    /// <summary>What was not flushed is lost.</summary>
    private static void Restart() => UserData.Folder = UserData.Folder;
}
