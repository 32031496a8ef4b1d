namespace Corvane.NPlayers.SnakeLadders;

/// <summary>One way to lay out snakes and ladders.</summary>
/// <param name="layoutID">No other layout of any board has it.</param>
/// <param name="Ways">From patch to patch: up a ladder, or down a snake.</param>
public sealed record SnakeLaddersBoardLayout(int layoutID, params (int From, int To)[] Ways)
{
    /// <summary>Five ladders, three snakes.</summary>
    public static readonly SnakeLaddersBoardLayout[] Easy =
    [
        new(1, (2, 15), (7, 20), (16, 21), (23, 39), (32, 44), (43, 31), (45, 28), (47, 24)),
        new(2, (6, 17), (11, 23), (12, 25), (22, 41), (40, 45), (29, 3), (46, 26), (47, 36)),
        new(3, (4, 15), (13, 24), (14, 26), (20, 39), (31, 42), (16, 6), (45, 30), (47, 25)),
    ];

    /// <summary>Four of each.</summary>
    public static readonly SnakeLaddersBoardLayout[] Medium =
    [
        new(4, (8, 19), (14, 23), (22, 39), (25, 38), (21, 10), (42, 20), (43, 32), (45, 33)),
        new(5, (2, 14), (7, 20), (10, 21), (19, 42), (45, 34), (38, 24), (40, 29), (47, 36)),
        new(6, (3, 23), (6, 17), (30, 41), (38, 47), (28, 4), (26, 13), (33, 19), (45, 34)),
    ];

    /// <summary>Four ladders, five snakes.</summary>
    public static readonly SnakeLaddersBoardLayout[] Hard =
    [
        new(7, (2, 23), (29, 45), (31, 44), (39, 46), (21, 9), (20, 7), (28, 15), (30, 18), (47, 36)),
        new(8, (10, 25), (30, 42), (32, 41), (33, 40), (13, 3), (28, 4), (19, 7), (29, 8), (47, 36)),
        new(9, (9, 20), (10, 27), (19, 31), (40, 45), (23, 2), (35, 13), (43, 32), (38, 25), (47, 33)),
    ];
}
