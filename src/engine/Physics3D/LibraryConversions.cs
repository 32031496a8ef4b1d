using Jitter2.LinearMath;

namespace Engine;

/// <summary>Between the engine's vectors and those of the physics library.</summary>
internal static class LibraryConversions
{
    public static JVector ToLibrary(this Vector3 v) => new(v.X, v.Y, v.Z);

    public static Vector3 ToEngine(this JVector v) => new(v.X, v.Y, v.Z);

    public static JQuaternion ToLibrary(this Quaternion q) => new(q.X, q.Y, q.Z, q.W);

    public static Quaternion ToEngine(this JQuaternion q) => new(q.X, q.Y, q.Z, q.W);

    /// <summary>The turning and stretching part; the library multiplies columns where the engine multiplies rows.</summary>
    public static JMatrix ToLibrary(this Matrix4x4 m) =>
        new(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, m.M13, m.M23, m.M33);
}
