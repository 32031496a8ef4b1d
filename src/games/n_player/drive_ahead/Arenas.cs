namespace Corvane.NPlayers.DriveAhead;

/// <summary>The places of the half-built house.</summary>
internal static class Arenas
{
    public static readonly ArenaPlan[] All =
    [
        new("Ground floor")
        {
            Start = new Vector2(-5, -2.2f),
            Floors = [new Floor(0, Palette.Sun, [new(-7.6f, -2.2f), new(-2, -2.2f), new(0, -1.7f), new(2, -2.2f), new(7.6f, -2.2f)], 0.7f) { Rounding = 1.2f }],
        },
        new("Cellar")
        {
            Start = new Vector2(-4, -2.6f),
            Floors = [new Floor(0, Palette.Steel, [new(-9.4f, 3), new(-8.6f, 0), new(-6.5f, -2.6f), new(6.5f, -2.6f), new(8.6f, 0), new(9.4f, 3)], 1.5f) { Rounding = 2.2f }],
        },
        new("Roof")
        {
            Start = new Vector2(-4.6f, -1.95f),
            Floors = [new Floor(0, Palette.Tangerine, [new(-7.8f, -2.4f), new(-6.9f, -3), new(0, -0.4f), new(6.9f, -3), new(7.8f, -2.4f)], 0.7f) { Rounding = 1 }],
        },
        new("Landing")
        {
            Start = new Vector2(-6.6f, -2.8f),
            Floors = [new Floor(0, Palette.Sun, [new(-9.2f, 1), new(-8.4f, -2.8f), new(-5, -2.8f), new(-2.4f, -1), new(2.4f, -1), new(5, -2.8f), new(8.4f, -2.8f), new(9.2f, 1)], 0.7f) { Rounding = 1 }],
        },
    ];
}
