namespace Corvane.Lumira.Bowling;

/// <summary>The face of a bird that stands about. It looks at the viewer, and its eyes at the ball.</summary>
public sealed class Goose : Component
{
    private const float GazeWidth = 0.03f;

    /// <summary>How far the face may bend towards the foot and to the top.</summary>
    private static readonly Vector2 FaceTilts = new(-0.2f, 1.3f);

    public Transform Ball { get; set; } = null!;

    public Transform Viewer { get; set; } = null!;

    /// <summary>Sits in the middle of the head.</summary>
    public MeshRenderer Face { get; set; } = null!;

    public SceneObject Pupils { get; set; } = null!;

    /// <summary>Otherwise its eyes are squeezed shut.</summary>
    public bool IsAwake { get; set; } = true;

    protected override void OnLateFrame()
    {
        var toViewer = Vector3.Transform(-Viewer.Forward, Quaternion.Conjugate(Transform.Rotation));
        var turn = MathF.Atan2(-toViewer.X, -toViewer.Z);
        var tilt = Math.Clamp(MathF.Asin(Math.Clamp(toViewer.Y, -1, 1)), FaceTilts.X, FaceTilts.Y);
        Face.Transform.LocalRotation = Quaternion.CreateFromYawPitchRoll(turn, tilt, 0);
        Face.Mesh = IsAwake ? GooseShape.OpenFace : GooseShape.ClosedFace;
        Pupils.Active = IsAwake;
        if (!IsAwake) return;
        var toBall = Face.Transform.ToLocal(Ball.Position).ToVector2();
        Pupils.Transform.LocalPosition = new Vector3(GazeWidth * Vector2.Normalize(toBall), 0);
    }
}
