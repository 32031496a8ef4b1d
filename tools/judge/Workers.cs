using System.Diagnostics;
using System.Reflection;
using System.Text.Json;

/// <summary>The engine is one world a process, so several processes share the matches.</summary>
internal static class Workers
{
    public static readonly int Count = Math.Min(3, Environment.ProcessorCount);

    /// <summary>All results, or those of before a worker failed.</summary>
    public static async Task<(IReadOnlyList<MatchResult> Results, bool AreAll)> PlayAsync(string[] arguments)
    {
        var shares = await Task.WhenAll(Enumerable.Range(0, Count).Select(share => PlayShareAsync(arguments, share)));
        return ([.. shares.SelectMany(share => share.Results)], shares.All(share => share.IsWhole));
    }

    /// <summary>True when all went well.</summary>
    public static async Task<bool> FilmAsync(IEnumerable<StageGame> games)
    {
        var failed = 0;
        await Parallel.ForEachAsync(games, async (game, end) =>
        {
            using var worker = Start([game.Id, "--film"]);
            await worker.WaitForExitAsync(end);
            if (worker.ExitCode != 0) Interlocked.Increment(ref failed);
        });
        return failed == 0;
    }

    private static Process Start(string[] arguments, bool isRead = false) => Process.Start(
        new ProcessStartInfo(Environment.ProcessPath!, [Assembly.GetExecutingAssembly().Location, .. arguments]) { RedirectStandardOutput = isRead })!;

    private static async Task<(List<MatchResult> Results, bool IsWhole)> PlayShareAsync(string[] arguments, int share)
    {
        using var worker = Start([.. arguments, "--share", $"{share}"], isRead: true);
        var results = new List<MatchResult>();
        while (await worker.StandardOutput.ReadLineAsync() is { } line) results.Add(JsonSerializer.Deserialize<MatchResult>(line)!);
        await worker.WaitForExitAsync();
        return (results, worker.ExitCode == 0);
    }
}
