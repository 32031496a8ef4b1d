namespace Corvane.NPlayers.Backgammon;

/// <summary>
/// Gives every play a few points for what it does at once, and takes the best. On Medium it also judges the camp that it
/// leaves, and on Hard the one that the rest of the turn can make of it. It looks no further ahead.
/// </summary>
public static class BackgammonCPU
{
    /// <summary>The farthest that a rival comes with one die, and with two.</summary>
    private const int OneDie = 6;
    private const int TwoDice = 12;

    /// <summary>The best play, and of equal ones the one from farthest away; none when nothing can be played.</summary>
    /// <param name="strength">The chance that it looks closely at a play.</param>
    public static BackgammonPlayData? SelectPlay(Lineup lineup, IReadOnlyList<int> dice, Difficulty difficulty, float strength) => lineup
        .GetPlays(dice)
        .OrderBy(play => GetPlayScore(lineup, play, difficulty, isCareful: strength > Randomness.Value) + difficulty switch
        {
            Difficulty.Easy => 0,
            Difficulty.Medium => GetCampScore(lineup.After(play)),
            _ => GetBestCampScore(lineup.After(play), Without(play.Dice, dice)),
        })
        .LastOrDefault();

    public static int GetPlayScore(Lineup lineup, BackgammonPlayData play, Difficulty difficulty, bool isCareful)
    {
        // Two that lie together would leave one alone.
        var leavesNobodyAlone = play.Origin != Lineup.Camel && lineup.Own[play.Origin] != 2;
        if (play.Destiny == Lineup.Home)
        {
            var wasted = play.Dice[0] - play.Origin;
            return 4 - wasted + Worth(leavesNobodyAlone && (isCareful || difficulty > Difficulty.Easy));
        }

        var joins = lineup.Own[play.Destiny] > 0;
        var score = Worth(lineup.Rivals[play.Destiny] == 0);
        if (!isCareful) return score + Worth(leavesNobodyAlone && difficulty > Difficulty.Easy);
        score += Worth(leavesNobodyAlone);
        if (difficulty == Difficulty.Easy) return score;

        score += Worth(joins) + Worth(joins && leavesNobodyAlone);
        var victims = lineup.CountVictims(play);
        if (victims == 0) return score;
        score++;
        return difficulty == Difficulty.Medium ? score : score + victims + 3 * Worth(leavesNobodyAlone) + 3 * Worth(joins);
    }

    /// <summary>The worth of the best that can be made of it with the next play of the same turn.</summary>
    private static float GetBestCampScore(Lineup lineup, List<int> dice) =>
        lineup.GetPlays(dice).Select(play => GetCampScore(lineup.After(play))).DefaultIfEmpty(GetCampScore(lineup)).Max();

    private static List<int> Without(IReadOnlyList<int> used, IReadOnlyList<int> dice)
    {
        var left = dice.ToList();
        foreach (var die in used) left.Remove(die);
        return left;
    }

    /// <summary>
    /// Tents that no rival may enter are good, and rivals who begin anew; steps that whoever lies alone may lose are bad.
    /// </summary>
    private static float GetCampScore(Lineup lineup)
    {
        var score = 5f * lineup.Rivals[Lineup.Home] - 0.1f * lineup.StepsLeft;
        for (var place = 1; place < Lineup.Camel; place++)
        {
            if (lineup.Own[place] > 1) score += place <= OneDie ? 3 : 2;
            if (lineup.Own[place] == 1) score -= 0.6f * (Lineup.Camel - place) * GetRisk(lineup, place);
        }

        return score;
    }

    /// <summary>About how likely the next throw brings a rival there.</summary>
    private static float GetRisk(Lineup lineup, int place)
    {
        var risk = 0f;
        for (var steps = 1; steps <= Math.Min(place, TwoDice); steps++)
        {
            if (lineup.Rivals[place - steps] > 0) risk += steps <= OneDie ? 0.35f : 0.1f;
        }

        return MathF.Min(1, risk);
    }

    private static int Worth(bool value) => value ? 1 : 0;
}
