/// <summary>Stands and turns as another object does.</summary>
public sealed class CopiaAttributi : Component
{
    public Transform? target { get; set; }

    public bool copiaPosizione { get; set; } = true;

    public bool copiaRotazione { get; set; } = true;

    protected override void OnLateFrame()
    {
        if (target is not { Owner.Destroyed: false }) return;
        if (copiaPosizione) Transform.Position = target.Position;
        if (copiaRotazione) Transform.Rotation = target.Rotation;
    }
}
