namespace Engine;

/// <summary>Rotations from and to angles in degrees. Angles about several axes apply in the order z, x, y.</summary>
public static class Rotations
{
    private const float ToRadians = MathF.PI / 180;
    private const float ToDegrees = 180 / MathF.PI;

    public static Quaternion FromAngles(Vector3 angles) => FromAngles(angles.X, angles.Y, angles.Z);

    public static Quaternion FromAngles(float x, float y, float z) =>
        Quaternion.CreateFromYawPitchRoll(y * ToRadians, x * ToRadians, z * ToRadians);

    public static Quaternion AroundZ(float angle)
    {
        var (sin, cos) = MathF.SinCos(angle * ToRadians / 2);
        return new Quaternion(0, 0, sin, cos);
    }

    public static Quaternion Around(Vector3 axis, float angle) =>
        Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), angle * ToRadians);

    /// <summary>Each angle lies in [0, 360).</summary>
    public static Vector3 ToAngles(Quaternion q)
    {
        var sinX = 2 * (q.W * q.X - q.Y * q.Z);
        float x, y, z;
        if (MathF.Abs(sinX) > 0.99999f)
        {
            x = MathF.CopySign(90, sinX);
            y = 2 * MathF.Atan2(q.Y, q.W) * ToDegrees;
            z = 0;
        }
        else
        {
            x = MathF.Asin(sinX) * ToDegrees;
            y = MathF.Atan2(2 * (q.W * q.Y + q.X * q.Z), 1 - 2 * (q.X * q.X + q.Y * q.Y)) * ToDegrees;
            z = MathF.Atan2(2 * (q.W * q.Z + q.X * q.Y), 1 - 2 * (q.X * q.X + q.Z * q.Z)) * ToDegrees;
        }

        return new Vector3(Wrap(x), Wrap(y), Wrap(z));
    }

    public static float AngleAroundZ(Quaternion q) =>
        Wrap(MathF.Atan2(2 * (q.W * q.Z + q.X * q.Y), 1 - 2 * (q.Y * q.Y + q.Z * q.Z)) * ToDegrees);

    /// <summary>The angle in [0, 360).</summary>
    public static float Wrap(float angle)
    {
        var wrapped = angle % 360;
        if (wrapped < 0) wrapped += 360;
        return wrapped >= 360 ? 0 : wrapped;
    }

    /// <summary>The signed turn from one angle to another, the shorter way, in (-180, 180].</summary>
    public static float Difference(float from, float to)
    {
        var difference = Wrap(to - from);
        return difference > 180 ? difference - 360 : difference;
    }

    /// <summary>Angle of a direction in the picture plane, counter-clockwise from the x axis.</summary>
    public static float Of(Vector2 direction) => Wrap(MathF.Atan2(direction.Y, direction.X) * ToDegrees);

    public static Vector2 Direction(float angle)
    {
        var (sin, cos) = MathF.SinCos(angle * ToRadians);
        return new Vector2(cos, sin);
    }

    public static Vector2 Turn(Vector2 vector, float angle)
    {
        var (sin, cos) = MathF.SinCos(angle * ToRadians);
        return new Vector2(vector.X * cos - vector.Y * sin, vector.X * sin + vector.Y * cos);
    }

    /// <summary>The shortest rotation that brings one direction onto another.</summary>
    public static Quaternion FromTo(Vector3 from, Vector3 to)
    {
        if (to == Vector3.Zero || from == Vector3.Zero) return Quaternion.Identity;
        from = Vector3.Normalize(from);
        to = Vector3.Normalize(to);
        var dot = Vector3.Dot(from, to);
        if (dot < -0.99999f)
        {
            var axis = Vector3.Cross(from, MathF.Abs(from.Z) < 0.9f ? Vector3.UnitZ : Vector3.UnitX);
            return Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), MathF.PI);
        }

        var cross = Vector3.Cross(from, to);
        return Quaternion.Normalize(new Quaternion(cross, 1 + dot));
    }

    /// <summary>The rotation whose z axis points forward and whose y axis points as far up as it can.</summary>
    public static Quaternion Look(Vector3 forward, Vector3 up)
    {
        if (forward == Vector3.Zero) return Quaternion.Identity;
        var z = Vector3.Normalize(forward);
        var x = Vector3.Cross(up, z);
        if (x.LengthSquared() < 1e-10f) return FromTo(Vector3.UnitZ, forward);
        x = Vector3.Normalize(x);
        var y = Vector3.Cross(z, x);
        return Quaternion.CreateFromRotationMatrix(new Matrix4x4(
            x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, 0, 0, 0, 1));
    }
}
