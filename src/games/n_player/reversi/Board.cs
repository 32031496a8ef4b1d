namespace Corvane.NPlayers.Reversi;

/// <summary>What lies where, without a scene and without turns.</summary>
public sealed partial class Board
{
    public const int Size = 8;

    private const int CornerWeight = 16;
    private const int FlankerWeight = 2;
    private const int DiscWeight = 20;

    /// <summary>Row by row, which is the order in which discs turn.</summary>
    private static readonly Position[] Directions =
        [new(-1, -1), new(-1, 0), new(-1, 1), new(0, -1), new(0, 1), new(1, -1), new(1, 0), new(1, 1)];

    private readonly ReversiPlayer[] discs;

    public Board()
    {
        discs = new ReversiPlayer[Size * Size];
        this[new(3, 3)] = this[new(4, 4)] = ReversiPlayer.White;
        this[new(3, 4)] = this[new(4, 3)] = ReversiPlayer.Black;
    }

    private Board(ReversiPlayer[] discs) => this.discs = discs;

    /// <summary>Row by row.</summary>
    public static IReadOnlyList<Position> Squares { get; } =
        [.. Enumerable.Range(0, Size * Size).Select(number => new Position(number / Size, number % Size))];

    /// <summary>Nobody can move any more.</summary>
    public bool IsGameOver => !HaveValidMoves(ReversiPlayer.Black) && !HaveValidMoves(ReversiPlayer.White);

    public ReversiPlayer this[Position place]
    {
        get => discs[place.Row * Size + place.Col];
        set => discs[place.Row * Size + place.Col] = value;
    }

    public int Count(ReversiPlayer player) => discs.Count(disc => disc == player);

    public IEnumerable<Position> OccupiedPositions() => Squares.Where(square => this[square] != ReversiPlayer.None);

    public List<Position> GetValidMoves(ReversiPlayer player) => [.. Squares.Where(square => IsValidMove(square, player))];

    /// <summary>The discs that a move there turns: one direction after the other, the nearest first.</summary>
    public List<Position> Outflanked(Position place, ReversiPlayer player)
    {
        var turned = new List<Position>();
        foreach (var direction in Directions)
        {
            var run = RunLength(place, direction, player);
            for (var next = place; run > 0; run--) turned.Add(next += direction);
        }

        return turned;
    }

    /// <summary>The board after that move.</summary>
    public Board After(Position place, ReversiPlayer player)
    {
        var after = new Board((ReversiPlayer[])discs.Clone()) { [place] = player };
        foreach (var disc in Outflanked(place, player)) after[disc] = player;
        return after;
    }

    /// <summary>
    /// Corners are good, discs beside empty squares are not, and those that enclose others are. As long as none does, more
    /// discs are better.
    /// </summary>
    public int SimpleEvaluateScore(ReversiPlayer player)
    {
        var (discs, frontier, corners, flankers, anyFlankers) = (0, 0, 0, 0, false);
        foreach (var square in Squares)
        {
            if (this[square] is ReversiPlayer.None) continue;
            var sign = this[square] == player ? 1 : -1;
            discs += sign;
            if (IsFrontier(square)) frontier += sign;
            if (square.IsCorner) corners += sign;
            if (!Outflanks(square, this[square])) continue;
            flankers += sign;
            anyFlankers = true;
        }

        return anyFlankers ? CornerWeight * corners + FlankerWeight * flankers - frontier : DiscWeight * discs;
    }

    private bool HaveValidMoves(ReversiPlayer player) => Squares.Any(square => IsValidMove(square, player));

    private bool IsValidMove(Position square, ReversiPlayer player) => this[square] == ReversiPlayer.None && Outflanks(square, player);

    private bool IsFrontier(Position square) =>
        Array.Exists(Directions, direction => (square + direction) is { IsInsideBoard: true } near && this[near] == ReversiPlayer.None);

    private bool Outflanks(Position place, ReversiPlayer player)
    {
        foreach (var direction in Directions)
        {
            if (RunLength(place, direction, player) > 0) return true;
        }

        return false;
    }

    /// <summary>How many discs of the rival lie in that direction before one of the player's own; 0 when none does.</summary>
    private int RunLength(Position place, Position direction, ReversiPlayer player)
    {
        var rival = player.Opponent();
        var length = 0;
        for (var next = place + direction; next.IsInsideBoard; next += direction)
        {
            if (this[next] != rival) return this[next] == player ? length : 0;
            length++;
        }

        return 0;
    }
}
