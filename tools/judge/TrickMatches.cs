/// <summary>Matches of people who do one dull thing, against each strength of the computer.</summary>
internal sealed class TrickMatches(StageGame game, JudgeOptions options)
{
    /// <summary>A trick is given up once it is behind by this share of all matches that were to be played.</summary>
    private const float Hopeless = 0.25f;

    /// <summary>A match without an end takes long, and counts there as so many lost ones.</summary>
    private const int Endless = 3;

    /// <summary>Plays one worker's share of them.</summary>
    public IEnumerable<MatchResult> Play(int share)
    {
        if (!game.Modes.Contains(PlayMode.Cpu)) yield break;
        var keys = FindKeys();
        var cells =
            from difficulty in options.Difficulties
            from trick in Trick.With(keys)
            select new Cell(Kind.Tricks, PlayMode.Cpu, difficulty) { Trick = trick };
        foreach (var (i, cell) in cells.Index())
        {
            if (i % Workers.Count != share) continue;
            var lead = 0;
            for (var seed = 0; seed < options.Matches && lead > -Hopeless * options.Matches; seed++)
            {
                var result = new JudgedMatch(game, cell, options, seed).Play();
                lead += result.Winner == Side.Red ? 1 : result.Ended ? -1 : -Endless;
                yield return result;
            }
        }
    }

    /// <summary>Those that do something when play begins.</summary>
    private IReadOnlyList<HandKey> FindKeys()
    {
        using var match = new JudgedMatch(game, new Cell(Kind.Tricks, PlayMode.Cpu, Difficulty: null), options, seed: 0).Open();
        while (!JudgedMatch.HasBegun) match.PlayFrame();
        return Hands.KeysInUse(Side.Red);
    }
}
