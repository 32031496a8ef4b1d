namespace Engine;

/// <summary>Pushes every body that overlaps its triggers, like wind or a current.</summary>
public sealed class ForceArea2D : Component
{
    public Vector2 Force { get; set; }

    protected internal override void OnTriggerEntered(Collider2D other) => other.Body?.AddForce(Force);

    protected internal override void OnTriggerStayed(Collider2D other) => other.Body?.AddForce(Force);
}
