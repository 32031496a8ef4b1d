using System.Collections;

namespace Corvane.Shared;

public static class AnimatorUtil
{
    /// <summary>Shows a state from a part of its length on. A missing one is logged.</summary>
    public static void Play(Animator animator, string layerName, string stateName, float startAt = 0) =>
        TryPlay(animator, layerName, stateName, startAt, out _);

    /// <summary>Shows a state from a part of its length on, until it has played to its end.</summary>
    public static IEnumerator PlayUntilFinishedCo(Animator animator, string layerName, string stateName, float startAt = 0)
    {
        if (!TryPlay(animator, layerName, stateName, startAt, out var layer)) yield break;
        yield return Wait.While(() => animator.CurrentState(layer) == stateName && animator.NormalizedTime(layer) < 1);
    }

    private static bool TryPlay(Animator animator, string layerName, string stateName, float startAt, out int layer)
    {
        layer = animator.FindLayer(layerName);
        if (layer < 0 || !animator.HasState(stateName, layer))
        {
            Log.Warning(layer < 0 ? $"{animator.Owner.Name} has no layer {layerName}" : $"{animator.Owner.Name} has no state {stateName}");
            return false;
        }

        animator.Enabled = true;
        animator.Play(stateName, layer, startAt);
        return true;
    }
}
