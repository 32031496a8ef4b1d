namespace Engine;

/// <summary>The states of an <see cref="Animator"/> of which one is shown at a time.</summary>
internal sealed class AnimatorLayer(string name)
{
    private readonly List<AnimatorState> states = [];
    private readonly List<AnimatorTransition> transitions = [];
    private readonly ClipPlayback playback = new();

    public string Name { get; } = name;

    public AnimatorState? Current { get; private set; }

    public float NormalizedTime => playback.NormalizedTime;

    public void Add(AnimatorState state) => states.Add(state);

    public AnimatorState? Find(string state) => states.Find(item => item.Name == state);

    public AnimatorTransition Connect(string from, string to, float fade)
    {
        if (from != Animator.AnyState) Get(from);
        var transition = new AnimatorTransition(from, Get(to), fade);
        transitions.Add(transition);
        return transition;
    }

    public void Begin()
    {
        if (Current is null && states.Count > 0) Enter(states[0]);
    }

    public void Enter(AnimatorState state, float fade = 0, float normalizedTime = 0)
    {
        Current = state;
        playback.Start(state.Clip, fade, normalizedTime);
    }

    public void Leave()
    {
        Current = null;
        playback.Stop();
    }

    public void Advance(Animator animator, float seconds)
    {
        if (Current is null) return;
        if (Current.TimeParameter is { } parameter) playback.ShowAt(animator.Get(parameter), seconds);
        else if (playback.Advance(seconds)) animator.TellEnd(Current.Name);

        foreach (var transition in transitions)
        {
            if (Current is null || !transition.IsDue(animator, Current, NormalizedTime)) continue;
            transition.ReleaseTriggers(animator);
            Enter(transition.To, transition.Fade);
            return;
        }
    }

    private AnimatorState Get(string state) => Find(state) ?? throw new ArgumentException($"There is no state {state}.");
}
