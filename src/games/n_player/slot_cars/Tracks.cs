namespace Corvane.NPlayers.SlotCars;

/// <summary>The tracks that lie on the table. Their points are those of a wide window's picture, from its upper left.</summary>
internal static class Tracks
{
    /// <summary>Pixels of the pictures that make a unit of the world.</summary>
    public const float PixelsPerUnit = 186;

    private const float Drift = 24;

    private static readonly Vector2 Middle = new(955, 596);

    /// <summary>An eight with the tureen in its larger half.</summary>
    private static readonly RaceTrack Eight = new()
    {
        TrackSpline = Ring(
            (1080, 308), (1320, 260), (1570, 300), (1732, 436), (1780, 604), (1732, 772), (1570, 904), (1320, 944), (1080, 898), (905, 768), (770, 606),
            (648, 466), (500, 352), (340, 312), (205, 372), (136, 500), (136, 712), (205, 842), (340, 902), (500, 862), (648, 746), (770, 606), (905, 440)),
        StartPoint = 0.35f,
        Curves = [new(0.11f, 0.23f, -Drift), new(0.655f, 0.775f, Drift)],
        Bridge = (0.83f, 0.98f),
        Tureen = At(1330, 590),
        Plate = At(398, 608),
    };

    /// <summary>A bean, around the tureen and with a bend in its back.</summary>
    private static readonly RaceTrack Bean = new()
    {
        TrackSpline = Ring(
            (300, 895), (480, 935), (900, 945), (1300, 945), (1580, 915), (1725, 800), (1770, 620), (1770, 440), (1726, 334), (1620, 290), (1514, 334),
            (1336, 506), (1230, 550), (1124, 506), (946, 334), (863, 279), (769, 261), (560, 261), (300, 312), (160, 450), (130, 620), (180, 800)),
        StartPoint = 0.14f,
        Curves = [new(0.33f, 0.46f, Drift), new(0.555f, 0.635f, -Drift), new(0.85f, 0.95f, Drift)],
        Tureen = At(620, 600),
        Plate = At(1500, 735),
    };

    public static IReadOnlyList<RaceTrack> All { get; } = [Eight, Bean];

    /// <summary>The playfield stands upright in the world, and lies on its side in the picture.</summary>
    private static Vector2 At(float x, float y) => new Vector2(y - Middle.Y, x - Middle.X) / PixelsPerUnit;

    private static SplinePath Ring(params (float X, float Y)[] points) =>
        new(points.Select(static point => At(point.X, point.Y).ToVector3()), closed: true);
}
