namespace Corvane.NPlayers.SlingPuck;

/// <summary>A bead of the band: clocks bounce off it.</summary>
public sealed class SlingPuckElasticNode : Component
{
    public Body2D nodeRigidbody { get; set; } = null!;

    public CircleCollider2D nodeCollider { get; set; } = null!;

    public Body2D NodeRigidbody => nodeRigidbody;

    public CircleCollider2D NodeCollider => nodeCollider;

    public Vector3 NodePosition => nodeRigidbody.Position.ToVector3();
}
