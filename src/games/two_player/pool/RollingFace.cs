namespace Corvane.Lumira.Pool;

/// <summary>What is painted on a ball: it rolls with it, and comes up again when the ball lies still.</summary>
public sealed class RollingFace : Component
{
    /// <summary>Share of its way back that a face makes in a frame.</summary>
    private const float Rising = 0.12f;

    /// <summary>From the ball's middle to the plane of its pictures, in radii.</summary>
    private const float Depth = 0.7f;

    private Vector2 last;
    private Quaternion turn = Quaternion.Identity;

    /// <summary>Off: it only looks up.</summary>
    public bool Rolls { get; set; } = true;

    /// <summary>What looks up.</summary>
    public SceneObject Front { get; set; } = null!;

    /// <summary>What is seen when the ball has rolled halfway round.</summary>
    public SceneObject Back { get; set; } = null!;

    protected override void OnCreated()
    {
        last = Transform.Position2D;
        Paint();
    }

    protected override void OnLateFrame()
    {
        var way = Rotations.Turn(Transform.Position2D - last, -StaysUpright.AngleOf(Transform));
        last = Transform.Position2D;
        if (!Rolls) way = Vector2.Zero;
        if (way == Vector2.Zero && turn.IsIdentity) return;
        turn = way == Vector2.Zero ? Rise() : Quaternion.Normalize(Roll(way) * turn);
        Paint();
    }

    private static Quaternion Roll(Vector2 way) =>
        Quaternion.CreateFromAxisAngle(Vector3.Normalize(new Vector3(way.Y, -way.X, 0)), way.Length() / Table.BallRadius);

    private Quaternion Rise() => MathF.Abs(turn.W) > 0.9999f ? Quaternion.Identity : Quaternion.Slerp(turn, Quaternion.Identity, Rising);

    private void Paint()
    {
        Paint(Front, -Depth);
        Paint(Back, Depth);
    }

    private void Paint(SceneObject side, float depth)
    {
        var place = Vector3.Transform(new Vector3(0, 0, depth * Table.BallRadius), turn);
        side.Active = place.Z < 0;
        side.Transform.LocalPosition = place;
        side.Transform.LocalRotation = turn;
    }
}
