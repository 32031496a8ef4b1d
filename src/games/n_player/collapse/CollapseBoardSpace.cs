using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Collapse;

/// <summary>A space of the board.</summary>
/// <param name="column">From the left; rows count from the top.</param>
public sealed class CollapseBoardSpace(int column, int row)
{
    public int Column { get; } = column;

    public int Row { get; } = row;

    /// <summary>None while nothing stands there.</summary>
    public Player? Owner { get; set; }

    /// <summary>1 to 3; at 4 it bursts.</summary>
    public int Number { get; set; }

    /// <summary>Left, right, above and below, as far as there are any.</summary>
    public List<CollapseBoardSpace> Neighbours { get; } = [];
}
