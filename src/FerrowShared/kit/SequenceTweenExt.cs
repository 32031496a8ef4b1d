using System.Collections;

namespace Corvane.FerrowShared;

/// <summary>What to do when tweens are over.</summary>
public static class SequenceTweenExt
{
    /// <summary>Takes the place of what the tween was to do at its end. Without a running tween, does it at once.</summary>
    public static void DoAfterTween(this Tween? tween, Action action)
    {
        if (TarselTween.IsTweening(tween)) tween!.SetOnComplete(action);
        else action();
    }

    /// <summary>Waits until no tween of the component's object is left, unless the object ends before.</summary>
    public static void DoAfterAllTweensCompleted(this Component target, Action action) => target.Run(AfterAllTweens(target.Owner, action));

    private static IEnumerator AfterAllTweens(SceneObject target, Action action)
    {
        yield return Wait.While(() => TarselTween.IsTweening(target));
        action();
    }
}
