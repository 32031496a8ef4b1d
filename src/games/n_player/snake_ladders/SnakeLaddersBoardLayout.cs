namespace Corvane.NPlayers.SnakeLadders;

/// <summary>One way to lay out snakes and ladders.</summary>
/// <param name="layoutID">No other layout of any board has it.</param>
/// <param name="Ways">From patch to patch: up a ladder, or down a snake.</param>
public sealed record SnakeLaddersBoardLayout(int layoutID, params (int From, int To)[] Ways)
{
    /// <summary>Five ladders, three snakes.</summary>
    public static readonly SnakeLaddersBoardLayout[] Easy =
    [
        new(1, (3, 17), (8, 22), (25, 41), (26, 43), (28, 44), (21, 4), (45, 19), (46, 32)),
        new(2, (2, 31), (7, 23), (12, 36), (16, 32), (25, 41), (30, 14), (43, 26), (44, 11)),
        new(3, (3, 20), (11, 38), (16, 32), (24, 41), (29, 46), (26, 7), (44, 12), (47, 31)),
    ];

    /// <summary>Four of each.</summary>
    public static readonly SnakeLaddersBoardLayout[] Medium =
    [
        new(4, (6, 22), (12, 28), (19, 36), (25, 42), (24, 8), (32, 16), (43, 27), (47, 15)),
        new(5, (4, 22), (10, 26), (25, 41), (27, 43), (17, 2), (36, 19), (44, 28), (47, 31)),
        new(6, (5, 22), (7, 26), (15, 36), (27, 43), (33, 17), (37, 13), (41, 24), (46, 31)),
    ];

    /// <summary>Four of each, and more of the snakes near the end. Two people always get one of these.</summary>
    public static readonly SnakeLaddersBoardLayout[] Hard =
    [
        new(7, (2, 20), (7, 23), (25, 41), (29, 43), (21, 6), (42, 26), (46, 30), (47, 18)),
        new(8, (4, 20), (7, 27), (17, 33), (21, 37), (24, 8), (34, 15), (43, 25), (45, 30)),
        new(9, (3, 29), (4, 21), (22, 38), (24, 41), (26, 10), (33, 16), (46, 30), (47, 18)),
    ];
}
