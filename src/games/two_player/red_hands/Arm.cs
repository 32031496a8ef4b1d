namespace Corvane.Lumira.RedHands;

/// <summary>Joins a paw to its cat, however far that goes.</summary>
public sealed class Arm : Component
{
    /// <summary>Its shadow, its lip and itself.</summary>
    public LineRenderer[] Layers { get; set; } = [];

    public Transform Shoulder { get; set; } = null!;

    public Transform Paw { get; set; } = null!;

    protected override void OnLateFrame()
    {
        foreach (var line in Layers) line.SetPoints(Shoulder.Position, Paw.Position);
    }
}
