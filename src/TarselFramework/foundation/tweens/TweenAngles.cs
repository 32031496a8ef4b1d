/// <summary>
/// Turns its object to local angles, the shorter way. Added to the start instead, the angles are swept as
/// plain numbers, so that full turns show.
/// </summary>
internal sealed class TweenAngles(SceneObject target, Vector3 angles, Vector3 axes, float duration) : Tween(target, TweenKind.Ruota, duration)
{
    private readonly Transform transform = target.Transform;
    private readonly Quaternion goal = Rotations.FromAngles(angles);
    private Vector3 startAngles;
    private Quaternion start;

    protected override void Begin()
    {
        startAngles = From?.AsVector3() * axes ?? transform.LocalAngles;
        start = Rotations.FromAngles(startAngles);
    }

    protected override Vector4 Apply(float share)
    {
        if (IsAdditive)
        {
            var swept = startAngles + angles * share;
            transform.LocalAngles = swept;
            return new Vector4(swept, 0);
        }

        transform.LocalRotation = Quaternion.Slerp(start, goal, share);
        return new Vector4(transform.LocalAngles, 0);
    }
}
