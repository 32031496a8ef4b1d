namespace Engine;

/// <summary>
/// How the playfield lies in a window: as large as the part that has to be seen fits beside the match's interface.
/// Window pixels count from the upper left.
/// </summary>
internal readonly struct WindowFit
{
    /// <summary>What the interface takes, in shares of the window's height.</summary>
    private const float RowHeight = 0.125f;
    private const float RowHeightInUprightWindow = 0.09f;
    private const float ColumnWidth = 0.25f;

    private readonly Matrix3x2 toPlayfield;

    public WindowFit(Vector2 windowSize)
    {
        var needed = Screen.Needed;
        var size = Screen.IsLying ? new Vector2(needed.Height, needed.Width) : needed.Size;
        var room = new Rect(0, 0, windowSize.X, windowSize.Y);
        if (Screen.HasInterface)
        {
            var row = windowSize.Y * (windowSize.X < windowSize.Y ? RowHeightInUprightWindow : RowHeight);
            var column = windowSize.Y * ColumnWidth;
            var belowRow = new Rect(0, row, windowSize.X, windowSize.Y - row);
            var besideColumns = new Rect(column, 0, windowSize.X - (Screen.IsForOne ? 1 : 2) * column, windowSize.Y);
            var hasColumns = !Camera.ViewsFillWindow && ScaleIn(besideColumns, size) > ScaleIn(belowRow, size);
            (Interface, room) = hasColumns ? (InterfacePlace.Columns, besideColumns) : (InterfacePlace.Row, belowRow);
        }

        Scale = ScaleIn(room, size);
        var (right, up) = Screen.IsLying
            ? (new Vector2(0, Scale), new Vector2(Scale, 0))
            : (new Vector2(Scale, 0), new Vector2(0, -Scale));
        var origin = room.Center - right * needed.Center.X - up * needed.Center.Y;
        ToWindow = new Matrix3x2(right.X, right.Y, up.X, up.Y, origin.X, origin.Y);
        Matrix3x2.Invert(ToWindow, out toPlayfield);
        Window = Rect.Between(ToPlayfield(Vector2.Zero), ToPlayfield(windowSize));
        Room = Rect.Between(ToPlayfield(room.Min), ToPlayfield(room.Max));
        Field = Rect.Around(room.Center, size * Scale);
    }

    public InterfacePlace Interface { get; }

    /// <summary>Window pixels in a pixel of the playfield.</summary>
    public float Scale { get; }

    /// <summary>From the playfield's pixels to the window's.</summary>
    public Matrix3x2 ToWindow { get; }

    /// <summary>The whole window in the playfield's pixels.</summary>
    public Rect Window { get; }

    /// <summary>What of it the match's interface leaves free.</summary>
    public Rect Room { get; }

    /// <summary>The part of the playfield that has to be seen, in the window's pixels.</summary>
    public Rect Field { get; }

    public Vector2 ToPlayfield(Vector2 windowPixel) => Vector2.Transform(windowPixel, toPlayfield);

    private static float ScaleIn(Rect room, Vector2 size) => MathF.Min(room.Width / size.X, room.Height / size.Y);
}
