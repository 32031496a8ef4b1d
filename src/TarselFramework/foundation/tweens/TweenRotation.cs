/// <summary>Turns its object to a rotation of the world, or of its parent, the shorter way.</summary>
internal sealed class TweenRotation(SceneObject target, Quaternion rotation, float duration) : Tween(target, TweenKind.Ruota, duration)
{
    private readonly Transform transform = target.Transform;
    private Quaternion start;
    private Quaternion goal;

    protected override void Begin()
    {
        start = IsLocal ? transform.LocalRotation : transform.Rotation;
        goal = IsAdditive ? rotation * start : rotation;
    }

    protected override Vector4 Apply(float share)
    {
        var now = Quaternion.Slerp(start, goal, share);
        if (IsLocal) transform.LocalRotation = now;
        else transform.Rotation = now;
        return new Vector4(Rotations.ToAngles(now), 0);
    }
}
