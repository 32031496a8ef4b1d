/// <summary>Says what the matches show.</summary>
internal static class Table
{
    public static void Print(StageGame game, IReadOnlyList<MatchResult> results)
    {
        var alone = game.Modes is [PlayMode.Solo];
        var columns = alone ? $"{"points",9} {"most",8}" : $"{"red wins",9} {"red first",9} {"blue first",10} {"ties",5}";
        Console.WriteLine($"{game.Name,-20} {columns} {"median",8} {"longest",8} {"can act",8}");
        var lines = results.Where(result => result.Cell.Trick is null).GroupBy(result => result.Cell).OrderBy(line => line.Key.Kind).ThenBy(line => line.Key.Mode).ThenBy(line => line.Key.Difficulty);
        foreach (var matches in lines)
        {
            var (kind, mode, difficulty) = matches.Key;
            var who = $"{Name(kind)} - {Name(difficulty ?? (mode == PlayMode.World ? mode : (Enum)kind))}";
            Console.WriteLine($"{who,-20} {(alone ? Points([.. matches]) : Wins([.. matches]))} {Times([.. matches])}");
        }

        TrickTable.PrintBest(results);
    }

    /// <summary>What went wrong in them; nothing in most.</summary>
    public static string Troubles(IReadOnlyCollection<MatchResult> matches)
    {
        var line = "";
        if (matches.Count(match => !match.Ended) is > 0 and var cutOff) line += $"   {cutOff} without an end";
        if (matches.Sum(match => match.Errors) is > 0 and var errors) line += $"   {errors} errors";
        return line;
    }

    private static string Name(Enum value) => value.ToString().ToLowerInvariant();

    private static string Points(List<MatchResult> matches)
    {
        List<int> points = [.. matches.Select(match => match.Points).Order()];
        return $"{points[points.Count / 2],9} {points[^1],8}";
    }

    private static string Wins(List<MatchResult> matches)
    {
        var ties = matches.Count(match => match is { Ended: true, Winner: null });
        return $"{Of(matches),9} {Of(matches.FindAll(match => match.Beginner == Side.Red)),9} {Of(matches.FindAll(match => match.Beginner == Side.Blue)),10} {ties,5}";

        static string Of(List<MatchResult> some) => $"{some.Count(match => match.Winner == Side.Red)}/{some.Count}";
    }

    private static string Times(List<MatchResult> matches)
    {
        List<float> seconds = [.. matches.Select(match => match.Seconds).Order()];
        return $"{seconds[seconds.Count / 2],6:0} s {seconds[^1],6:0} s {matches.Average(match => match.CouldAct),8:0%}{Troubles(matches)}";
    }
}
