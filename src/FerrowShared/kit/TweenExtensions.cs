namespace Corvane.FerrowShared;

/// <summary>Tweens that belong to an object, and end with it.</summary>
public static class TweenExtensions
{
    public static Tween TweenAlphaText(this Label textMesh, float to, float time) => TarselTween.Alpha(textMesh, to, time);

    public static Tween TweenAlphaText(this TextRenderer textMesh, float to, float time) => TarselTween.Alpha(textMesh, to, time);

    /// <summary>Hands on every value on the way, and the last one again at the end.</summary>
    public static Tween TweenToEnsuringComplete(this SceneObject gameObject, float from, float to, Action<float> action, float time) =>
        TarselTween.Valore(gameObject, from, to, time).SetOnUpdate(action).SetOnComplete(() => action(to));

    /// <inheritdoc cref="TweenToEnsuringComplete(SceneObject, float, float, Action{float}, float)"/>
    public static Tween TweenToEnsuringComplete(this Component component, float from, float to, Action<float> action, float time) =>
        component.Owner.TweenToEnsuringComplete(from, to, action, time);
}
