namespace Corvane.FerrowShared;

/// <summary>Places on a canvas, seen from its middle, and the edges and turns of its elements.</summary>
public static class CanvasExtensions
{
    /// <summary>Where a point of the world is seen by a camera; the main one when none is given.</summary>
    public static Vector3 WorldToCanvasPosition(this Canvas canvas, Vector3 position, Camera? camera = null) =>
        canvas.ViewportToCanvasPosition((camera.OrNone() ?? Camera.Main!).WorldToViewport(position));

    public static Vector2 ScreenToCanvasPosition(this Canvas canvas, Vector2 screenPosition) =>
        canvas.ViewportToCanvasPosition(screenPosition / Screen.Size).ToVector2();

    public static Vector3 ScreenToCanvasPosition(this Canvas canvas, Vector3 screenPosition) =>
        canvas.ViewportToCanvasPosition(screenPosition.ToVector2() / Screen.Size);

    public static Vector3 ViewportToCanvasPosition(this Canvas canvas, Vector2 viewportPosition) =>
        new((viewportPosition - new Vector2(0.5f)) * canvas.Rect().Size, 0);

    public static Vector3 ViewportToCanvasPosition(this Canvas canvas, Vector3 viewportPosition) =>
        canvas.ViewportToCanvasPosition(viewportPosition.ToVector2());

    public static bool ContainsPoint(this RectTransform r, Vector3 p) => r.ContainsPointWithLeniency(p, 0);

    /// <summary>Counts as larger by that share of its size on every side.</summary>
    public static bool ContainsPointWithLeniency(this RectTransform r, Vector3 p, float leniencyRatio)
    {
        var rect = WorldRect(r);
        return rect.Extended(rect.Width * leniencyRatio, rect.Height * leniencyRatio).Contains(p.ToVector2());
    }

    /// <summary>Height of the element's top edge in another one's units.</summary>
    public static float TopYInAncestor(this RectTransform rect, RectTransform ancestor) =>
        ancestor.ToLocal(rect.ToWorld(new Vector3(0, rect.Rect.Top, 0))).Y;

    public static float WorldBottomY(this RectTransform r) => WorldRect(r).Y;

    public static float WorldTopY(this RectTransform r) => WorldRect(r).Top;

    public static float WorldLeftX(this RectTransform r) => WorldRect(r).X;

    public static float WorldRightX(this RectTransform r) => WorldRect(r).Right;

    /// <summary>Stands it on its head, or up again.</summary>
    public static void Rotate180(this RectTransform rt) => rt.LocalScale *= new Vector3(-1, -1, 1);

    public static void RotateClockwise(this RectTransform rt, float rotationAmount = 90) => rt.RotateCounterClockwise(-rotationAmount);

    public static void RotateCounterClockwise(this RectTransform rt, float rotationAmount = 90) =>
        rt.LocalRotation *= Rotations.AroundZ(rotationAmount);

    /// <summary>Makes it larger by these amounts on both sides.</summary>
    public static void Extend(this ref Rect rect, float xAmount, float yAmount) => rect = rect.Extended(xAmount, yAmount);

    public static Rect Extended(this Rect rect, float xAmount, float yAmount) =>
        new(rect.X - xAmount, rect.Y - yAmount, rect.Width + 2 * xAmount, rect.Height + 2 * yAmount);

    /// <summary>From corner to opposite corner, whichever way the element is turned.</summary>
    private static Rect WorldRect(RectTransform r)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        r.GetWorldCorners(corners);
        return Rect.Between(new Vector2(corners[0].X, corners[0].Y), new Vector2(corners[2].X, corners[2].Y));
    }
}
