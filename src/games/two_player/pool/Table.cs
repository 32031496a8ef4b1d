namespace Corvane.Lumira.Pool;

/// <summary>The table's measures, around its middle.</summary>
internal static class Table
{
    public const float HalfWidth = 7.4f;
    public const float HalfLength = 16.55f;
    public const float BallRadius = 1;

    /// <summary>From the middle to where the white ball starts, and to the first ball of the rack on the other side.</summary>
    public const float Spot = HalfLength / 2;

    /// <summary>The pockets of one quarter: in the corner, and in the middle of the long side.</summary>
    public static readonly Vector2 Corner = new(8, 17.15f);
    public static readonly Vector2 Middle = new(8.6f, 0);

    /// <summary>A ball falls whose middle is nearer to that of a pocket.</summary>
    public const float CornerReach = 3.1f;
    public const float MiddleReach = 2.3f;

    /// <summary>Half the gap between the cushions at a middle pocket. The corners need none, as the pockets cover them.</summary>
    private const float HalfMouth = 2.2f;

    /// <summary>Cushions grow that much longer towards their back, which leads a ball into the pocket.</summary>
    private const float Funnel = 0.6f;
    private const float CushionDepth = 1.2f;

    /// <summary>Two of the six cushions: behind the upper end, and the upper part of the right side.</summary>
    private static readonly Vector2[][] Cushions =
    [
        Cushion(new(HalfWidth, HalfLength), new(-HalfWidth, HalfLength)),
        Cushion(new(HalfWidth, HalfMouth), new(HalfWidth, HalfLength)),
    ];

    public static IEnumerable<Vector2> Pockets =>
    [
        Corner, Corner * new Vector2(-1, 1), Corner * new Vector2(1, -1), -Corner, Middle, -Middle,
    ];

    public static Vector2[][] Outlines =>
    [
        Cushions[0],
        Flip(Cushions[0], 1, -1),
        Cushions[1],
        Flip(Cushions[1], -1, 1),
        Flip(Cushions[1], 1, -1),
        Flip(Cushions[1], -1, -1),
    ];

    /// <summary>From a pocket to the head of whoever holds it open: beyond the short side, or on the rail of the long one.</summary>
    public static Vector2 WayFrom(Vector2 pocket) =>
        pocket.Y == 0 ? new Vector2(0, MathF.Sign(pocket.X)) : Vector2.Normalize(new Vector2(0.25f * MathF.Sign(pocket.X), MathF.Sign(pocket.Y)));

    /// <param name="from">The table lies to the left of the way to the other end.</param>
    private static Vector2[] Cushion(Vector2 from, Vector2 to)
    {
        var along = Vector2.Normalize(to - from);
        var back = CushionDepth * new Vector2(along.Y, -along.X);
        return [from, to, to + back + Funnel * along, from + back - Funnel * along];
    }

    private static Vector2[] Flip(Vector2[] outline, int x, int y) => Array.ConvertAll(outline, point => point * new Vector2(x, y));
}
