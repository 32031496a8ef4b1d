namespace Engine;

/// <summary>How a playfield lies before those who look at the window.</summary>
public readonly record struct FieldView(bool IsWide, bool IsLying)
{
    public static FieldView Now => new(Display.IsWideForGames, Screen.IsLying);

    /// <summary>The view of a game that isn't open yet.</summary>
    /// <param name="isLandscape">It reads upright only in a window's width, so the window will be wide.</param>
    public static FieldView Of(Camera? camera, bool isLandscape)
    {
        var isWide = isLandscape || Display.IsWideForGames;
        return new FieldView(isWide, isLandscape || (isWide && camera is { LiesDown: true }));
    }

    /// <summary>A way in the playfield as whoever looks at the window sees it.</summary>
    public Vector2 Upright(Vector2 way) => IsLying ? new Vector2(way.Y, -way.X) : way;

    /// <summary>From the other side to this one, as both see it.</summary>
    public Vector2 WayHome(Side side) => (side == Side.Red ? -1 : 1) * (IsWide ? Vector2.UnitX : Vector2.UnitY);
}
