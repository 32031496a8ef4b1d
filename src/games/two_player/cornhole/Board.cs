using SkiaSharp;

namespace Corvane.Lumira.Cornhole;

/// <summary>The slanted board that the bags are thrown at.</summary>
public sealed class Board : Component
{
    private const float FarAway = 100;

    private BoxCollider2D _collider = null!;

    public Hole Hole { get; set; } = null!;

    /// <summary>Where nothing holds up what lies there: beside the board and over its hole.</summary>
    internal SKPath Edges { get; private set; } = null!;

    public void Init(ControllerCornhole controller)
    {
        Hole.Picture.Transform.LocalScale = new Vector3(controller.At(controller.holeSize));
        Hole.CatchRadius = controller.At(controller.holeColliderSize);
        var place = Transform.Position2D;
        var half = _collider.Size / 2;
        using var edges = new SKPathBuilder { FillType = SKPathFillType.EvenOdd };
        edges.AddRect(new SKRect(-FarAway, -FarAway, FarAway, FarAway));
        edges.AddRect(new SKRect(place.X - half.X, place.Y - half.Y, place.X + half.X, place.Y + half.Y));
        edges.AddCircle(Hole.Middle.X, Hole.Middle.Y, Hole.CatchRadius);
        Edges = edges.Detach();
    }

    public bool Holds(Vector2 point) => _collider.Contains(point);

    protected override void OnCreated() => _collider = Get<BoxCollider2D>()!;
}
