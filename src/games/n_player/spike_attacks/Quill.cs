namespace Corvane.NPlayers.SpikeAttacks;

/// <summary>One of a hedgehog's quills. It is as long as the table, and shoots out until it hits a present.</summary>
public sealed class Quill : Component
{
    public const float Width = 0.5f;

    private ObstacleSpikeAttack? present;

    public SpikesController Spikes { get; set; } = null!;

    public Body2D Body { get; set; } = null!;

    public Collider2D Collider { get; set; } = null!;

    /// <summary>Where along the edge of the table it sits.</summary>
    public float Lane => Transform.LocalPosition.X;

    /// <summary>How far it gets over the table.</summary>
    public float Reach { get; private set; }

    /// <summary>The far end of its shadow.</summary>
    public Vector2[] Shadow => [new(Lane - SpikesController.LaneWidth / 2, Reach), new(Lane + SpikesController.LaneWidth / 2, Reach)];

    public void Measure(float depth, ulong presents)
    {
        var edge = Spikes.Transform;
        var hit = Physics2D.Raycast(At(0), Rotations.Direction(edge.Angle + 90), depth, presents, triggers: false);
        Reach = hit?.Distance ?? depth;
        present = hit?.Collider.Owner.Get<ObstacleSpikeAttack>();
    }

    /// <summary>Somebody round who stands there is in its way.</summary>
    /// <param name="place">As the edge of the table sees it.</param>
    public bool Hits(Vector2 place, float radius) => MathF.Abs(place.X - Lane) < radius + Width / 2 && place.Y - radius < Reach;

    /// <summary>It pricks while it shoots out, and then stands like a fence.</summary>
    public void SetSharp(bool value)
    {
        Body.Simulated = true;
        Collider.IsTrigger = value;
    }

    /// <summary>The next strike begins at the edge of the table again.</summary>
    public void Rest()
    {
        Body.Simulated = false;
        Body.Position = At(0);
    }

    /// <summary>To be called in each physics step while it moves.</summary>
    public void MoveTo(float distance)
    {
        Body.MovePosition(At(MathF.Min(distance, Reach)));
        if (distance >= Reach) present?.Hit(At(Reach));
    }

    private Vector2 At(float distance) => Spikes.Transform.ToWorld(new Vector3(Lane, distance, 0)).ToVector2();
}
