using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Collapse;

/// <summary>The rules, without a scene. A chain goes on in waves: all that burst together, then all that lands.</summary>
public sealed class CollapseBoard
{
    /// <summary>One more, and it bursts.</summary>
    public const int AboutToBurst = 3;

    private const int Bursting = AboutToBurst + 1;

    public CollapseBoard(int columns, int rows)
    {
        Spaces = [.. Enumerable.Range(0, columns * rows).Select(index => new CollapseBoardSpace(index % columns, index / columns))];
        foreach (var space in Spaces)
        {
            Connect(space, -1, 0);
            Connect(space, 1, 0);
            Connect(space, 0, -1);
            Connect(space, 0, 1);
        }
    }

    public List<CollapseBoardSpace> Spaces { get; }

    /// <summary>The only player who has anything on the board, if there is one.</summary>
    public Player? SoleOwner => Spaces.Select(space => space.Owner).OfType<Player>().Distinct().ToList() is [var owner] ? owner : null;

    public int Count(Player player) => Spaces.Count(space => space.Owner == player);

    public static void Place(CollapseBoardSpace space, Player player, int number)
    {
        space.Owner = player;
        space.Number = number;
    }

    /// <summary>True when it will burst now.</summary>
    public static bool Raise(CollapseBoardSpace space)
    {
        space.Number = Math.Min(space.Number + 1, Bursting);
        return space.Number == Bursting;
    }

    /// <summary>All of them burst at once. One that was raised twice bursts twice. Gives the spaces that are hit, as often as they are.</summary>
    public static List<CollapseBoardSpace> Burst(IReadOnlyList<CollapseBoardSpace> ready)
    {
        foreach (var space in ready)
        {
            space.Owner = null;
            space.Number = 0;
        }

        return [.. ready.SelectMany(space => space.Neighbours)];
    }

    /// <summary>All that flies lands: where nothing stands something new begins, the rest changes sides. Gives those that burst next.</summary>
    public static List<CollapseBoardSpace> Land(IEnumerable<CollapseBoardSpace> hit, Player player)
    {
        var ready = new List<CollapseBoardSpace>();
        foreach (var space in hit)
        {
            if (space.Owner is null)
            {
                Place(space, player, number: 1);
                continue;
            }

            space.Owner = player;
            if (Raise(space)) ready.Add(space);
        }

        return ready;
    }

    private void Connect(CollapseBoardSpace space, int column, int row)
    {
        if (Spaces.Find(other => other.Column == space.Column + column && other.Row == space.Row + row) is { } neighbour) space.Neighbours.Add(neighbour);
    }
}
