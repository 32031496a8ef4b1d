/// <summary>Stands and turns as another object does.</summary>
public sealed class CopiaAttributi : Component
{
    public Transform? target { get; set; }

    public bool copiesPosition { get; set; } = true;

    public bool copiesRotation { get; set; } = true;

    protected override void OnLateFrame()
    {
        if (target is not { Owner.Destroyed: false }) return;
        if (copiesPosition) Transform.Position = target.Position;
        if (copiesRotation) Transform.Rotation = target.Rotation;
    }
}
