namespace Corvane.Lumira.Astronavi;

/// <summary>Pulls the ships that overlap its trigger to its middle, the harder the nearer.</summary>
public sealed class BlackHole : Component
{
    /// <summary>The share of its reach in which a ship minds.</summary>
    private const float Throat = 0.35f;

    private CircleCollider2D reach = null!;

    /// <summary>In the middle; at the edge there is none.</summary>
    public float Force { get; set; }

    protected override void OnCreated() => reach = Get<CircleCollider2D>()!;

    protected override void OnTriggerStayed(Collider2D other)
    {
        if (other.Owner.Get<Astronave>() is not { } ship) return;
        var way = Transform.Position2D - ship.Transform.Position2D;
        var nearness = 1 - way.Length() / reach.Radius;
        if (nearness <= 0 || way == Vector2.Zero) return;
        other.Body!.AddForce(Vector2.Normalize(way) * Force * nearness);
        if (nearness > 1 - Throat) ship.Eyes.Show(Mood.Ouch);
    }
}
