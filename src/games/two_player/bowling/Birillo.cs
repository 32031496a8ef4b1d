namespace Corvane.Lumira.Bowling;

/// <summary>A pin, which knows whether it stands. It looks at the ball until that knocks it down.</summary>
public sealed class Birillo : Component
{
    private const float Dritto = 0.96f;
    private const float DistanzaMassima = 1.5f;
    private const float AmpiezzaSguardo = 0.03f;

    public Body3D rigid { get; set; } = null!;

    public Vector3 posizioneIniziale { get; set; }

    public Transform palla { get; set; } = null!;

    public MeshRenderer corpo { get; set; } = null!;

    public MeshRenderer pupille { get; set; } = null!;

    public bool IsCaduto => Owner.Active && Transform.Up.Y < Dritto;

    /// <summary>Upright and near its place. One that was pushed away neither stands nor lies.</summary>
    public bool IsInPiedi =>
        Owner.Active && Transform.Up.Y > Dritto && Vector3.Distance(Transform.Position, posizioneIniziale) <= DistanzaMassima;

    protected override void OnFrame()
    {
        var caduto = IsCaduto;
        corpo.Mesh = caduto ? Toys.PinWithoutEyes : Toys.Pin;
        pupille.Mesh = caduto ? Toys.ClosedEyes : Toys.Pupils;
        pupille.Transform.LocalPosition = caduto ? Vector3.Zero : Sguardo();
    }

    /// <summary>The pin faces the viewer, so that what is farther away appears above it.</summary>
    private Vector3 Sguardo()
    {
        var verso = Vector3.Transform(palla.Position - Transform.Position, Quaternion.Conjugate(Transform.Rotation));
        return Toys.OnFace(AmpiezzaSguardo * Vector2.Normalize(new Vector2(verso.X, verso.Z)));
    }
}
