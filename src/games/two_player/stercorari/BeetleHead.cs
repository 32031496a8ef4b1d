namespace Corvane.Lumira.Stercorari;

/// <summary>A beetle's head. It stays upright in front of the body, and leans away from the ball.</summary>
public sealed class BeetleHead : Component
{
    private const float Distance = 0.38f;
    private const float LargestLean = 12;
    private const float Quickness = 8;

    public Transform Body { get; set; } = null!;

    public Eyes Eyes { get; set; } = null!;

    protected override void OnLateFrame()
    {
        Transform.LocalPosition = (Distance * Rotations.Direction(Body.LocalAngle + 90)).ToVector3();
        var way = Rotations.Turn(Eyes.Target!.Position2D - Transform.Position2D, -StaysUpright.AngleOf(Transform));
        var lean = way == Vector2.Zero ? 0 : LargestLean * Vector2.Normalize(way).X;
        Transform.LocalAngle += Rotations.Difference(Transform.LocalAngle, lean) * MathF.Min(1, Quickness * Clock.Delta);
    }
}
