using System.Reflection;
using System.Text.Json;

using var errors = new LoggedErrors();
Assembly.Load("Shell");
Assembly.Load("Games");

JudgeOptions options;
List<StageGame> games;
try
{
    options = JudgeOptions.Parse(args);
    games = [.. new ShellCatalogue().Games.Where(game => options.Game == "" || game.Id == options.Game)];
    if (games.Count == 0) throw new FormatException($"There is no game {options.Game}.");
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

if (games.Count > 1) return await Workers.FilmAsync(games) ? 0 : 1;
var game = games[0];
if (options.Share is null && !options.IsFilmed)
{
    var (results, areAll) = await Workers.PlayAsync(args);
    if (options.Kinds is [Kind.Tricks]) TrickTable.Print(game, results);
    else Table.Print(game, results);
    return areAll && results.All(result => result.Errors == 0) && errors.Number == 0 ? 0 : 1;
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
    if (options.IsFilmed)
    {
        Console.WriteLine(new FilmedMatch(game, options).Make());
        return errors.Number == 0 ? 0 : 1;
    }

    List<Cell> cells = [.. Cell.Of(game, options)];
    for (var match = options.Share!.Value; match < cells.Count * options.Matches; match += Workers.Count)
    {
        var result = new JudgedMatch(game, cells[match / options.Matches], options, seed: match % options.Matches).Play();
        Console.WriteLine(JsonSerializer.Serialize(result));
    }

    if (options.Kinds.Contains(Kind.Tricks))
    {
        foreach (var result in new TrickMatches(game, options).Play(options.Share.Value)) Console.WriteLine(JsonSerializer.Serialize(result));
    }

    return 0;
}
finally
{
    UserData.FinishWriting();
    Directory.Delete(folder, recursive: true);
}
