/// <summary>Scales its object, on the axes that are 1.</summary>
internal sealed class TweenScale(SceneObject target, TweenKind kind, Vector3 scale, Vector3 axes, float duration)
    : Tween(target, kind, duration)
{
    private readonly Transform transform = target.Transform;
    private Vector3 start;
    private Vector3 way;

    protected override void Begin()
    {
        start = From?.AsVector3() ?? transform.LocalScale;
        way = IsAdditive ? scale : scale - start;
    }

    protected override Vector4 Apply(float share)
    {
        transform.LocalScale = Vector3.Lerp(transform.LocalScale, start + way * share, axes);
        return new Vector4(transform.LocalScale, 0);
    }
}
