/// <summary>Points one axis of its object at another object: x and y within the picture plane, z in space.</summary>
public sealed class LookAt : Component
{
    public Transform? target { get; set; }

    public Asse asse { get; set; } = Asse.Y;

    protected override void OnLateFrame()
    {
        if (target is not { Owner.Destroyed: false }) return;
        var direction = target.Position - Transform.Position;
        if (direction == Vector3.Zero) return;
        if (asse == Asse.Z) Transform.Forward = direction;
        else Transform.Angle = Rotations.Of(direction.ToVector2()) - (asse == Asse.Y ? 90 : 0);
    }
}
