/// <summary>Which of the shell's canvases covers which.</summary>
internal static class CanvasOrder
{
    public const int Catalogue = 0;
    public const int Menus = 10;
    public const int Countdown = 19;

    /// <summary>What surrounds a match says what wins before it begins.</summary>
    public const int Match = 20;

    /// <summary>Says how a match ended, over everything that surrounds it.</summary>
    public const int Ending = 25;

    /// <summary>Screens that come up over the menus and over a running match.</summary>
    public const int Popups = 30;

    /// <summary>Takes all touches while nothing may be pressed.</summary>
    public const int Blocker = 40;
    public const int Cover = 50;
}
