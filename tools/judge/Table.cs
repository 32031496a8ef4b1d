/// <summary>Says what the matches show.</summary>
internal static class Table
{
    public static void Print(StageGame game, IReadOnlyList<Cell> cells, IReadOnlyList<MatchResult> results)
    {
        var alone = cells[0].Mode == StageMode.Solo;
        Console.WriteLine(game.Name);
        Console.WriteLine(alone
            ? $"{"",-19} {"points",7} {"most",7} {"median",8} {"longest",8} {"can act",8}"
            : $"{"red against blue",-19} {"red wins",8} {"begins",8} {"follows",8} {"ties",5} {"median",8} {"longest",8} {"can act",8}");
        for (var i = 0; i < cells.Count; i++)
        {
            List<MatchResult> matches = [.. results.Where(result => result.Cell == i).OrderBy(result => result.Seconds)];
            if (matches.Count == 0) continue;
            var who = $"{Name(cells[i].Kind)} - {(cells[i].Difficulty is { } difficulty ? Name(difficulty) : Name(cells[i].Kind))}";
            Console.WriteLine($"{who,-19} {(alone ? Points(matches) : Wins(matches))} {Times(matches)}");
        }
    }

    private static string Name(Enum value) => value.ToString().ToLowerInvariant();

    private static string Points(List<MatchResult> matches)
    {
        List<int> points = [.. matches.Select(match => match.Points).Order()];
        return $"{points[points.Count / 2],7} {points[^1],7}";
    }

    private static string Wins(List<MatchResult> matches)
    {
        return $"{Of(matches),8} {Of(matches.FindAll(match => match.Beginner == Side.Red)),8} "
            + $"{Of(matches.FindAll(match => match.Beginner == Side.Blue)),8} {matches.Count(match => match is { Ended: true, Winner: null }),5}";

        static string Of(List<MatchResult> some) => $"{some.Count(match => match.Winner == Side.Red)}/{some.Count}";
    }

    private static string Times(List<MatchResult> matches)
    {
        var line = $"{matches[matches.Count / 2].Seconds,6:0} s {matches[^1].Seconds,6:0} s {matches.Average(match => match.CouldAct),8:0%}";
        if (matches.Count(match => !match.Ended) is > 0 and var cutOff) line += $"   {cutOff} without an end";
        if (matches.Sum(match => match.Errors) is > 0 and var errors) line += $"   {errors} errors";
        return line;
    }
}
