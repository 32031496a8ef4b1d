using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Collapse;

/// <summary>The computer's rules for blue. The first that knows a move decides.</summary>
public sealed class CollapseCPU(CollapseBoard board, Difficulty difficulty)
{
    private const int InnerNeighbours = 4;

    /// <summary>In the middle of the board, away from red.</summary>
    public CollapseBoardSpace SortFirstBoardSpaceToPlay()
    {
        var red = board.Spaces.Find(space => space.Owner == Player.RED);
        var free = board.Spaces.FindAll(space => space != red && space.Owner is null && red?.Neighbours.Contains(space) != true);
        return TarselFramework.RandomElemento(free.FindAll(space => space.Neighbours.Count == InnerNeighbours)) ?? TarselFramework.RandomElemento(free)!;
    }

    public CollapseBoardSpace SelectBoardSpaceToPlay()
    {
        var own = board.Spaces.FindAll(space => space.Owner == Player.BLUE);
        return difficulty switch
        {
            Difficulty.Easy => Highest(own),
            Difficulty.Medium => Strike(own) ?? Grow(own),
            _ => Strike(own) ?? Grow(own.FindAll(space => TouchesRed(space, atLeast: 1))) ?? Grow(own),
        }
        ?? TarselFramework.RandomElemento(own)!;
    }

    /// <summary>How many others about to burst would go with it.</summary>
    private static int GetTotalNumberOf3PiecesConnected(CollapseBoardSpace space)
    {
        var chain = new HashSet<CollapseBoardSpace> { space };
        var open = new Queue<CollapseBoardSpace>(chain);
        while (open.TryDequeue(out var next))
        {
            foreach (var neighbour in next.Neighbours.Where(neighbour => neighbour.Number == CollapseBoard.AboutToBurst))
            {
                if (chain.Add(neighbour)) open.Enqueue(neighbour);
            }
        }

        return chain.Count - 1;
    }

    private static bool TouchesRed(CollapseBoardSpace space, int atLeast) =>
        space.Neighbours.Exists(neighbour => neighbour.Owner == Player.RED && neighbour.Number >= atLeast);

    /// <summary>Bursts next to a red one that is about to.</summary>
    private static CollapseBoardSpace? Strike(List<CollapseBoardSpace> own) =>
        own.FindAll(space => space.Number == CollapseBoard.AboutToBurst && TouchesRed(space, CollapseBoard.AboutToBurst)).MaxBy(GetTotalNumberOf3PiecesConnected);

    /// <summary>Raises what is not in danger.</summary>
    private static CollapseBoardSpace? Grow(List<CollapseBoardSpace> own) =>
        Highest(own.FindAll(space => space.Number != CollapseBoard.AboutToBurst && !TouchesRed(space, CollapseBoard.AboutToBurst)));

    private static CollapseBoardSpace? Highest(List<CollapseBoardSpace> spaces) => spaces.MaxBy(space => space.Number);
}
