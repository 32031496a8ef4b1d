namespace Corvane.Shared;

public static class ScreenUtil
{
    /// <summary>Pictures a second that the screen shows.</summary>
    public static int refreshRate => Services.Desktop.RefreshRate;

    /// <summary>The part of the playfield that nothing covers: on a desktop all of it.</summary>
    public static Rect safeArea => new(0, 0, Screen.Width, Screen.Height);
}
