using Jitter2.Collision.Shapes;

namespace Engine;

/// <summary>The smallest solid without dents around a set of points.</summary>
public sealed class HullCollider3D : Collider3D
{
    private IReadOnlyList<Vector3> points = [];

    public IReadOnlyList<Vector3> Points
    {
        get => points;
        set
        {
            points = value;
            Reshape();
        }
    }

    private protected override IEnumerable<RigidBodyShape> CreateShapes() =>
        points.Count == 0 ? [] : [new PointCloudShape(points.Select(point => point.ToLibrary()))];
}
