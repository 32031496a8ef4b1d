namespace Corvane.NPlayers.DriveAhead;

/// <summary>The places of the half-built house.</summary>
internal static class Arenas
{
    public static readonly ArenaPlan[] All =
    [
        new("Ground floor")
        {
            Place = "ground",
            Start = new Vector2(-5, -2.2f),
            Floors = [new Floor(0, Palette.Sun, [new(-8.4f, -1.2f), new(-7.2f, -2.2f), new(-2, -2.2f), new(0, -1.75f), new(2, -2.2f), new(7.2f, -2.2f), new(8.4f, -1.2f)], 0.7f) { Rounding = 0.9f }],
            BrakingWaypoints = [new(-7, 0), new(7, 0)],
            HoleWaypoints = [new(-7.8f, 0), new(7.8f, 0)],
        },
        new("Cellar")
        {
            Place = "cellar",
            Start = new Vector2(-4.5f, -2.6f),
            Floors = [new Floor(0, Palette.Steel, [new(-9.4f, 3), new(-8.6f, 0), new(-6.5f, -2.6f), new(6.5f, -2.6f), new(8.6f, 0), new(9.4f, 3)], 1.5f) { Rounding = 2.2f }],
        },
        new("Roof")
        {
            Place = "roof",
            Start = new Vector2(-4.6f, -2.2f),
            Floors = [new Floor(0, Palette.Tangerine, [new(-8.5f, -1.5f), new(-7.1f, -2.75f), new(0, -1.15f), new(7.1f, -2.75f), new(8.5f, -1.5f)], 0.7f) { Rounding = 1.1f }],
            BrakingWaypoints = [new(-7, 0), new(7, 0)],
            HoleWaypoints = [new(-7.8f, 0), new(7.8f, 0)],
        },
        new("Landing")
        {
            Place = "landing",
            Start = new Vector2(-6.8f, -2.7f),
            Floors = [new Floor(0, Palette.Sun, [new(-9.3f, 1), new(-8.6f, -2.7f), new(-5.6f, -2.7f), new(-2.2f, -1.4f), new(2.2f, -1.4f), new(5.6f, -2.7f), new(8.6f, -2.7f), new(9.3f, 1)], 0.7f) { Rounding = 1.1f }],
        },
        new("Seesaw")
        {
            Place = "seesaw",
            Start = new Vector2(-4.2f, -1.9f),
            Floors = [new Floor(0, Palette.Sun, [new(-7.9f, -1.2f), new(-6.9f, -1.9f), new(6.9f, -1.9f), new(7.9f, -1.2f)], 0.5f) { Rounding = 0.6f, Swing = 9 }],
            BrakingWaypoints = [new(-7, 0), new(7, 0)],
            HoleWaypoints = [new(-7.8f, 0), new(7.8f, 0)],
        },
        new("Crane")
        {
            Place = "crane",
            Start = new Vector2(-5.2f, -2.2f),
            Floors = [new Floor(0, Palette.Steel, [new(-8.6f, -0.9f), new(-7.2f, -2.2f), new(7.2f, -2.2f), new(8.6f, -0.9f)], 0.7f) { Rounding = 1.2f }],
            Ball = 1.35f,
            BrakingWaypoints = [new(-7, 0), new(7, 0)],
            HoleWaypoints = [new(-7.8f, 0), new(7.8f, 0)],
        },
    ];
}
