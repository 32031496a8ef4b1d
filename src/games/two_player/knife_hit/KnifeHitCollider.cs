namespace Corvane.Lumira.KnifeHit;

/// <summary>A zone that knows whether a knife is in it.</summary>
public sealed class KnifeHitCollider : Component
{
    private int triggerCount;

    public bool isColliding => triggerCount > 0;

    protected override void OnTriggerEntered(Collider2D other) => triggerCount++;

    protected override void OnTriggerLeft(Collider2D other) => triggerCount--;
}
