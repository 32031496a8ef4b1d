namespace Corvane.Lumira.RedHands;

/// <summary>Joins a paw to its cat, however far that goes.</summary>
public sealed class Arm : Component
{
    /// <summary>Its shade and its light side, each with its way from the middle.</summary>
    public (LineRenderer Line, Vector3 Shift)[] Layers { get; set; } = [];

    public Transform Shoulder { get; set; } = null!;

    public Transform Paw { get; set; } = null!;

    protected override void OnLateFrame()
    {
        foreach (var (line, shift) in Layers) line.SetPoints(Shoulder.Position + shift, Paw.Position + shift);
    }
}
