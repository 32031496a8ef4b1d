namespace Engine;

/// <summary>Two solid colliders touching, as seen by the one that is told.</summary>
/// <param name="Other">The collider that was hit.</param>
/// <param name="Point">The first point of contact.</param>
/// <param name="Normal">Direction from the other collider towards this one.</param>
/// <param name="RelativeVelocity">Speed of the other one as seen from this one, just before the hit.</param>
public readonly record struct Contact2D(Collider2D Own, Collider2D Other, Vector2 Point, Vector2 Normal, Vector2 RelativeVelocity)
{
    /// <summary>The object that was hit: the one with the body, or else the one with the collider.</summary>
    public SceneObject Object => Other.Body is { } body ? body.Owner : Other.Owner;
}
