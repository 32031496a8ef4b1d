/// <summary>Keeps its object on another one.</summary>
public sealed class Segui : Component
{
    public Transform? target { get; set; }

    public Vector3 offset { get; set; }

    protected override void OnLateFrame()
    {
        if (target is { Owner.Destroyed: false }) Transform.Position = target.Position + offset;
    }
}
