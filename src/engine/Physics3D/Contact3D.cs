namespace Engine;

/// <summary>Two solid 3D colliders touching, as seen by the one that is told.</summary>
/// <param name="Other">The collider that was hit.</param>
/// <param name="Normal">Direction from the other collider towards this one.</param>
/// <param name="RelativeVelocity">Speed of the other one as seen from this one, just before the hit.</param>
public readonly record struct Contact3D(Collider3D Own, Collider3D Other, Vector3 Point, Vector3 Normal, Vector3 RelativeVelocity)
{
    /// <summary>The object that was hit: the one with the body, or else the one with the collider.</summary>
    public SceneObject Object => Other.Body is { } body ? body.Owner : Other.Owner;

    internal Contact3D Mirrored => new(Other, Own, Point, -Normal, -RelativeVelocity);
}
