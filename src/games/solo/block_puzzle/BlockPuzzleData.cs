namespace Corvane.Lumira.BlockPuzzle;

/// <summary>The shapes of the pieces, which are mirrored but never turned, and the boards of hard matches.</summary>
internal static class BlockPuzzleData
{
    public static readonly PieceInfo[] Pieces =
    [
        .. Read(Difficulty.Easy, "o", "o#", "#/o", "#./o#"),
        .. Read(Difficulty.Medium, "#o#", "#/o/#", "##/o#", "#o##", "#/o/#/#", "#../#o#", "#./o./##", ".##/#o.", "#./o#/.#", ".#./#o#", "#./o#/#.", "#./.o"),
        .. Read(Difficulty.Hard, "#/#/o/#/#", "#../#../o##", "#.#/#o#", "##/o./##", ".#./#o#/.#.", "#o#/.#./.#.", "#../o##/#.."),
    ];

    public static readonly Grid[] Grids =
    [
        new(new(1, 1), new(7, 7)),
        new(new(1, 7), new(7, 1)),
        new(new(1, 4), new(7, 4)),
        new(new(4, 1), new(4, 7)),
        new(new(1, 1), new(4, 4), new(7, 7)),
        new(new(1, 7), new(4, 4), new(7, 1)),
        new(new(2, 2), new(2, 6), new(6, 2), new(6, 6)),
    ];

    private static IEnumerable<PieceInfo> Read(Difficulty difficulty, params string[] drawings) =>
        drawings.Select(drawing => PieceInfo.Read(difficulty, drawing));
}
