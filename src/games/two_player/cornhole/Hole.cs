namespace Corvane.Lumira.Cornhole;

/// <summary>The hole in the board.</summary>
public sealed class Hole : Component
{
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

    protected override void OnCreated() => _collider = Get<CircleCollider2D>()!;
}
