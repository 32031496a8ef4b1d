/*
 * Small helpers that take a vector by value and return a new one, so the caller's own stays as it
 * is and the result has to be used. The With methods replace parts and the Add methods shift them,
 * leaving the other parts alone. The rest gives ratios, text through Utils.AsString and rotations.
 * LerpXYZ holds each axis's share between 0 and 1, so it doesn't go past either end: a share of
 * 1.5 on x stops at b's x.
 */
namespace Corvane.FerrowShared;

/// <summary>Copies of vectors with something changed.</summary>
public static class VectorExtensions
{
    /// <summary>
    /// One value for both X and Y, with Z kept: (1, 2, 3) with 5 gives (5, 5, 3).
    /// </summary>
    public static Vector3 WithXY(this Vector3 v, float value) => new(value, value, v.Z);

    public static Vector3 WithXY(this Vector3 v, float xValue, float yValue) => new(xValue, yValue, v.Z);

    public static Vector3 WithX(this Vector3 v, float value) => v with { X = value };

    public static Vector3 WithY(this Vector3 v, float value) => v with { Y = value };

    public static Vector3 WithZ(this Vector3 v, float value) => v with { Z = value };

    public static Vector3 AddX(this Vector3 v, float value) => v with { X = v.X + value };

    public static Vector3 AddY(this Vector3 v, float value) => v with { Y = v.Y + value };

    public static Vector3 AddZ(this Vector3 v, float value) => v with { Z = v.Z + value };

    public static Vector2 WithX(this Vector2 v, float value) => v with { X = value };

    public static Vector2 WithY(this Vector2 v, float value) => v with { Y = value };

    /// <summary>
    /// Lifts the flat vector into three dimensions; there is no old Z to replace.
    /// </summary>
    public static Vector3 WithZ(this Vector2 v, float zValue) => new(v, zValue);

    public static Vector2 AddX(this Vector2 v, float value) => v with { X = v.X + value };

    public static Vector2 AddY(this Vector2 v, float value) => v with { Y = v.Y + value };

    /// <summary>
    /// The vector made from one number has it in both parts, so X and Y shift alike.
    /// </summary>
    public static Vector2 AddXY(this Vector2 v, float value) => v + new Vector2(value);

    public static Vector2Int AddX(this Vector2Int v, int value) => v with { X = v.X + value };

    public static Vector2Int AddY(this Vector2Int v, int value) => v with { Y = v.Y + value };

    public static Vector2Int WithSwappedXY(this Vector2Int v) => new(v.Y, v.X);

    /// <summary>
    /// (4, 2) gives 0.5. These are floats, so an X of 0 doesn't throw but gives infinity, or NaN
    /// when Y is 0 too.
    /// </summary>
    public static float RatioYOverX(this Vector2 v) => v.Y / v.X;

    /// <summary>
    /// Z plays no part in the ratio.
    /// </summary>
    public static float RatioYOverX(this Vector3 v) => v.Y / v.X;

    /// <summary>
    /// The inverse of the ratio above, so here Y is the part that must not be 0 for a finite
    /// result: (4, 2) gives 2.
    /// </summary>
    public static float RatioXOverY(this Vector2 v) => v.X / v.Y;

    public static float RatioXOverY(this Vector3 v) => v.X / v.Y;

    public static string AsString(this Vector2 v) => Utils.AsString(v);

    public static string AsString(this Vector3 v) => Utils.AsString(v);

    public static string AsString(this Vector2Int v) => Utils.AsString(v);

    public static string AsString(this Vector3Int v) => Utils.AsString(v);

    /// <summary>The turn in the picture plane that brings the x axis onto the direction, and some degrees more.</summary>
    public static Quaternion GetRotation(this Vector2 dir, float angleOff) => Rotations.AroundZ(Rotations.Of(dir) + angleOff);

    /// <summary>
    /// Drops Z and uses the flat version, so only the direction within the picture plane counts.
    /// </summary>
    public static Quaternion GetRotation(this Vector3 dir, float angleOff) => dir.ToVector2().GetRotation(angleOff);

    /// <summary>Goes a share of the way from one to another, of its own for each axis.</summary>
    public static Vector3 LerpXYZ(Vector3 a, Vector3 b, float x, float y, float z) =>
        a + (b - a) * Vector3.Clamp(new Vector3(x, y, z), Vector3.Zero, Vector3.One);
}
