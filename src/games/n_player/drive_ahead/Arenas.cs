namespace Corvane.NPlayers.DriveAhead;

/// <summary>The places of the half-built house.</summary>
internal static class Arenas
{
    public static readonly ArenaPlan[] All =
    [
        new("ground")
        {
            Start = 5,
            Floor = new Floor(Palette.Sun, [new(0, -1.75f), new(2, -2.2f), new(7.2f, -2.2f), new(8.4f, -1.2f)], 0.7f, 0.9f),
            Edge = 7,
            RunUp = 7.8f,
        },
        new("cellar")
        {
            Start = 4.5f,
            Floor = new Floor(Palette.Steel, [new(6.5f, -2.6f), new(8.6f, 0), new(9.4f, 3)], 1.5f, 2.2f),
            RunUp = 8.5f,
        },
        new("roof")
        {
            Start = 5.9f,
            Floor = new Floor(Palette.Tangerine, [new(0, -1.65f), new(4.6f, -2.6f), new(7.2f, -2.6f), new(8.5f, -1.4f)], 0.7f, 1.1f) { Storey = 2.5f },
            Edge = 7,
        },
        new("landing")
        {
            Start = 6.8f,
            Floor = new Floor(Palette.Sun, [new(2.2f, -1.4f), new(5.6f, -2.7f), new(8.6f, -2.7f), new(9.3f, 1)], 0.7f, 1.1f) { Storey = 3 },
        },
        new("seesaw")
        {
            Start = 4.2f,
            Floor = new Floor(Palette.Sun, [new(6.9f, -1.9f), new(7.9f, -1.2f)], 0.5f, 0.6f) { Swing = 9 },
            Edge = 7,
        },
        new("crane")
        {
            Start = 5.2f,
            Floor = new Floor(Palette.Steel, [new(7.2f, -2.2f), new(8.6f, -0.9f)], 0.7f, 1.2f),
            Edge = 7,
            Ball = 1.15f,
            RunUp = 7.8f,
        },
    ];
}
