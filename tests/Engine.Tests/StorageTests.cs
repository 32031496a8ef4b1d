/*
 * Checks that preferences, saved files and the claim on the data folder survive damage, full
 * disks, slow disks and rival programs. The tests prepare files in the user's data folder by hand,
 * call Reload so that the content is read from disk again, and then look at what Preferences or
 * UserData returns. The file names used here are part of the tested behaviour: a new version is
 * written beside the current one with the ending .new, and the one before is kept as the previous
 * file.
 */
using System.Diagnostics;
using System.Globalization;
using System.Text;

public sealed class StorageTests
{
    private readonly string folder = UserData.Folder;

    [Fact]
    public void PreferencesKeepKindAndValueInEveryCulture()
    {
        // German writes 1.5 as 1,5, so a number stored in the current culture would be damaged or
        // misread.
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("de-DE");
        Preferences.SetInt("whole", -7);
        Preferences.SetFloat("number", 1.5f);
        // A whole number is a hard case for a float, because its text may look like that of an
        // int.
        Preferences.SetFloat("round", 3);
        Preferences.SetFloat("tiny", 1e-20f);
        Preferences.SetString("text", "Zoë \"1,5\"\n猫");
        Preferences.SetInt("gone", 1);
        Preferences.Delete("gone");
        // Flush must come before Reload: the values below are to be read from the file, not from
        // memory.
        Preferences.Flush();
        UserData.Reload();

        Assert.Equal(-7, Preferences.GetInt("whole"));
        Assert.Equal(1.5f, Preferences.GetFloat("number"));
        Assert.Equal(3, Preferences.GetFloat("round"));
        Assert.Equal(1e-20f, Preferences.GetFloat("tiny"));
        Assert.Equal("Zoë \"1,5\"\n猫", Preferences.GetString("text"));
        Assert.False(Preferences.Has("gone"));
        // An entry of another kind counts as missing and gives the fallback.
        Assert.Equal(4, Preferences.GetInt("text", 4));
    }

    [Fact]
    public void ASaveTornAnywhereLoadsAsOldOrNew()
    {
        // Two saves are needed, for the second one turns the first into the previous file.
        Save("old");
        Save("new");
        UserData.Reload();
        var whole = File.ReadAllBytes(Path.Combine(folder, "preferences.json"));
        var previous = File.ReadAllBytes(Path.Combine(folder, "preferences.previous.json"));
        // Tries each length from nothing to one byte short. The full length is left out, since a
        // complete file is not torn.
        for (var length = 0; length < whole.Length; length++)
        {
            // Cut off before the new file took the old one's place.
            File.WriteAllBytes(Path.Combine(folder, "preferences.json"), previous);
            File.WriteAllBytes(Path.Combine(folder, "preferences.json.new"), whole[..length]);
            UserData.Reload();
            // The torn .new file must be passed over, as the current file is still whole.
            Assert.Equal("old", Preferences.GetString("state"));

            // Cut off by a disk that had not kept what it reported as written.
            File.WriteAllBytes(Path.Combine(folder, "preferences.json"), whole[..length]);
            File.WriteAllBytes(Path.Combine(folder, "preferences.previous.json"), previous);
            UserData.Reload();
            // Here the current file itself is torn, and the previous one has to step in.
            Assert.Equal("old", Preferences.GetString("state"));
        }
    }

    /// <summary>
    /// The first content is valid JSON but no object; the second breaks off before its closing
    /// brace.
    /// </summary>
    [Theory]
    [InlineData("[1, 2]")]
    [InlineData("""{ "state": "old" """)]
    public void DamagedPreferencesAreSetAsideAndTheProgramStarts(string content)
    {
        File.WriteAllText(Path.Combine(folder, "preferences.json"), content);
        UserData.Reload();
        Assert.Equal("none", Preferences.GetString("state", "none"));
        // The damaged content is kept unchanged under another name, so the save that follows can't
        // destroy it.
        Assert.Equal(content, File.ReadAllText(Path.Combine(folder, "preferences.json.damaged")));

        Save("new");
        UserData.Reload();
        Assert.Equal("new", Preferences.GetString("state"));
    }

    [Fact]
    public void SomeEditorsMarkAText()
    {
        // This encoding puts a byte order mark before the text, which a strict JSON reader
        // refuses.
        File.WriteAllText(Path.Combine(folder, "preferences.json"), """{ "state": "old" }""", new UTF8Encoding(encoderShouldEmitUTF8Identifier: true));
        UserData.Reload();
        Assert.Equal("old", Preferences.GetString("state"));
    }

    [Theory]
    [InlineData("null")]
    [InlineData("true")]
    [InlineData("[1]")]
    [InlineData("3000000000")]
    [InlineData("1e39")]
    [InlineData("\"\\ud800\"")]
    public void OnlyTheForeignEntryIsLost(string value)
    {
        // The comma after the last entry is meant: it must not cost the other entries either.
        File.WriteAllText(Path.Combine(folder, "preferences.json"), $$"""{ "state": "old", "foreign": {{value}}, "level": 3, }""");
        UserData.Reload();
        Assert.Equal(("old", 3, false), (Preferences.GetString("state"), Preferences.GetInt("level"), Preferences.Has("foreign")));
    }

    [Fact]
    public async Task AFullDiskKeepsTheOldContent()
    {
        if (!OperatingSystem.IsLinux()) return;
        Assert.True(await UserData.Write("games/save.json", "old"u8.ToArray()));
        // Writing to /dev/full fails for lack of space. The link takes the place of the .new file,
        // so the failure comes before the old file is touched.
        File.CreateSymbolicLink(Path.Combine(folder, "games/save.json.new"), "/dev/full");

        Assert.False(await UserData.Write("games/save.json", "new"u8.ToArray()));
        Assert.Equal("old", Encoding.UTF8.GetString(UserData.Read("games/save.json")!));

        // The second try has to succeed, so the failed one must not leave the link in the way.
        Assert.True(await UserData.Write("games/save.json", "new"u8.ToArray()));
        Assert.Equal("new", Encoding.UTF8.GetString(UserData.Read("games/save.json")!));
    }

    [Fact]
    public async Task SavingDoesNotWaitForTheDisk()
    {
        if (!OperatingSystem.IsLinux()) return;

        // Writing into a pipe stands still until somebody reads.
        var slow = Path.Combine(folder, "preferences.json.new");
        using (var made = Process.Start("mkfifo", [slow])) await made.WaitForExitAsync();
        // Saving runs as a task of its own, so that a save which blocks ends in a timeout instead
        // of hanging the test.
        await Task.Run(() => Save("new")).WaitAsync(TimeSpan.FromSeconds(10));
        // Reading releases the waiting writer and shows that the content does arrive.
        Assert.Contains("new", await File.ReadAllTextAsync(slow));
    }

    [Fact]
    public void OneProgramAtATimeHasTheData()
    {
        DataClaim? first = null;
        var asked = 0;
        // The first callback runs when another program asks for the data, and needs the claim that
        // this very call returns; hence the variable declared beforehand.
        first = DataClaim.TryTake(
            () =>
            {
                asked++;
                first!.Answer();
            },
            NobodyEnds);
        Assert.NotNull(first);
        // A refused attempt may return before the holder's callback has run, so attempts are
        // repeated until it has, eleven at most.
        for (var starts = 0; asked == 0; starts++)
        {
            Assert.Null(DataClaim.TryTake(() => { }, NobodyEnds));
            Assert.InRange(starts, 0, 10);
        }

        // The claim must be given up before the next one is tried, which now has to succeed.
        first.Dispose();
        using var next = DataClaim.TryTake(() => { }, NobodyEnds);
        Assert.NotNull(next);

        // Asked whether to end a holder that doesn't answer. Throwing makes the test fail if that
        // question ever comes up.
        static bool NobodyEnds() => throw new InvalidOperationException("The other program answers, or has ended.");
    }

    [Fact]
    public void AProgramAnswersEvenIfTheClockWasSetBackMeanwhile()
    {
        DataClaim? first = null;
        first = DataClaim.TryTake(() => first!.Answer(), () => false);
        using (first)
        {
            // A time in the future is what a clock set back leaves behind. Whether the holder
            // answers must not be judged by comparing it with now.
            File.SetLastWriteTimeUtc(Path.Combine(folder, "running.pid"), DateTime.UtcNow.AddHours(1));
            Assert.Null(DataClaim.TryTake(() => { }, () => throw new InvalidOperationException("It answers.")));
        }
    }

    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    [InlineData(true, true)]
    public void AProgramThatHangsCanBeReplacedAndNoOther(bool mayEnd, bool isThisProgram)
    {
        if (!OperatingSystem.IsLinux()) return;
        var patience = DataClaim.Patience;
        // Shortens the wait for a holder that stays silent. The value is static, so the finally
        // block restores it for other tests.
        DataClaim.Patience = TimeSpan.FromSeconds(1);
        var holder = Path.Combine(folder, "running.pid");
        using var own = Process.GetCurrentProcess();
        // The link's name becomes the name of the running process, which lets sleep pass for this
        // program or for another one.
        var program = Path.Combine(folder, isThisProgram ? own.ProcessName : "other");
        File.CreateSymbolicLink(program, "/bin/sleep");
        // flock holds the lock while the shell writes its process number to the file. With
        // --no-fork and exec, the number stays the same from flock through the shell to sleep, so
        // the file names the very process that is observed here.
        using var hanging = Process.Start(
            "flock", ["--no-fork", Path.Combine(folder, "running.lock"), "sh", "-c", $"echo $$ >{holder}; exec {program} 60"]);
        try
        {
            // The shell creates the file empty before it writes the number, so existence alone is
            // not enough.
            Assert.True(SpinWait.SpinUntil(() => File.Exists(holder) && new FileInfo(holder).Length > 0, TimeSpan.FromSeconds(10)));
            using var next = DataClaim.TryTake(() => { }, () => mayEnd);
            var isReplaced = mayEnd && isThisProgram;
            // Consent and the right program are both needed. Otherwise no claim is given and the
            // other process must still be running.
            Assert.Equal((isReplaced, isReplaced), (next is not null, hanging.HasExited));
        }
        finally
        {
            hanging.Kill();
            DataClaim.Patience = patience;
        }
    }

    /// <summary>
    /// The second path starts inside the folder and leaves it only when its dots are resolved, so
    /// looking at the beginning is not enough. The empty path names no file at all.
    /// </summary>
    [Theory]
    [InlineData("../escaped.json")]
    [InlineData("games/../../escaped.json")]
    [InlineData("/tmp/escaped.json")]
    [InlineData("")]
    public async Task NothingLeavesTheFolder(string path)
    {
        await Assert.ThrowsAsync<ArgumentException>(() => UserData.Write(path, "x"u8.ToArray()));
        Assert.Throws<ArgumentException>(() => UserData.Read(path));
    }

    private static void Save(string state)
    {
        Preferences.SetString("state", state);
        Preferences.Flush();
    }
}
