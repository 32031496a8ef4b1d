using System.Text.Json;

/// <summary>A worker's own side: plays what each line asks for, and answers with one.</summary>
internal sealed class JobPlayer(IReadOnlyList<StageGame> games, JudgeOptions options)
{
    /// <summary>A trick is given up once it is behind by this share of all matches that were to be played.</summary>
    private const float Hopeless = 0.25f;

    /// <summary>A match without an end takes long, and counts there as so many lost ones.</summary>
    private const int Endless = 3;

    private readonly string folder = UserData.Folder;
    private readonly Dictionary<StageGame, IReadOnlyList<HandKey>> keysInUse = [];

    /// <summary>Until nobody asks any more.</summary>
    public void Run()
    {
        while (Console.ReadLine() is { } line) Console.WriteLine(JsonSerializer.Serialize(Play(JsonSerializer.Deserialize<Job>(line)!)));
    }

    /// <summary>Nothing for a trick whose keys do nothing.</summary>
    public IEnumerable<MatchResult> Play(Job job)
    {
        var game = games.First(game => game.Id == job.Game);
        var trick = job.Cell.Trick;
        if (trick?.Presses.All(press => FindKeys(game).Contains(press.Key)) == false) yield break;

        // Some games go on where their last match ended. Each job begins anew, so that it doesn't matter who plays which one.
        UserData.Folder = Path.Combine(folder, Path.GetRandomFileName());
        var lead = 0;
        for (var seed = job.FirstSeed; seed < job.FirstSeed + job.Matches; seed++)
        {
            if (trick is not null && lead <= -Hopeless * job.Matches) yield break;
            var result = new JudgedMatch(game, job.Cell, options, seed).Play();
            lead += result.Winner == Side.Red ? 1 : result.Ended ? -1 : -Endless;
            yield return result;
        }
    }

    /// <summary>Those that do something when play begins.</summary>
    private IReadOnlyList<HandKey> FindKeys(StageGame game)
    {
        if (keysInUse.TryGetValue(game, out var keys)) return keys;
        using var match = new JudgedMatch(game, new Cell(Kind.Tricks, PlayMode.Cpu, Difficulty: null), options, seed: 0).Open();
        while (!JudgedMatch.HasBegun) match.PlayFrame();
        return keysInUse[game] = Hands.KeysInUse(Side.Red);
    }
}
