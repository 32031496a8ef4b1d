namespace Corvane.Lumira.Minigolf;

/// <summary>Painted on a rolling ball: it is seen only while it is on the near side.</summary>
public sealed class ArmadilloFace : Component
{
    public Renderer Picture { get; set; } = null!;

    protected override void OnLateFrame() => Picture.Enabled = Transform.Position.Z < Transform.Parent!.Position.Z;
}
