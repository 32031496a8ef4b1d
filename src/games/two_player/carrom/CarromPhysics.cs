namespace Corvane.Lumira.Carrom;

/// <summary>How everything on the board slides and bounces.</summary>
public sealed class CarromPhysics : Component
{
    public StrikerPhysics _strikerPhysics { get; set; }

    public PuckPhysics _puckPhysics { get; set; }

    public float _boardFriction { get; set; }

    public float _boardBounciness { get; set; }

    /// <summary>The surface of the rails.</summary>
    public Material2D _boardMaterial { get; set; } = null!;

    public void ConfigureStriker(CarromStriker striker) => striker.ConfigurePhysics(_strikerPhysics);

    public void ConfigurePuck(CarromPuck puck) => puck.ConfigurePhysics(_puckPhysics);

    public void ConfigureBoard()
    {
        _boardMaterial.Friction = _boardFriction;
        _boardMaterial.Bounce = _boardBounciness;
    }

    /// <summary>The drag between two values, for something that has lost this share of its top speed.</summary>
    public static float DragAt(float start, float complete, Curve curve, float lost) =>
        float.Lerp(start, complete, Math.Clamp(curve.Evaluate(lost), 0, 1));

    /// <summary>The share of the top speed that something has lost.</summary>
    public static float GetLostShare(float speed, float topSpeed) => topSpeed == 0 ? 0 : Math.Clamp(1 - speed / topSpeed, 0, 1);

    /// <summary>A direction of length 1, or none between two points that coincide.</summary>
    public static Vector2 Unit(Vector2 way) => way.Length() <= 1e-5f ? Vector2.Zero : Vector2.Normalize(way);
}
