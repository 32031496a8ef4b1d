using System.Diagnostics;
using System.Runtime.CompilerServices;

/// <summary>The stage as it is started by whoever works on a game.</summary>
public sealed class StageTests : IDisposable
{
    private const int Faulty = 1;
    private const int CutOff = 3;

    private readonly string sources = Directory.CreateTempSubdirectory("stage-tests-").FullName;

    public void Dispose() => Directory.Delete(sources, recursive: true);

    [Theory]
    [InlineData(true, CutOff)]
    [InlineData(false, Faulty)]
    public void APictureThatOnlyTheCatalogueNamesIsMissedInTheSources(bool isDrawn, int status)
    {
        var games = Directory.CreateDirectory(Path.Combine(sources, "games")).FullName;
        File.WriteAllText(Path.Combine(games, "Games.csproj"), "");
        foreach (var folder in new[] { "n_player", "two_player", "solo" }.SelectMany(group => Directory.EnumerateDirectories(Path.Combine(Games(), group))))
        {
            var name = Path.GetFileName(folder);
            if (isDrawn || name != "tris") Directory.CreateSymbolicLink(Path.Combine(games, name), folder);
        }

        Assert.Equal(status, Run("8_BOWLING", "--seconds", "1"));
    }

    private static string Games([CallerFilePath] string file = "") => Path.GetFullPath(Path.Combine(file, "..", "..", "..", "src", "games"));

    private int Run(params string[] arguments)
    {
        var start = new ProcessStartInfo("dotnet", [typeof(StageOptions).Assembly.Location, .. arguments])
        {
            Environment = { ["WIDE_AWAKE_SOURCES"] = sources },
            RedirectStandardError = true,
            RedirectStandardOutput = true,
        };
        using var stage = Process.Start(start)!;
        stage.ErrorDataReceived += (_, _) => { };
        stage.BeginErrorReadLine();
        stage.StandardOutput.ReadToEnd();
        stage.WaitForExit();
        return stage.ExitCode;
    }
}
