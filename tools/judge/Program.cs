using System.Reflection;
using Corvane.Lumira.Chess2.Engine;

using var errors = new LoggedErrors();
Assembly.Load("Shell");
Assembly.Load("Games");

JudgeOptions options;
List<StageGame> games;
var all = new ShellCatalogue().Games;
try
{
    options = JudgeOptions.Parse(args);
    if (options.Games.Find(id => all.All(game => game.Id != id)) is { } missing) throw new FormatException($"There is no game {missing}.");
    games = [.. all.Where(game => options.Games.Count == 0 || options.Games.Contains(game.Id))];
    if (games.Find(game => PlaysAttribute.FindPlayer(game.Id) is null) is { } unknown)
    {
        throw new FormatException($"Nobody plays {unknown.Id} yet: say how in tools/judge/people.");
    }
}
catch (FormatException problem)
{
    Console.Error.WriteLine($"{problem.Message}\n\n{JudgeOptions.Usage}");
    return 2;
}

if (options.IsFilmed && games.Count > 1) return await Workers.FilmAsync(games) ? 0 : 1;
if (options.IsAll) return await Balance.RenewAsync(games, all, options) ? 0 : 1;
if (!options.IsFilmed && !options.Works)
{
    using var workers = new Workers(Math.Min(3, Environment.ProcessorCount), args);
    var results = await workers.PlayAsync(Job.Of(games[0], options));
    if (options.Kinds is [Kind.Tricks]) TrickTable.Print(games[0], results);
    else Table.Print(games[0], results);
    return results.All(result => result.Errors == 0) && errors.Number == 0 ? 0 : 1;
}

// Among thousands of matches only faults are worth reading.
var complaints = Console.Error;
Console.SetError(TextWriter.Null);
EngineLog.Written += (message, stackTrace, kind) =>
{
    if (kind is LogKind.Error or LogKind.Exception) complaints.WriteLine($"{kind}: {message}\n{stackTrace}");
};

var folder = Directory.CreateTempSubdirectory("wide-awake-judge-").FullName;
UserData.Folder = folder;
try
{
    if (options.Works)
    {
        // Results don't depend on how busy the machine is.
        AlphaBeta2.TimeLimitInMilliseconds = int.MaxValue;
        new JobPlayer(games, options).Run();
        return 0;
    }

    Console.WriteLine(new FilmedMatch(games[0], options).Make());
    return errors.Number == 0 ? 0 : 1;
}
finally
{
    UserData.FinishWriting();
    Directory.Delete(folder, recursive: true);
}
