/*
 * Tallies the places reached in games of four and the streaks that follow from them. Note takes
 * one result at a time, and ToList turns the tallies into labelled values.
 */
namespace Corvane.FerrowShared;

public sealed partial class Statistics
{
    /// <summary>Games of four.</summary>
    public sealed class FourPlayerStats
    {
        public int times1st;
        public int times2nd;
        public int times3rd;
        public int times4th;
        public int timesRestarted;
        public int currentWinStreak;
        public int longestWinStreak;
        public int currentTop2Streak;
        public int longestTop2Streak;

        internal void Note(int position)
        {
            // Whatever isn't 1 to 4 counts as a restart, so the caller checks the range first.
            if (position == 1) times1st++;
            else if (position == 2) times2nd++;
            else if (position == 3) times3rd++;
            else if (position == 4) times4th++;
            else timesRestarted++;
            currentWinStreak = position == 1 ? currentWinStreak + 1 : 0;
            // A second place ends the win streak but extends this one: places 1, 2 give streaks of
            // 0 and 2. A restart, 5, ends both.
            currentTop2Streak = position <= 2 ? currentTop2Streak + 1 : 0;
            longestWinStreak = Math.Max(longestWinStreak, currentWinStreak);
            longestTop2Streak = Math.Max(longestTop2Streak, currentTop2Streak);
        }

        internal List<Statistic> ToList()
        {
            // Restarts count as games played, and the list adds them to the fourth places.
            var games = times1st + times2nd + times3rd + times4th + timesRestarted;
            var list = new List<Statistic>
            {
                new("First place", times1st),
                new("Second place", times2nd),
                new("Third place", times3rd),
                new("Fourth place", times4th + timesRestarted),
            };
            // No games means no percentage, which avoids dividing by zero.
            if (games > 0) list.Add(Percentage(times1st, games));
            list.Add(new Statistic("Current streak", currentWinStreak));
            list.Add(new Statistic("Best streak", longestWinStreak));
            return list;
        }
    }
}
