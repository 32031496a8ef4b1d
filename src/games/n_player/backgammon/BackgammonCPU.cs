namespace Corvane.NPlayers.Backgammon;

/// <summary>Gives every play a few points for what it does at once, and takes the best. It looks no further ahead.</summary>
public static class BackgammonCPU
{
    /// <summary>The best play, and of equal ones the one from farthest away; none when nothing can be played.</summary>
    /// <param name="strength">The chance that it looks closely at a play.</param>
    public static BackgammonPlayData? SelectPlay(Lineup lineup, IReadOnlyList<int> dice, Difficulty difficulty, float strength) => lineup
        .GetPlays(dice)
        .OrderBy(play => GetPlayScore(lineup, play, difficulty, isCareful: strength > Randomness.Value))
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

    private static int Worth(bool value) => value ? 1 : 0;
}
