namespace Corvane.Lumira.Bowling;

/// <summary>A pin, which knows whether it stands. Its face looks at the ball until it falls.</summary>
public sealed class Birillo : Component
{
    private const float Dritto = 0.96f;
    private const float DistanzaMassima = 1.5f;
    private const float PupilReach = 0.045f;

    public Body3D rigid { get; set; } = null!;

    public Vector3 posizioneIniziale { get; set; }

    /// <summary>What it looks at.</summary>
    public Transform palla { get; set; } = null!;

    public MeshRenderer corpo { get; set; } = null!;
    public MeshRenderer pupille { get; set; } = null!;

    public bool IsCaduto => Owner.Active && Transform.Up.Y < Dritto;

    /// <summary>Upright and near its place. One that was pushed away neither stands nor lies.</summary>
    public bool IsInPiedi =>
        Owner.Active && Transform.Up.Y > Dritto && Vector3.Distance(Transform.Position, posizioneIniziale) <= DistanzaMassima;

    public void Ferma() => rigid.IsKinematic = true;
}
