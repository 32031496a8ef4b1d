namespace Engine;

/// <summary>The colours in which controls draw themselves.</summary>
internal static class WidgetColors
{
    public static readonly Color White = Color.White;
    public static readonly Color Ink = Color.Hex("#2A1E4B");
    public static readonly Color Shell = Color.Hex("#FFF0DA");
    public static readonly Color Sun = Color.Hex("#FFC02B");
    public static readonly Color SunLight = Color.Hex("#FFDD57");
    public static readonly Color SunLip = Color.Hex("#C06A12");
    public static readonly Color Track = Color.Hex("#E3CDB8");
    public static readonly Color KnobLip = Color.Hex("#B8977F");
}
