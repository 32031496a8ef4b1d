using System.Reflection;

/// <summary>Every screen around the games, filled with what it would show.</summary>
public sealed class ScreenTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("screen-tests-").FullName;
    private readonly string formerFolder = UserData.Folder;

    // Games are found in loaded assemblies only.
    static ScreenTests() => Assembly.Load("Games");

    public ScreenTests() => UserData.Folder = folder;

    public static TheoryData<string> Screens() => [.. new ShellCatalogue().Screens];

    public void Dispose()
    {
        EngineLoop.Reset();
        UserData.Folder = formerFolder;
        Directory.Delete(folder, recursive: true);
    }

    [Theory]
    [MemberData(nameof(Screens))]
    public void AScreenOpensWithoutAnError(string name)
    {
        var catalogue = new ShellCatalogue();
        using var errors = new LoggedErrors();
        catalogue.OpenScreen(name, catalogue.Games[0]);
        Assert.Equal(0, errors.Number);
    }
}
