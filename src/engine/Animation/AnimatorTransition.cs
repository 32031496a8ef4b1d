namespace Engine;

/// <summary>A way from one state of an <see cref="Animator"/> to another. All its conditions must hold.</summary>
public sealed class AnimatorTransition
{
    private readonly string from;
    private readonly List<(string Parameter, Func<float, bool> Holds)> conditions = [];
    private float earliest;

    internal AnimatorTransition(string from, AnimatorState to, float fade)
    {
        this.from = from;
        To = to;
        Fade = fade;
    }

    internal AnimatorState To { get; }

    internal float Fade { get; }

    /// <summary>The bool is on, or the trigger was pulled.</summary>
    public AnimatorTransition When(string parameter) => When(parameter, value => value != 0);

    public AnimatorTransition Unless(string parameter) => When(parameter, value => value == 0);

    public AnimatorTransition When(string parameter, Func<float, bool> holds)
    {
        conditions.Add((parameter, holds));
        return this;
    }

    /// <summary>Not before that part of the old state was played.</summary>
    public AnimatorTransition After(float normalizedTime)
    {
        earliest = normalizedTime;
        return this;
    }

    public AnimatorTransition AtEnd() => After(1);

    internal bool IsDue(Animator animator, AnimatorState current, float normalizedTime)
    {
        if (from != current.Name && from != Animator.AnyState) return false;
        if (normalizedTime < earliest) return false;
        var triggered = false;
        foreach (var (parameter, holds) in conditions)
        {
            if (!holds(animator.Get(parameter))) return false;
            triggered |= animator.IsTrigger(parameter);
        }

        // Only a trigger may start a state anew from itself.
        return from != Animator.AnyState || To != current || triggered;
    }

    internal void ReleaseTriggers(Animator animator)
    {
        foreach (var (parameter, _) in conditions)
        {
            if (animator.IsTrigger(parameter)) animator.Release(parameter);
        }
    }
}
