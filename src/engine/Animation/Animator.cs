namespace Engine;

/// <summary>
/// A state machine of clips, which passes from one state to another as its parameters change. Layers do so side
/// by side; the first state of each is the one it begins with.
/// </summary>
public sealed class Animator : Component
{
    /// <summary>Stands for every state of a layer in <see cref="Connect"/>.</summary>
    public const string AnyState = "Any State";

    private readonly List<AnimatorLayer> layers = [new("Base Layer")];
    private readonly Dictionary<string, float> values = [];
    private readonly HashSet<string> triggers = [];

    /// <summary>The state of a clip that does not loop came to its end.</summary>
    public event Action<string>? StateEnded;

    public float Speed { get; set; } = 1;

    /// <summary>Goes on while the game stands still, as menus do.</summary>
    public bool UsesRealTime { get; set; }

    /// <summary>Adds a layer above the "Base Layer" and gives its number.</summary>
    public int AddLayer(string name)
    {
        layers.Add(new AnimatorLayer(name));
        return layers.Count - 1;
    }

    /// <summary>The layer's number, or -1.</summary>
    public int FindLayer(string name) => layers.FindIndex(layer => layer.Name == name);

    /// <summary>Adds a state named like its clip. A parameter can take the place of time, from 0 to 1.</summary>
    public void Add(AnimationClip clip, int layer = 0, string? timeParameter = null) =>
        layers[layer].Add(new AnimatorState(clip, timeParameter));

    /// <summary>Lets one state follow another as soon as the conditions added to the result hold.</summary>
    public AnimatorTransition Connect(string from, string to, float fade = 0, int layer = 0) =>
        layers[layer].Connect(from, to, fade);

    public bool HasState(string state, int layer = 0) => layers[layer].Find(state) is not null;

    /// <summary>Shows a state at once, from a part of its length on.</summary>
    public void Play(string state, int layer = 0, float normalizedTime = 0) => CrossFade(state, 0, layer, normalizedTime);

    /// <summary>Passes to a state within some seconds.</summary>
    public void CrossFade(string state, float fade, int layer = 0, float normalizedTime = 0)
    {
        if (layers[layer].Find(state) is { } found) layers[layer].Enter(found, fade, normalizedTime);
        else EngineLog.Warning($"{Owner.Name} has no state {state}.");
    }

    public string CurrentState(int layer = 0) => layers[layer].Current?.Name ?? "";

    /// <summary>Rounds of the current state: 1 is its end, and more its repetitions.</summary>
    public float NormalizedTime(int layer = 0) => layers[layer].NormalizedTime;

    public void Set(string parameter, bool value) => values[parameter] = value ? 1 : 0;

    public void Set(string parameter, float value) => values[parameter] = value;

    /// <summary>Holds until a transition has used it.</summary>
    public void Trigger(string parameter)
    {
        triggers.Add(parameter);
        values[parameter] = 1;
    }

    public float Get(string parameter) => values.GetValueOrDefault(parameter);

    internal bool IsTrigger(string parameter) => triggers.Contains(parameter);

    internal void Release(string trigger) => values[trigger] = 0;

    internal void TellEnd(string state) => StateEnded?.Invoke(state);

    protected internal override void OnEnabled()
    {
        foreach (var layer in layers) layer.Begin();
    }

    protected internal override void OnFrame()
    {
        var seconds = UsesRealTime ? Clock.RealDelta : Clock.Delta;
        foreach (var layer in layers) layer.Advance(this, seconds * Speed);
    }

    /// <summary>An object that was switched off begins anew; one whose animator rested goes on.</summary>
    protected internal override void OnDisabled()
    {
        if (Owner.ActiveInHierarchy) return;
        foreach (var layer in layers) layer.Leave();
    }
}
