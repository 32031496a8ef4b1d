namespace Corvane.Lumira.Bowling;

/// <summary>A pin, which knows whether it stands. It looks at the ball until that knocks it down, and its face at the viewer.</summary>
public sealed class Pin : Component
{
    private const float Upright = 0.96f;
    private const float FarthestFromPlace = 1.5f;
    private const float GazeWidth = 0.03f;

    /// <summary>How far the face may bend towards the pin's foot and to its top.</summary>
    private static readonly Vector2 FaceTilts = new(-0.2f, 1.3f);

    public Body3D Body { get; set; } = null!;

    /// <summary>Where it stands when a frame begins.</summary>
    public Vector3 StartPlace { get; set; }

    public Transform Ball { get; set; } = null!;

    public Transform Viewer { get; set; } = null!;

    /// <summary>Sits in the middle of the head.</summary>
    public MeshRenderer Face { get; set; } = null!;

    public SceneObject Pupils { get; set; } = null!;

    public bool IsCaduto => Owner.Active && Transform.Up.Y < Upright;

    /// <summary>Upright and near its place. One that was pushed away neither stands nor lies.</summary>
    public bool IsInPiedi =>
        Owner.Active && Transform.Up.Y > Upright && Vector3.Distance(Transform.Position, StartPlace) <= FarthestFromPlace;

    protected override void OnFrame()
    {
        var toViewer = Vector3.Transform(-Viewer.Forward, Quaternion.Conjugate(Transform.Rotation));
        var turn = MathF.Atan2(-toViewer.X, -toViewer.Z);
        var tilt = Math.Clamp(MathF.Asin(Math.Clamp(toViewer.Y, -1, 1)), FaceTilts.X, FaceTilts.Y);
        Face.Transform.LocalRotation = Quaternion.CreateFromYawPitchRoll(turn, tilt, 0);

        var isAwake = !IsCaduto;
        Face.Mesh = isAwake ? PinShape.OpenFace : PinShape.ClosedFace;
        Pupils.Active = isAwake;
        if (!isAwake) return;
        var toBall = Face.Transform.ToLocal(Ball.Position).ToVector2();
        Pupils.Transform.LocalPosition = new Vector3(GazeWidth * Vector2.Normalize(toBall), 0);
    }
}
