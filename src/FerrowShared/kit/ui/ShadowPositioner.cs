namespace Corvane.FerrowShared;

/// <summary>Keeps a shadow turned as another object is, whatever the shadow hangs on.</summary>
public sealed class ShadowPositioner : Component
{
    public Transform? _parentTransform { get; set; }

    protected override void OnCreated() => Turn();

    protected override void OnFrame() => Turn();

    private void Turn()
    {
        if (Enforce.NotNull(_parentTransform)) Transform.Rotation = _parentTransform.Rotation;
    }
}
