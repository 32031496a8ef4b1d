/// <summary>Scales its object. A given start and an added scale count on the axes that are 1.</summary>
internal sealed class TweenScala(SceneObject target, TipoTween kind, Vector3 scale, Vector3 axes, float duration)
    : Tween(target, kind, duration)
{
    private readonly Transform transform = target.Transform;
    private Vector3 start;
    private Vector3 way;

    protected override void Begin()
    {
        start = transform.LocalScale;
        if (From is { } from) start = Vector3.Lerp(start, from.AsVector3(), axes);
        way = IsAdditive ? scale * axes : scale - start;
    }

    protected override Vector4 Apply(float share)
    {
        transform.LocalScale = start + way * share;
        return new Vector4(transform.LocalScale, 0);
    }
}
