/*
 * Tallies duels, their streaks and their scores. The counters are raised by the Note methods of
 * the enclosing class, and ToList turns them into labelled values.
 */
namespace Corvane.FerrowShared;

public sealed partial class Statistics
{
    /// <summary>Duels.</summary>
    public sealed class TwoPlayerStats
    {
        public int wins;
        public int draws;
        public int losses;
        public int restarts;
        public int currentStreak;
        public int longestStreak;
        public double totalScore;
        public double bestScore;
        public int numGamesWithScore;

        public void AddScore(double score)
        {
            totalScore += score;
            numGamesWithScore++;
            // Starts from 0, so only scores above 0 raise it.
            bestScore = Math.Max(bestScore, score);
        }

        internal List<Statistic> ToList(bool includeScore)
        {
            var games = wins + draws + losses + restarts;
            var list = new List<Statistic> { new("Wins", wins) };
            if (draws > 0) list.Add(new Statistic("Draws", draws));
            // A restart is shown as a loss and lowers the percentage too.
            list.Add(new Statistic("Losses", losses + restarts));
            // A draw is half a win: 2 wins, 1 draw and 1 loss make 62.5, shown as 63%.
            if (games > 0) list.Add(Percentage(wins + draws * 0.5f, games));
            list.Add(new Statistic("Current streak", currentStreak));
            list.Add(new Statistic("Best streak", longestStreak));
            if (!includeScore || numGamesWithScore < 1) return list;
            // The cast drops the fraction, so 12.9 shows as 12.
            list.Add(new Statistic("High score", (long)bestScore));
            list.Add(new Statistic("Average score", (long)(totalScore / numGamesWithScore)));
            return list;
        }
    }
}
