using SkiaSharp;

/// <summary>The most memory that the program takes while it plays one match after the other.</summary>
internal static class Memory
{
    private const float Hour = 3600;
    private const int LongestMatch = 60;

    public static string Measure(ShellCatalogue catalogue)
    {
        // Takes all the memory that drawing takes, but none of the time for pixels.
        using var blank = new SKNoDrawCanvas((int)Display.WindowSize.X, (int)Display.WindowSize.Y);
        var (played, most, mostOf) = (0f, 0L, "");
        for (var round = 1; played < Hour; round++)
        {
            foreach (var game in catalogue.Games)
            {
                using var match = new StagedMatch(catalogue, game, StageOptions.Parse([game.Id, "--seed", $"{round}"]));
                while (match.Ending is null && match.Now < LongestMatch)
                {
                    match.PlayFrame();
                    if (Display.Changed) Display.Draw(blank, Display.WindowSize);
                }

                played += match.Now;
                if (Environment.WorkingSet > most) (most, mostOf) = (Environment.WorkingSet, game.Id);
            }
        }

        return $"An hour of matches through the whole catalogue takes up to {most >> 20} MB of memory, the most in {mostOf}.";
    }
}
