/// <summary>Moves its object in a straight line, on the axes that are 1.</summary>
internal sealed class TweenPosizione(SceneObject target, Vector3 destination, Vector3 axes, float duration)
    : Tween(target, TipoTween.Muovi, duration)
{
    private readonly Transform transform = target.Transform;
    private Vector3 start;
    private Vector3 way;

    protected override void Begin()
    {
        var position = IsLocal ? transform.LocalPosition : transform.Position;
        start = From is { } from ? Vector3.Lerp(position, from.AsVector3(), axes) : position;
        way = (IsAdditive ? destination : destination - start) * axes;
    }

    protected override Vector4 Apply(float share)
    {
        var position = start + way * share;
        if (IsLocal) transform.LocalPosition = position;
        else transform.Position = position;
        return new Vector4(position, 0);
    }
}
