using Jitter2.Collision.Shapes;

namespace Engine;

public sealed class BoxCollider3D : Collider3D
{
    private Vector3 size = Vector3.One;

    public Vector3 Size
    {
        get => size;
        set
        {
            if (size == value) return;
            size = value;
            Reshape();
        }
    }

    private protected override IEnumerable<RigidBodyShape> CreateShapes() => [new BoxShape(size.X, size.Y, size.Z)];
}
