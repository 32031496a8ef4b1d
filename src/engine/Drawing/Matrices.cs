using SkiaSharp;

namespace Engine;

internal static class Matrices
{
    private const float Noise = 1e-5f;

    /// <summary>What a matrix does to the plane z = 0, perspective included.</summary>
    public static SKMatrix PlaneToSkia(this in Matrix4x4 m) => new(m.M11, m.M21, m.M41, m.M12, m.M22, m.M42, m.M14, m.M24, m.M44);

    /// <summary>What is upright appears on its side.</summary>
    public static bool IsQuarterTurn(this in SKMatrix m) =>
        MathF.Abs(m.ScaleX) + MathF.Abs(m.ScaleY) < Noise * (MathF.Abs(m.SkewX) + MathF.Abs(m.SkewY));

    /// <summary>Without the traces of slant that calculating leaves, for which Skia would take a much slower way.</summary>
    public static SKMatrix Straightened(this SKMatrix m)
    {
        if (MathF.Abs(m.SkewX) + MathF.Abs(m.SkewY) < Noise * (MathF.Abs(m.ScaleX) + MathF.Abs(m.ScaleY))) (m.SkewX, m.SkewY) = (0, 0);
        return m;
    }

    /// <summary>The axis-aligned rectangle around one that lies in the plane z = 0 of its object.</summary>
    public static Rect Around(this in Matrix4x4 m, Rect rect)
    {
        var center = Vector3.Transform(new Vector3(rect.Center, 0), m);
        var size = new Vector2(
            MathF.Abs(m.M11) * rect.Width + MathF.Abs(m.M21) * rect.Height,
            MathF.Abs(m.M12) * rect.Width + MathF.Abs(m.M22) * rect.Height);
        return Rect.Around(center.AsVector2(), size);
    }
}
