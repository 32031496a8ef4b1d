namespace Corvane.Lumira.Rane;

/// <summary>A spot over the pond where an insect may be.</summary>
public sealed class PosizioneMosca(Transform posizione)
{
    public Transform posizione { get; } = posizione;

    public SceneObject? mosca { get; set; }

    public bool occupata => mosca is { Active: true };
}
