namespace Corvane.NPlayers.Arkanoid;

/// <summary>
/// The layouts of blocks, alike for both sides: a figure for the most lives, # for one that never breaks.
/// </summary>
internal static class ArkanoidLayouts
{
    public static readonly string[][] All =
    [
        [
            "....1....",
            "..1.1.1..",
            "1..1.1..1",
            "..1.1.1..",
            "....1....",
        ],
        [
            "1..1.1..1",
            ".1.#.#.1.",
            "..1.2.1..",
            ".1.#.#.1.",
            "1..1.1..1",
        ],
        [
            "...1.1...",
            "1.1...1.1",
            "..#.2.#..",
            "1.1...1.1",
            "...1.1...",
        ],
        [
            ".1.....1.",
            "..1.2.1..",
            "...1#1...",
            "..1.2.1..",
            ".1.....1.",
        ],
        [
            "...1.1...",
            ".2.1.1.2.",
            ".1.....1.",
            ".2.1.1.2.",
            "...1.1...",
        ],
        [
            "....2....",
            ".1.1.1.1.",
            "...#.#...",
            ".1.1.1.1.",
            "....2....",
        ],
    ];
}
