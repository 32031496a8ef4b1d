namespace Engine;

/// <summary>What a ray or a cast shape met.</summary>
public readonly record struct Hit2D(Collider2D Collider, Vector2 Point, Vector2 Normal, float Distance)
{
    public SceneObject Object => Collider.Body is { } body ? body.Owner : Collider.Owner;
}
