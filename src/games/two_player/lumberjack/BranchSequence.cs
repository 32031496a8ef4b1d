namespace Corvane.Lumira.LumberjackChop;

/// <summary>Where the branches of a tree grow, one number for each piece from the bottom up.</summary>
public static class BranchSequence
{
    public const int Left = -1;
    public const int None = 0;
    public const int Right = 1;

    /// <summary>How many of the last pieces decide whether a side has enough branches for now.</summary>
    private const int Memory = 6;

    /// <summary>Neighbours never both have one, and the first three have none.</summary>
    public static List<int> Create(int count)
    {
        List<int> branches =
        [
            None, None, None, TarselFramework.RandomElemento([Left, Right]), None, TarselFramework.RandomElemento([Left, None, Right]),
        ];
        while (branches.Count < count)
        {
            var isEven = branches.Count % 2 == 0;
            branches.Add(isEven ? None : Next(branches.TakeLast(Memory).Sum()));
        }

        return branches;
    }

    private static int Next(int surplus)
    {
        var isLow = Randomness.Value < 0.5f;
        return surplus switch
        {
            >= 2 => isLow ? None : Left,
            <= -2 => isLow ? None : Right,
            _ => isLow ? Right : Left,
        };
    }
}
