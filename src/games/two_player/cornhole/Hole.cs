namespace Corvane.Lumira.Cornhole;

/// <summary>The hole in the board. What lies half over it slips in.</summary>
public sealed class Hole : Component
{
    /// <summary>A bag whose middle is no further than this from the edge cannot hold on.</summary>
    private const float Lip = 0.35f;

    private const float Pull = 51;

    private CircleCollider2D _collider = null!;

    /// <summary>Radius of the circle that catches the middle of a bag.</summary>
    public float CatchRadius
    {
        get => _collider.Radius;
        set => _collider.Radius = value;
    }

    public SceneObject Picture { get; set; } = null!;

    public Vector2 Middle => Transform.Position2D;

    public bool Holds(Vector2 point) => Vector2.Distance(point, Middle) <= CatchRadius;

    /// <summary>How the edge speeds up a bag there.</summary>
    public Vector2 PullAt(Vector2 point)
    {
        var way = Middle - point;
        return way.Length() <= CatchRadius + Lip && way != Vector2.Zero ? Pull * Vector2.Normalize(way) : Vector2.Zero;
    }

    protected override void OnCreated() => _collider = Get<CircleCollider2D>()!;
}
