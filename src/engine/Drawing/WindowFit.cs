namespace Engine;

/// <summary>How the playfield lies in a window: centred, as large as it fits. Window pixels count from the upper left.</summary>
internal readonly struct WindowFit
{
    private readonly Matrix3x2 toPlayfield;

    public WindowFit(Vector2 windowSize)
    {
        var (width, height) = Screen.Turned ? (Screen.Height, Screen.Width) : (Screen.Width, Screen.Height);
        var scale = MathF.Min(windowSize.X / width, windowSize.Y / height);
        var (right, up) = Screen.Turned
            ? (new Vector2(0, scale), new Vector2(scale, 0))
            : (new Vector2(scale, 0), new Vector2(0, -scale));
        var origin = (windowSize - right * Screen.Width - up * Screen.Height) / 2;
        ToWindow = new Matrix3x2(right.X, right.Y, up.X, up.Y, origin.X, origin.Y);
        Matrix3x2.Invert(ToWindow, out toPlayfield);
        Window = Rect.Between(ToPlayfield(Vector2.Zero), ToPlayfield(windowSize));
    }

    /// <summary>From the playfield's pixels to the window's.</summary>
    public Matrix3x2 ToWindow { get; }

    /// <summary>The whole window in the playfield's pixels.</summary>
    public Rect Window { get; }

    public Vector2 ToPlayfield(Vector2 windowPixel) => Vector2.Transform(windowPixel, toPlayfield);
}
