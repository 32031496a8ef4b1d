namespace Corvane.FerrowShared;

public static class CanvasScalerExtensions
{
    /// <summary>How many pixels a unit of the canvas takes.</summary>
    public static float GetRealScaleFactor(this CanvasScaler s) => s.ScaleFor(Screen.Size);

    /// <summary>How much of the camera's world a unit of the canvas takes.</summary>
    public static float GetRealScaleFactor(this CanvasScaler s, Camera renderCamera)
    {
        var height = 2 * renderCamera.Size;
        return s.ScaleFor(new Vector2(height * renderCamera.Aspect, height));
    }

    private static float ScaleFor(this CanvasScaler s, Vector2 size)
    {
        var ratio = size / s.referenceResolution;
        return float.Lerp(ratio.X, ratio.Y, s.matchWidthOrHeight);
    }
}
