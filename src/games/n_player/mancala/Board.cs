using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Mancala;

/// <summary>
/// How many acorns lie where, without a scene: 0 to 5 are red's pits, 6 is red's store, 7 to 12 are blue's pits, 13 is
/// blue's store. Acorns are sown in that order.
/// </summary>
public sealed class Board(int[] holes)
{
    public const int Holes = 14;
    public const int RedStore = 6;
    public const int BlueStore = 13;

    public int this[int hole] => holes[hole];

    public bool IsGameOver => Pits(Player.RED).All(pit => holes[pit] == 0) || Pits(Player.BLUE).All(pit => holes[pit] == 0);

    /// <summary>Blue's lead. At the end all that is left belongs to the side where it lies.</summary>
    public int Score => IsGameOver ? CountAll(Player.BLUE) - CountAll(Player.RED) : holes[BlueStore] - holes[RedStore];

    /// <summary>None when both have equally many.</summary>
    public Side? Leader => Score switch { > 0 => Side.Blue, < 0 => Side.Red, _ => null };

    public static Board Start(int acorns) =>
        new([.. Enumerable.Range(0, Holes).Select(hole => IsStore(hole) ? 0 : acorns)]);

    public static bool IsStore(int hole) => hole is RedStore or BlueStore;

    public static int StoreOf(Player player) => player == Player.RED ? RedStore : BlueStore;

    public static int GetOpposite(int pit) => BlueStore - 1 - pit;

    public static IEnumerable<int> Pits(Player player) => Enumerable.Range(player == Player.RED ? 0 : RedStore + 1, 6);

    public IEnumerable<int> GetMoves(Player player) => Pits(player).Where(pit => holes[pit] > 0);

    /// <summary>Where the acorns of a pit fall, one by one. They pass over the rival's store.</summary>
    public List<int> GetNextHoles(int pit, Player player)
    {
        var next = new List<int>();
        for (var hole = pit; next.Count < holes[pit];)
        {
            hole = (hole + 1) % Holes;
            if (hole != StoreOf(PlayerMethods.Invert(player))) next.Add(hole);
        }

        return next;
    }

    /// <summary>What comes of a move, the next player included.</summary>
    public MoveResult Move(int pit, Player player)
    {
        var way = GetNextHoles(pit, player);
        var after = (int[])holes.Clone();
        after[pit] = 0;
        foreach (var hole in way) after[hole]++;

        var (last, rival) = (way[^1], PlayerMethods.Invert(player));
        if (last == StoreOf(player)) return new MoveResult(new Board(after), player, way, Captures: false);
        var opposite = GetOpposite(last);
        var captures = Pits(player).Contains(last) && after[last] == 1 && after[opposite] > 0;
        if (captures)
        {
            after[StoreOf(player)] += after[opposite] + 1;
            after[opposite] = after[last] = 0;
        }

        return new MoveResult(new Board(after), rival, way, captures);
    }

    /// <summary>What a side has at the end: its store and all that lies before it.</summary>
    public int CountAll(Player player) => Pits(player).Sum(pit => holes[pit]) + holes[StoreOf(player)];
}
