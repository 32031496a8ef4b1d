namespace Engine;

/// <summary>The smallest solid without dents around a set of points.</summary>
public sealed class HullCollider3D : Collider3D
{
    public IReadOnlyList<Vector3> Points { get; set; } = [];
}
