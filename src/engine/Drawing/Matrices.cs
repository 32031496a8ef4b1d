using SkiaSharp;

namespace Engine;

internal static class Matrices
{
    /// <summary>What a matrix does to the plane z = 0, perspective included.</summary>
    public static SKMatrix PlaneToSkia(this in Matrix4x4 m) => new(m.M11, m.M21, m.M41, m.M12, m.M22, m.M42, m.M14, m.M24, m.M44);

    /// <summary>The axis-aligned rectangle around one that lies in the plane z = 0 of its object.</summary>
    public static Rect Around(this in Matrix4x4 m, Rect rect)
    {
        var center = Vector3.Transform(new Vector3(rect.Center, 0), m);
        var size = new Vector2(
            MathF.Abs(m.M11) * rect.Width + MathF.Abs(m.M21) * rect.Height,
            MathF.Abs(m.M12) * rect.Width + MathF.Abs(m.M22) * rect.Height);
        return Rect.Around(new Vector2(center.X, center.Y), size);
    }
}
