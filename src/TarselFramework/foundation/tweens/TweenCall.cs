/// <summary>Only waits, then calls.</summary>
internal sealed class TweenCall(SceneObject target, Action action, float seconds) : Tween(target, TweenKind.DelayedCall, seconds)
{
    protected override Vector4 Apply(float share)
    {
        if (percentualeProgresso >= 1) Callbacks.Run(action);
        return new Vector4(share);
    }
}
