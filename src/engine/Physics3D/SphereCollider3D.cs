namespace Engine;

public sealed class SphereCollider3D : Collider3D
{
    public float Radius { get; set; } = 0.5f;
}
