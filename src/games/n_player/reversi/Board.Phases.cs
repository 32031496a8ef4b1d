namespace Corvane.NPlayers.Reversi;

/// <content>A second opinion on a position, which changes as the board fills.</content>
public sealed partial class Board
{
    private const int ParityWeight = 10;

    private static readonly Position[] Sides = [new(1, 0), new(-1, 0), new(0, 1), new(0, -1)];

    public GamePhase CurrentGamePhase => OccupiedPositions().Count() switch
    {
        <= 20 => GamePhase.Opening,
        <= 40 => GamePhase.Middle,
        <= 50 => GamePhase.Ending,
        _ => GamePhase.Finishing,
    };

    /// <summary>What squares are worth, how many moves there are, what can't be turned any more, and who will fill the gaps.</summary>
    public int EvaluateScore(ReversiPlayer player)
    {
        var rival = player.Opponent();
        var phase = CurrentGamePhase;
        var weights = BoardPositionScore.Of(phase);
        var (position, discs, stability, frontier) = (0, 0, 0, 0);
        foreach (var square in OccupiedPositions())
        {
            var sign = this[square] == player ? 1 : -1;
            position += sign * weights[square.Row, square.Col];
            discs += sign;
            if (square.IsCorner) stability += sign;
            if (IsStableDisc(square)) stability += sign;
            if (IsFrontier(square)) frontier += sign;
        }

        var mobility = GetValidMoves(player).Count - GetValidMoves(rival).Count;
        var edges = CountEdges(player) - CountEdges(rival);
        var parity = EvaluateParity();
        var exposure = frontier > 0 ? -EvaluateFrontierScore(phase) : EvaluateFrontierScore(phase);
        return position + exposure + phase switch
        {
            GamePhase.Opening => 2 * (mobility + edges + parity),
            GamePhase.Middle => 3 * edges + 2 * mobility + discs + 4 * (stability + parity),
            GamePhase.Ending => 5 * edges + 3 * mobility + 2 * discs + 6 * (stability + parity),
            _ => 4 * edges + 6 * stability + 8 * (discs + parity),
        };
    }

    private static int EvaluateFrontierScore(GamePhase phase) => phase switch
    {
        GamePhase.Opening => 10,
        GamePhase.Middle => 8,
        GamePhase.Ending => 5,
        _ => 2,
    };

    /// <summary>No disc of the other colour lies in its row or column.</summary>
    private bool IsStableDisc(Position disc)
    {
        var rival = this[disc].Opponent();
        for (var i = 0; i < Size; i++)
        {
            if (this[disc with { Col = i }] == rival || this[disc with { Row = i }] == rival) return false;
        }

        return true;
    }

    /// <summary>Places along the edge, of which opposite ones count once.</summary>
    private int CountEdges(ReversiPlayer player)
    {
        var count = 0;
        for (var i = 0; i < Size; i++)
        {
            if (this[new(0, i)] == player || this[new(Size - 1, i)] == player) count++;
            if (this[new(i, 0)] == player || this[new(i, Size - 1)] == player) count++;
        }

        return count;
    }

    /// <summary>Whoever begins a gap of odd size also ends it: each of its squares counts for that, all others against it.</summary>
    private int EvaluateParity()
    {
        var visited = new HashSet<Position>();
        return ParityWeight * Squares.Sum(square =>
        {
            if (this[square] != ReversiPlayer.None) return -1;
            var size = GetRegionSize(visited, square);
            return size % 2 == 0 ? -size : size;
        });
    }

    /// <summary>Flood fill: counts empty squares that hang together, without those that were visited before.</summary>
    private int GetRegionSize(HashSet<Position> visited, Position square) =>
        square.IsInsideBoard && this[square] == ReversiPlayer.None && visited.Add(square)
            ? 1 + Sides.Sum(side => GetRegionSize(visited, square + side))
            : 0;
}
