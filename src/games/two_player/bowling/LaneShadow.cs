namespace Corvane.Lumira.Bowling;

/// <summary>Keeps a body's shadow on what lies below it.</summary>
public sealed class LaneShadow : Component
{
    private MeshRenderer body = null!;

    protected override void OnCreated()
    {
        body = Get<MeshRenderer>()!;
        body.ShadowColor = Palette.Shadow;
    }

    protected override void OnFrame() => body.Ground = new Plane(Vector3.UnitY, -Lane.HeightAt(Transform.Position));
}
