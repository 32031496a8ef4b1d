/// <summary>Changes nothing itself: whoever listens gets the value.</summary>
internal sealed class TweenValue(SceneObject target, TweenKind kind, Vector4 start, Vector4 goal, float duration) : Tween(target, kind, duration)
{
    private readonly bool clamps = kind == TweenKind.Colore;

    protected override void Begin()
    {
        if (From is { } from) start = from;
    }

    protected override Vector4 Apply(float share) =>
        Vector4.Lerp(start, IsAdditive ? start + goal : goal, clamps ? Math.Clamp(share, 0, 1) : share);
}
