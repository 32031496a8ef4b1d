using System.Diagnostics;
using System.Reflection;
using System.Text.Json;

/// <summary>Another process, as the engine is one world a process. It plays one job after the other.</summary>
internal sealed class Worker(IEnumerable<string> arguments) : IDisposable
{
    private readonly Process process = Start([.. arguments, "--works"], isAsked: true);

    public static Process Start(IEnumerable<string> arguments, bool isAsked = false) => Process.Start(
        new ProcessStartInfo(Environment.ProcessPath!, [Assembly.GetExecutingAssembly().Location, .. arguments])
        {
            RedirectStandardInput = isAsked,
            RedirectStandardOutput = isAsked,
        })!;

    public async Task<List<MatchResult>> PlayAsync(Job job)
    {
        await process.StandardInput.WriteLineAsync(JsonSerializer.Serialize(job));
        var answer = await process.StandardOutput.ReadLineAsync() ?? throw new InvalidOperationException($"Whoever played {job.Game} is gone.");
        return JsonSerializer.Deserialize<List<MatchResult>>(answer)!;
    }

    /// <summary>It ends once nobody can ask it any more.</summary>
    public void Dispose()
    {
        process.StandardInput.Close();
        process.WaitForExit();
        process.Dispose();
    }
}
