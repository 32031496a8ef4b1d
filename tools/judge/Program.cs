using System.Reflection;
using System.Text.Json;

using var errors = new LoggedErrors();
Assembly.Load("Shell");
Assembly.Load("Games");

JudgeOptions options;
StageGame game;
try
{
    options = JudgeOptions.Parse(args);
    game = new ShellCatalogue().Games.FirstOrDefault(game => game.Id == options.Game)
        ?? throw new FormatException($"There is no game {options.Game}.");
    if (PlaysAttribute.FindPlayer(game.Id) is null) throw new FormatException($"Nobody plays {game.Id} yet: say how in tools/judge/people.");
}
catch (FormatException problem)
{
    Console.Error.WriteLine($"{problem.Message}\n\n{JudgeOptions.Usage}");
    return 2;
}

List<Cell> cells = [.. Cell.Of(game, options)];
if (options.Share is not { } share)
{
    var results = await Workers.PlayAsync(args);
    Table.Print(game, results);
    return results.Count == cells.Count * options.Matches && results.All(result => result.Errors == 0) && errors.Number == 0 ? 0 : 1;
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
    for (var match = share; match < cells.Count * options.Matches; match += Workers.Count)
    {
        var result = new JudgedMatch(game, cells[match / options.Matches], options, seed: match % options.Matches).Play();
        Console.WriteLine(JsonSerializer.Serialize(result));
    }

    return 0;
}
finally
{
    UserData.FinishWriting();
    Directory.Delete(folder, recursive: true);
}
