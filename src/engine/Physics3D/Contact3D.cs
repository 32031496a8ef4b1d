namespace Engine;

/// <summary>Two solid 3D colliders touching, as seen by the one that is told.</summary>
public readonly record struct Contact3D(Collider3D Own, Collider3D Other, Vector3 Point, Vector3 Normal, Vector3 RelativeVelocity)
{
    public SceneObject Object => Other.Body is { } body ? body.Owner : Other.Owner;
}
