namespace Corvane.NPlayers.Arkanoid;

/// <summary>
/// The layouts of blocks, alike for both sides: a figure for the most lives, # for one that never breaks.
/// </summary>
internal static class ArkanoidLayouts
{
    public static readonly string[][] All =
    [
        [
            "..1.2.1..",
            ".1.2.2.1.",
            "1.2.3.2.1",
            ".1.2.2.1.",
            "..1.2.1..",
        ],
        [
            "1..1.1..1",
            ".1.#.#.1.",
            "..2.3.2..",
            ".1.#.#.1.",
            "1..1.1..1",
        ],
        [
            "..2.1.2..",
            "1.2...2.1",
            "..#.3.#..",
            "1.2...2.1",
            "..2.1.2..",
        ],
        [
            ".1.2.2.1.",
            "..1.2.1..",
            "...1#1...",
            "..1.2.1..",
            ".1.2.2.1.",
        ],
        [
            "..1.1.1..",
            ".3.2.2.3.",
            ".1.....1.",
            ".3.2.2.3.",
            "..1.1.1..",
        ],
        [
            "...121...",
            ".1.1.1.1.",
            ".2.#.#.2.",
            ".1.1.1.1.",
            "...121...",
        ],
    ];
}
