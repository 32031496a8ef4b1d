namespace Corvane.Shared.NPlayers;

/// <summary>The players' scores, never below 0.</summary>
public class Scores
{
    private readonly Dictionary<Player, double> scoresByPlayer = [];

    public Scores() => Reset();

    public void Reset()
    {
        foreach (var player in Enum.GetValues<Player>()) scoresByPlayer[Normalize(player)] = 0;
    }

    /// <summary>The player under whom a score is kept.</summary>
    public virtual Player Normalize(Player player) => player;

    public void Set(Player player, double score) => scoresByPlayer[Normalize(player)] = Math.Max(0, score);

    public void Set(Player player, long score) => Set(player, (double)score);

    public double Increase(Player player, double amount)
    {
        Set(player, GetAsDouble(player) + amount);
        return GetAsDouble(player);
    }

    public long Increase(Player player, long amount) => (long)Increase(player, (double)amount);

    public double Decrease(Player player, double amount) => Increase(player, -amount);

    public long Decrease(Player player, long amount) => Increase(player, -amount);

    public long Get(Player player) => (long)GetAsDouble(player);

    public double GetAsDouble(Player player) => scoresByPlayer[Normalize(player)];

    /// <summary>The selected players' scores, highest first unless told otherwise.</summary>
    public Dictionary<Player, long> GetPlayersScore(List<Player> playersSelection, bool ordered = true)
    {
        var scores = playersSelection.Select(player => (player, score: Get(player)));
        if (ordered) scores = scores.OrderByDescending(entry => entry.score);
        return scores.ToDictionary(entry => entry.player, entry => entry.score);
    }

    /// <summary>Each player's place: equal scores share one, and the next place follows without a gap.</summary>
    public Dictionary<Player, int> GetPlayersWithPosition(List<Player> playersSelection, bool ordered = true)
    {
        var scores = GetPlayersScore(playersSelection, ordered);
        return scores.ToDictionary(
            entry => entry.Key,
            entry => 1 + scores.Values.Where(score => score > entry.Value).Distinct().Count());
    }
}
