using System.Diagnostics;
using System.Reflection;
using System.Text.Json;

/// <summary>The engine is one world a process, so several processes share the matches.</summary>
internal static class Workers
{
    public const int Count = 3;

    public static async Task<IReadOnlyList<MatchResult>> PlayAsync(string[] arguments)
    {
        var shares = await Task.WhenAll(Enumerable.Range(0, Count).Select(share => PlayShareAsync(arguments, share)));
        return [.. shares.SelectMany(results => results)];
    }

    private static async Task<List<MatchResult>> PlayShareAsync(string[] arguments, int share)
    {
        string[] command = [Assembly.GetExecutingAssembly().Location, .. arguments, "--share", $"{share}"];
        using var worker = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, command) { RedirectStandardOutput = true })!;
        var results = new List<MatchResult>();
        while (await worker.StandardOutput.ReadLineAsync() is { } line) results.Add(JsonSerializer.Deserialize<MatchResult>(line)!);
        await worker.WaitForExitAsync();
        return results;
    }
}
