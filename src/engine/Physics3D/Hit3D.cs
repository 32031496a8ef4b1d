namespace Engine;

/// <summary>What a ray met.</summary>
public readonly record struct Hit3D(Collider3D Collider, Vector3 Point, float Distance)
{
    public SceneObject Object => Collider.Body is { } body ? body.Owner : Collider.Owner;
}
