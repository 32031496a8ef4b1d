using System.Reflection;

/// <summary>Every screen around the games, filled with what it would show.</summary>
public sealed class ScreenTests
{
    // Games are found in loaded assemblies only.
    static ScreenTests() => Assembly.Load("Games");

    public static TheoryData<string> Screens() => [.. new ShellCatalogue().Screens];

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
