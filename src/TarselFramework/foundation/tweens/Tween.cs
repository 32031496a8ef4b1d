/// <summary>
/// One change over time, owned by an object and made by <see cref="TarselTween"/>. It reads where it starts
/// when its delay is over, and tells of its end at the step after its last value.
/// </summary>
public abstract class Tween(SceneObject target, TweenKind kind, float duration)
{
    // A whole number of frames must not take one more because of rounding.
    private const double Tolerance = 1e-4;

    private Action<Vector4>? onUpdate;
    private Action? onCancel;
    private Curve? curve;
    private float delay;
    private double elapsed;
    private bool arrived;
    private bool cancellable = true;
    private bool ignoresTimeScale;
    private bool cancelsSimilar;

    public float percentualeProgresso { get; private set; }

    public Action? eventoOnComplete { get; private set; }

    public bool IsPaused { get; private set; }

    internal SceneObject Target => target;

    internal TweenKind Kind => kind;

    internal bool Registered { get; private set; } = true;

    /// <summary>Its delay is over.</summary>
    internal bool Started { get; private set; }

    internal bool RunsInPhysicsStep { get; private set; }

    protected Vector4? From { get; private set; }

    protected bool IsLocal { get; private set; }

    protected bool IsAdditive { get; private set; }

    public Tween SetCurvaAnimazione(Curve? curve)
    {
        this.curve = curve;
        return this;
    }

    public Tween SetCurvaAnimazione(TipoCurvaAnimazione tipo) => SetCurvaAnimazione(CurvaAnimazione.PerTween(tipo));

    public Tween SetDelay(float seconds)
    {
        delay = seconds;
        return this;
    }

    public Tween SetOnUpdate(Action callback) => SetOnUpdate((Vector4 _) => callback());

    public Tween SetOnUpdate(Action<float> callback) => SetOnUpdate((Vector4 value) => callback(value.X));

    public Tween SetOnUpdate(Action<Vector2> callback) => SetOnUpdate((Vector4 value) => callback(value.AsVector2()));

    public Tween SetOnUpdate(Action<Vector3> callback) => SetOnUpdate((Vector4 value) => callback(value.AsVector3()));

    public Tween SetOnUpdate(Action<Color> callback) => SetOnUpdate((Vector4 value) => callback(ToColor(value)));

    public Tween SetOnComplete(Action? callback)
    {
        eventoOnComplete = callback;
        return this;
    }

    public Tween SetOnCancel(Action? callback)
    {
        onCancel = callback;
        return this;
    }

    /// <summary>Where it starts, instead of what the object shows then.</summary>
    public Tween SetFrom(float value) => SetFrom(new Vector3(value));

    public Tween SetFrom(Vector3 value)
    {
        From = new Vector4(value, 0);
        return this;
    }

    public Tween SetLocalCoordinate(bool value = true)
    {
        IsLocal = value;
        return this;
    }

    /// <summary>The target is a distance from the start.</summary>
    public Tween SetAdditivo(bool value = true)
    {
        IsAdditive = value;
        return this;
    }

    public Tween SetIgnoreTimeScale(bool value = true)
    {
        ignoresTimeScale = value;
        return this;
    }

    public Tween SetRunOnFixedUpdate(bool value = true)
    {
        RunsInPhysicsStep = value;
        return this;
    }

    /// <summary>When it starts, the object's running tweens of the same kind end.</summary>
    public Tween SetCancellaTweenSimili(bool value = true)
    {
        cancelsSimilar = value;
        return this;
    }

    /// <summary>Off: it ends early only with its object, or when all that moves that object is cancelled.</summary>
    public Tween SetCancelable(bool value)
    {
        cancellable = value;
        return this;
    }

    /// <summary>Ends it where it is, without its completion callback.</summary>
    public void Cancella(bool raiseCancelEvent = true)
    {
        if (!Registered || !cancellable) return;
        Registered = false;
        if (raiseCancelEvent) Callbacks.Run(onCancel);
    }

    /// <summary>It stands still, and its delay, too, until <see cref="PlayTween"/>.</summary>
    public void PauseTween() => IsPaused = true;

    public void PlayTween() => IsPaused = false;

    internal void Remove() => Registered = false;

    /// <summary>Ends it for a similar one that starts now. A punch first puts the object's size back, which the new one may read.</summary>
    internal void GiveWay()
    {
        if (Registered && Started && kind == TweenKind.Punch) Apply(0);
        Cancella(false);
    }

    internal void Step()
    {
        if (target.IsStopped) return;
        if (RunsInPhysicsStep) Advance(Clock.PhysicsStep);
        else Advance(ignoresTimeScale ? Clock.RealDelta : Clock.Delta);
    }

    internal void Advance(float seconds)
    {
        if (target.Destroyed)
        {
            Registered = false;
            Callbacks.Run(onCancel);
            return;
        }

        if (IsPaused) return;
        if (arrived)
        {
            Registered = false;
            Callbacks.Run(eventoOnComplete);
            return;
        }

        elapsed += seconds;
        if (!Started && !Start()) return;
        var time = elapsed - delay;
        arrived = time >= duration - Tolerance;
        percentualeProgresso = arrived ? 1 : (float)(time / duration);
        var value = Apply(curve?.Evaluate(percentualeProgresso) ?? percentualeProgresso);
        Callbacks.Run(onUpdate, value);
    }

    /// <summary>Reads the start value.</summary>
    protected virtual void Begin() { }

    /// <summary>Shows the state at that share of the way and gives the value for <see cref="SetOnUpdate(Action)"/>.</summary>
    protected abstract Vector4 Apply(float share);

    protected static Color ToColor(Vector4 value) => new(value.X, value.Y, value.Z, value.W);

    protected static Vector4 ToVector(Color color) => new(color.R, color.G, color.B, color.A);

    private Tween SetOnUpdate(Action<Vector4> callback)
    {
        onUpdate = callback;
        return this;
    }

    private bool Start()
    {
        if (delay > 0 && elapsed <= delay + Tolerance) return false;
        Started = true;
        if (cancelsSimilar) TarselTween.CancelSimilar(this);
        Begin();
        return true;
    }
}
