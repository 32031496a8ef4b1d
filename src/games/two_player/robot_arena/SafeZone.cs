namespace Corvane.Lumira.Robot;

/// <summary>A part of the mat that a blender may cover.</summary>
public sealed class SafeZone(Transform posizione)
{
    /// <summary>No blade turns there in this round.</summary>
    public bool sicura { get; set; } = true;

    public Transform posizione { get; } = posizione;
}
