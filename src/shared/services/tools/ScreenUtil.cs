namespace Corvane.Shared;

public static class ScreenUtil
{
    private const int UsualRefreshRate = 60;

    /// <summary>Pictures a second that the screen shows.</summary>
    public static int refreshRate
    {
        get
        {
            if (Services.Desktop.RefreshRate is > 0 and var known) return known;
            Log.Error($"The screen doesn't say how often it shows a picture: {UsualRefreshRate} are taken for granted.");
            return UsualRefreshRate;
        }
    }

    /// <summary>The part of the playfield that nothing covers: on a desktop all of it.</summary>
    public static Rect safeArea => new(0, 0, Screen.Width, Screen.Height);
}
