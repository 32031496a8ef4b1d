namespace Engine;

/// <summary>
/// How far away something seems to whoever goes to it with direction keys. Left and right stay in their row. Up and down leave
/// it, if need be for what lies far aside: so there is a way to everything.
/// </summary>
internal static class HopDistance
{
    /// <summary>How much a way may rise, in shares of its width, for whoever stays in their row to get there.</summary>
    private const float Slope = 0.84f;

    /// <summary>What lies aside of a row seems that many times as far from it.</summary>
    private const float Aside = 3;

    /// <summary>What is hardly higher or lower, in the playfield's pixels, belongs to the same row.</summary>
    private const float RowHeight = 20;

    /// <summary>The same in a menu, whose buttons are larger than many a game's choices.</summary>
    private const float MenuRowHeight = 60;

    /// <summary>Longer than any way that leads straight ahead.</summary>
    private const float Detour = 10_000;

    /// <summary>Infinity if the direction doesn't lead there.</summary>
    /// <param name="way">From here to there, as whoever looks at the window sees it. So is the direction.</param>
    public static float Of(Vector2 way, Vector2 direction) =>
        MathF.Abs(direction.Y) < 0.5f ? Ahead(way, direction) : Anywhere(way, direction);

    /// <summary>How far something seems in a menu. Left and right lead to the same row first, up and down to what is nearest.</summary>
    public static float InMenu(Vector2 way, Vector2 direction)
    {
        var isInRow = MathF.Abs(way.Y) < MenuRowHeight;
        if (direction.Y == 0) return Ahead(way, direction) + (isInRow ? 0 : Detour);
        return isInRow || way.Y * direction.Y < 0 ? float.PositiveInfinity : way.Length();
    }

    /// <summary>How far away something seems to whoever stays in their row or column.</summary>
    public static float Ahead(Vector2 way, Vector2 direction)
    {
        var (ahead, aside) = Split(way, direction);
        return ahead >= 1 && aside < Slope * ahead ? new Vector2(ahead, Aside * aside).Length() : float.PositiveInfinity;
    }

    /// <summary>How far away something seems to whoever leaves their row if need be.</summary>
    public static float Anywhere(Vector2 way, Vector2 direction)
    {
        var (ahead, aside) = Split(way, direction);
        if (ahead >= 1 && Slope * aside <= ahead) return way.Length();
        return ahead < RowHeight ? float.PositiveInfinity : Detour + way.Length();
    }

    private static (float Ahead, float Aside) Split(Vector2 way, Vector2 direction) =>
        (Vector2.Dot(way, direction), MathF.Abs(Vector2.Cross(way, direction)));
}
