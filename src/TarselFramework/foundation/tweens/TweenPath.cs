/// <summary>Moves its object along a path, which may bend meanwhile.</summary>
internal sealed class TweenPath(SceneObject target, CurvaBezier path, float duration) : Tween(target, TweenKind.Muovi, duration)
{
    private readonly Transform transform = target.Transform;

    protected override Vector4 Apply(float share)
    {
        var position = path.GetPosizione(share);
        if (IsLocal) transform.LocalPosition = position;
        else transform.Position = position;
        return new Vector4(position, 0);
    }
}
