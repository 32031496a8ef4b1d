using Jitter2.Collision.Shapes;

namespace Engine;

public sealed class SphereCollider3D : Collider3D
{
    private float radius = 0.5f;

    public float Radius
    {
        get => radius;
        set
        {
            if (radius == value) return;
            radius = value;
            Reshape();
        }
    }

    private protected override IEnumerable<RigidBodyShape> CreateShapes() => [new SphereShape(radius)];
}
