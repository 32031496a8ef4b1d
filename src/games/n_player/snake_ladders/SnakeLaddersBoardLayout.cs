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

    /// <summary>Four of each, two of them near the end.</summary>
    public static readonly SnakeLaddersBoardLayout[] Medium =
    [
        new(4, (4, 21), (12, 24), (18, 30), (32, 43), (29, 20), (35, 23), (37, 25), (45, 34)),
        new(5, (8, 20), (10, 21), (26, 37), (27, 39), (24, 14), (30, 19), (40, 29), (44, 31)),
        new(6, (4, 15), (13, 25), (19, 30), (29, 44), (21, 8), (23, 11), (39, 28), (47, 37)),
    ];

    /// <summary>Four of each. Two people always get one of these.</summary>
    public static readonly SnakeLaddersBoardLayout[] Hard =
    [
        new(7, (7, 20), (10, 23), (25, 37), (30, 43), (24, 13), (28, 16), (35, 26), (46, 32)),
        new(8, (3, 22), (12, 24), (27, 40), (30, 41), (20, 8), (26, 11), (37, 25), (47, 35)),
        new(9, (4, 22), (12, 23), (27, 39), (31, 43), (18, 6), (20, 5), (37, 25), (45, 32)),
    ];
}
