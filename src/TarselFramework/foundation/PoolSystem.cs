using System.Collections;

/// <summary>An object pool: ready-made copies of a template. A copy that is switched off is free again.</summary>
public sealed class PoolSystem : Component
{
    private const int CopiesPerFrame = 4;

    private bool filled;
    private Sequence? filling;

    /// <summary>The pool is filled.</summary>
    public event Action? onReady;

    public Template template { get; set; } = null!;

    public int numeroOggetti { get; set; } = 10;

    /// <summary>Makes one more copy when none is free.</summary>
    public bool canExpand { get; set; }

    /// <summary>Off: the pool waits for <see cref="Inizializza"/>.</summary>
    public bool fillsWhenCreated { get; set; } = true;

    public List<SceneObject> oggettiPool { get; } = [];

    /// <summary>Fills the pool over the next frames, then calls back.</summary>
    public void Inizializza(Action? callback = null)
    {
        if (filled)
        {
            callback?.Invoke();
            return;
        }

        if (callback is not null) onReady += CallOnce;
        if (filling is null or { Finished: true }) filling = Run(Fill());

        void CallOnce()
        {
            onReady -= CallOnce;
            callback();
        }
    }

    public SceneObject? Istanzia(Vector3 posizione) => Place(posizione, Quaternion.Identity);

    public SceneObject? Istanzia(Vector3 posizione, Vector3 localEulerAngles)
    {
        if (TakeFree() is not { } item) return null;
        item.Transform.Position = posizione;
        item.Transform.LocalAngles = localEulerAngles;
        item.Active = true;
        return item;
    }

    public SceneObject? Instantiate(Vector3 position) => Istanzia(position);

    public SceneObject? Instantiate(Vector3 position, Quaternion rotation, bool useEulerAngles = false, Vector3 eulerAngles = default) =>
        Place(position, useEulerAngles ? Rotations.FromAngles(eulerAngles) : rotation);

    /// <summary>The first free copy, as it lies in the pool.</summary>
    public SceneObject? GetItemDisponibile() => oggettiPool.Find(static item => !item.Active && !item.Destroyed);

    public void DisattivaTutti()
    {
        foreach (var item in oggettiPool) item.Active = false;
    }

    protected override void OnEnabled()
    {
        if (fillsWhenCreated) Inizializza();
    }

    private IEnumerator Fill()
    {
        while (oggettiPool.Count < numeroOggetti)
        {
            yield return null;
            for (var i = 0; i < CopiesPerFrame && oggettiPool.Count < numeroOggetti; i++) AddCopy();
        }

        filled = true;
        onReady?.Invoke();
    }

    private SceneObject? Place(Vector3 position, Quaternion rotation)
    {
        if (TakeFree() is not { } item) return null;
        item.Transform.Position = position;
        item.Transform.Rotation = rotation;
        item.Active = true;
        return item;
    }

    private SceneObject? TakeFree()
    {
        if (!filled) return null;
        return GetItemDisponibile() ?? (canExpand ? AddCopy() : null);
    }

    private SceneObject AddCopy()
    {
        var copy = template.Instantiate(Owner, static item => item.Active = false);
        oggettiPool.Add(copy);
        return copy;
    }
}
