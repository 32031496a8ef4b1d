/// <summary>Moves its object in a straight line, on the axes that are 1. The others belong to whoever else moves it.</summary>
internal sealed class TweenPosition(SceneObject target, Vector3 destination, Vector3 axes, float duration)
    : Tween(target, TweenKind.Muovi, duration)
{
    private readonly Transform transform = target.Transform;
    private Vector3 start;
    private Vector3 way;

    protected override void Begin()
    {
        start = From?.AsVector3() ?? (IsLocal ? transform.LocalPosition : transform.Position);
        way = IsAdditive ? destination : destination - start;
    }

    protected override Vector4 Apply(float share)
    {
        var position = Vector3.Lerp(IsLocal ? transform.LocalPosition : transform.Position, start + way * share, axes);
        if (IsLocal) transform.LocalPosition = position;
        else transform.Position = position;
        return new Vector4(position, 0);
    }
}
