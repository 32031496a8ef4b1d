namespace Engine;

/// <summary>The world of 3D bodies.</summary>
public static class Physics3D
{
    public static readonly Vector3 DefaultGravity = new(0, -9.81f, 0);

    public static Vector3 Gravity { get; set; } = DefaultGravity;

    public static Hit3D? Raycast(Ray ray, float distance = float.PositiveInfinity, ulong mask = Physics2D.DefaultMask) => throw new NotImplementedException();

    public static List<Collider3D> OverlapSphere(Vector3 center, float radius, ulong mask = Physics2D.DefaultMask) => throw new NotImplementedException();

    public static void RestoreDefaults() => throw new NotImplementedException();
}
