namespace Corvane.Lumira.Pool;

/// <summary>What is painted on a ball: it rolls with it, and comes up again when the ball lies still.</summary>
public sealed class RollingFace : Component
{
    /// <summary>Share of its way back that a face makes in a frame.</summary>
    private const float Rising = 0.12f;

    /// <summary>How far from the middle the picture's plane lies, in radii.</summary>
    private const float Depth = 0.75f;

    private Vector2 last;
    private Quaternion turn = Quaternion.Identity;

    public Transform Ball { get; set; } = null!;

    /// <summary>What looks up, and what is on the other side.</summary>
    public SceneObject Front { get; set; } = null!;

    public SceneObject Back { get; set; } = null!;

    protected override void OnCreated()
    {
        last = Ball.Position2D;
        Place();
    }

    protected override void OnLateFrame()
    {
        var way = Rotations.Turn(Ball.Position2D - last, -StaysUpright.AngleOf(Transform));
        last = Ball.Position2D;
        if (way != Vector2.Zero)
        {
            var roll = Quaternion.CreateFromAxisAngle(Vector3.Normalize(new Vector3(way.Y, -way.X, 0)), way.Length() / Table.BallRadius);
            turn = Quaternion.Normalize(roll * turn);
        }
        else if (turn.W < 1)
        {
            turn = MathF.Abs(turn.W) > 0.9999f ? Quaternion.Identity : Quaternion.Slerp(turn, Quaternion.Identity, Rising);
        }
        else
        {
            return;
        }

        Place();
    }

    private void Place()
    {
        Show(Front, -Depth);
        Show(Back, Depth);
    }

    private void Show(SceneObject side, float depth)
    {
        var place = Vector3.Transform(new Vector3(0, 0, depth * Table.BallRadius), turn);
        side.Active = place.Z < 0;
        side.Transform.LocalPosition = place;
        side.Transform.LocalRotation = turn;
    }
}
