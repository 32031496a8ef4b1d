using System.Collections;

namespace Engine;

/// <summary>
/// A piece of behaviour on a <see cref="SceneObject"/>. Override the hooks you need: one that is not
/// overridden costs nothing.
/// </summary>
public abstract class Component
{
    private bool enabled = true;
    private List<Sequence>? sequences;

    public SceneObject Owner { get; internal set; } = null!;

    public Transform Transform => Owner.Transform;

    /// <summary>True once the component or its object was destroyed.</summary>
    public bool Destroyed { get; internal set; }

    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value) return;
            enabled = value;
            RefreshRunning();
        }
    }

    /// <summary>Enabled, created, and on an object that is active with all its parents.</summary>
    public bool Running { get; private set; }

    internal bool Created { get; private set; }
    internal bool FirstFrameDone { get; set; }

    /// <summary>A camera saw the object's picture in the last frame; kept for those who want to know when it leaves.</summary>
    internal bool InView { get; set; }

    /// <summary>Once, when the object is first active, before any other hook. Templates have set all values by then.</summary>
    protected internal virtual void OnCreated() { }

    /// <summary>Each time the component starts to run.</summary>
    protected internal virtual void OnEnabled() { }

    /// <summary>Once, before the first frame or physics step that the component takes part in.</summary>
    protected internal virtual void OnFirstFrame() { }

    protected internal virtual void OnFrame() { }

    /// <summary>After every component's <see cref="OnFrame"/>.</summary>
    protected internal virtual void OnLateFrame() { }

    /// <summary>Before each physics step.</summary>
    protected internal virtual void OnPhysicsStep() { }

    /// <summary>Each time the component stops running.</summary>
    protected internal virtual void OnDisabled() { }

    /// <summary>Once, if it was ever created.</summary>
    protected internal virtual void OnDestroyed() { }

    /// <summary>The program was minimised or is about to end (true), or is back (false).</summary>
    protected internal virtual void OnAppPaused(bool paused) { }

    /// <summary>A solid 2D collider of this object, or of its body, began to touch another.</summary>
    protected internal virtual void OnCollisionStarted(Contact2D contact) { }

    /// <summary>After every physics step in which they still touch.</summary>
    protected internal virtual void OnCollisionStayed(Contact2D contact) { }

    protected internal virtual void OnCollisionEnded(Contact2D contact) { }

    /// <summary>A 2D collider began to overlap a trigger; both sides are told.</summary>
    protected internal virtual void OnTriggerEntered(Collider2D other) { }

    protected internal virtual void OnTriggerStayed(Collider2D other) { }

    protected internal virtual void OnTriggerLeft(Collider2D other) { }

    /// <summary>A particle ended on a solid 2D collider of this object, or of its body.</summary>
    protected internal virtual void OnParticleHit(Particles emitter) { }

    protected internal virtual void OnCollisionStarted(Contact3D contact) { }

    protected internal virtual void OnCollisionEnded(Contact3D contact) { }

    protected internal virtual void OnTriggerEntered(Collider3D other) { }

    protected internal virtual void OnTriggerLeft(Collider3D other) { }

    /// <summary>The object's picture left the view of every camera.</summary>
    protected internal virtual void OnLeftView() { }

    /// <summary>Starts a step sequence that ends with this component's object.</summary>
    public Sequence Run(IEnumerator steps)
    {
        var sequence = new Sequence(this, steps);
        (sequences ??= []).Add(sequence);
        sequence.Start();
        return sequence;
    }

    public void StopSequences()
    {
        if (sequences is null) return;
        while (sequences.Count > 0) sequences[^1].Stop();
    }

    public void Destroy() => Owner.Remove(this);

    public T? Get<T>() where T : class => Owner.Get<T>();

    public T? GetInChildren<T>(bool includeInactive = false) where T : class => Owner.GetInChildren<T>(includeInactive);

    /// <summary>For the engine's own components, before <see cref="OnEnabled"/> or <see cref="OnDisabled"/>.</summary>
    internal virtual void OnRunningChanged() { }

    internal void Forget(Sequence sequence) => sequences?.Remove(sequence);

    internal void RefreshRunning()
    {
        if (!Created && !Destroyed && Owner.ActiveInHierarchy && !Construction.IsOpen)
        {
            Created = true;
            Hooks.Call(this, static c => c.OnCreated());
        }

        // OnCreated may have disabled or destroyed the component, or its object.
        var shouldRun = Created && enabled && !Destroyed && Owner.ActiveInHierarchy;
        if (shouldRun == Running) return;
        Running = shouldRun;
        Display.Refresh();
        OnRunningChanged();
        if (shouldRun)
        {
            Hooks.Register(this);
            Hooks.Call(this, static c => c.OnEnabled());
        }
        else
        {
            Hooks.Unregister(this);
            Hooks.Call(this, static c => c.OnDisabled());
        }
    }

    internal void MarkDestroyed()
    {
        if (Destroyed) return;
        Destroyed = true;
        RefreshRunning();
        StopSequences();
        if (Created) Hooks.Call(this, static c => c.OnDestroyed());
    }
}
