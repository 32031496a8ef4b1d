using System.Threading.Channels;

/// <summary>Several processes that share the matches: whoever is free takes the next job.</summary>
internal sealed class Workers : IDisposable
{
    private readonly List<Worker> all = [];
    private readonly Channel<Worker> free = Channel.CreateUnbounded<Worker>();

    public Workers(int count, IEnumerable<string> arguments)
    {
        while (all.Count < count)
        {
            all.Add(new Worker(arguments));
            free.Writer.TryWrite(all[^1]);
        }
    }

    /// <summary>True when all went well.</summary>
    public static async Task<bool> FilmAsync(IEnumerable<StageGame> games)
    {
        var failed = 0;
        await Parallel.ForEachAsync(games, async (game, end) =>
        {
            using var worker = Worker.Start([game.Id, "--film"]);
            await worker.WaitForExitAsync(end);
            if (worker.ExitCode != 0) Interlocked.Increment(ref failed);
        });
        return failed == 0;
    }

    /// <summary>The results are in the jobs' order, whoever was faster.</summary>
    public async Task<IReadOnlyList<MatchResult>> PlayAsync(IEnumerable<Job> jobs) =>
        [.. (await Task.WhenAll(jobs.Select(PlayAsync))).SelectMany(results => results)];

    public void Dispose() => all.ForEach(worker => worker.Dispose());

    private async Task<List<MatchResult>> PlayAsync(Job job)
    {
        var worker = await free.Reader.ReadAsync();
        var results = await worker.PlayAsync(job);
        free.Writer.TryWrite(worker);
        return results;
    }
}
