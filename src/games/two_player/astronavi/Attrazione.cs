namespace Corvane.Lumira.Astronavi;

/// <summary>Pulls the ships that overlap its trigger to its middle, the harder the nearer.</summary>
public sealed class Attrazione : Component
{
    private const float Gola = 0.35f;

    private CircleCollider2D portata = null!;

    /// <summary>The force in the middle; at the edge there is none.</summary>
    public float forza { get; set; }

    protected override void OnCreated() => portata = Get<CircleCollider2D>()!;

    protected override void OnTriggerStayed(Collider2D other)
    {
        if (other.Owner.Get<Astronave>() is not { } nave) return;
        var via = Transform.Position2D - nave.Transform.Position2D;
        var vicinanza = 1 - via.Length() / portata.Radius;
        if (vicinanza <= 0 || via == Vector2.Zero) return;
        other.Body!.AddForce(Vector2.Normalize(via) * forza * vicinanza);
        if (vicinanza > 1 - Gola) nave.occhi.Show(Mood.Ouch);
    }
}
