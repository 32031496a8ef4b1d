using System.Collections;

namespace Corvane.FerrowShared;

/// <summary>Fades pictures, and says what to do when tweens are over.</summary>
public static class SequenceTweenExt
{
    /// <summary>Hands on every value on the way, and the last one again at the end.</summary>
    public static Tween ToEnsuringComplete(float from, float to, Action<float> action, float time) =>
        TarselTween.Instance.TweenToEnsuringComplete(from, to, action, time);

    public static Tween DOFadeAlpha(this Graphic image, float endAlpha, float duration) => TarselTween.Alpha(image, endAlpha, duration);

    /// <summary>It can't be seen at first.</summary>
    public static Tween DOFadeIn(this Graphic image, float duration, float endAlpha = 1)
    {
        image.Color = image.Color.WithAlpha(0);
        return image.DOFadeAlpha(endAlpha, duration);
    }

    public static bool HasActiveTween(this Component target) => TarselTween.IsTweening(target.Owner);

    /// <summary>Takes the place of what the tween was to do at its end. Without a running tween, does it at once.</summary>
    public static void DoAfterTween(this Tween? tween, Action action)
    {
        if (TarselTween.IsTweening(tween) && !tween!.IsPaused) tween.SetOnComplete(action);
        else action();
    }

    /// <summary>Waits until no tween of the component's object is left, unless the object ends before.</summary>
    public static void DoAfterAllTweensCompleted(this Component target, Action action) => target.Run(AfterAllTweens(target, action));

    private static IEnumerator AfterAllTweens(Component target, Action action)
    {
        yield return Wait.While(target.HasActiveTween);
        action();
    }
}
