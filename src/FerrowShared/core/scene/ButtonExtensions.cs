namespace Corvane.FerrowShared;

public static class ButtonExtensions
{
    /// <summary>Colours the button's face, pressed or not.</summary>
    public static void SetColors(this Button button, Color color)
    {
        if (button.GetInChildren<Graphic>(includeInactive: true) is { } face) face.Color = color;
    }
}
