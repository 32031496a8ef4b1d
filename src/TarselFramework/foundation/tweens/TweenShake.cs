/// <summary>Moves its object from one point around its resting place to the next, and back in the end.</summary>
internal sealed class TweenShake(
    SceneObject target, int count, float secondsPerStep, float magnitude, Curve? strength, Vector3 rest, Vector3 axes, bool isRandom)
    : Tween(target, TweenKind.Muovi, (count + 1) * secondsPerStep)
{
    private readonly Transform transform = target.Transform;
    private int step = -1;
    private Vector3 from;
    private Vector3 to;

    public Vector3 Rest => rest;

    protected override void Begin() => to = transform.LocalPosition;

    protected override Vector4 Apply(float share)
    {
        var place = share * (count + 1);
        while (step < count && step < (int)place)
        {
            step++;
            from = to;
            to = step == count ? rest : rest + OffsetOf(step);
        }

        transform.LocalPosition = Vector3.Lerp(from, to, place - step);
        return new Vector4(transform.LocalPosition, 0);
    }

    private Vector3 OffsetOf(int step)
    {
        var share = (float)step / count;
        var offset = isRandom ? RandomOffset() : new Vector3(step % 2 == 0 ? 1 : -1);
        return offset * axes * magnitude * (strength?.Evaluate(share) ?? 1 - share);
    }

    private static Vector3 RandomOffset()
    {
        var offset = new Vector3(Randomness.Range(-1f, 1f), Randomness.Range(-1f, 1f), Randomness.Range(-1f, 1f));
        return offset.LengthSquared() > 1 ? Vector3.Normalize(offset) : offset;
    }
}
