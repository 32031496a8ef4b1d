namespace Corvane.FerrowShared;

/// <summary>Hands out copies of a template and takes them back for reuse, last one first.</summary>
/// <param name="owner">Runs the delayed returns; copies stand below it unless another parent is given.</param>
public sealed class Pool<T>(Component owner, Template originalPrefab, Transform? parentTransform = null) where T : Component
{
    private readonly List<T> freeObjects = [];
    private readonly Dictionary<T, int> activeObjects = [];
    private int uses;

    /// <summary>Those in use.</summary>
    public IReadOnlyCollection<T> AllActive => activeObjects.Keys;

    /// <summary>A free copy or a new one, active.</summary>
    /// <param name="autoDestroyAfter">Seconds of game time until it comes back by itself; -1 for never.</param>
    /// <param name="doIfReusing">Is called with a copy that was in use before.</param>
    public T Instantiate(float autoDestroyAfter = -1, Action<T>? doIfReusing = null, Transform? parent = null) =>
        Take(autoDestroyAfter, doIfReusing, parent, place: null);

    /// <param name="useLocalPos">The position is the parent's, not the world's.</param>
    public T Instantiate(
        Vector3 pos, float autoDestroyAfter = -1, Action<T>? doIfReusing = null, Transform? parent = null, bool useLocalPos = false) =>
        Take(autoDestroyAfter, doIfReusing, parent, transform =>
        {
            if (useLocalPos) transform.LocalPosition = pos;
            else transform.Position = pos;
        });

    public T Instantiate(
        Vector3 pos, Quaternion rotation, float autoDestroyAfter = -1, Action<T>? doIfReusing = null, Transform? parent = null) =>
        Take(autoDestroyAfter, doIfReusing, parent, transform =>
        {
            transform.Position = pos;
            transform.Rotation = rotation;
        });

    /// <summary>Takes it back. A second time changes nothing.</summary>
    public void Destroy(T t)
    {
        if (TakeOutOfUse(t)) freeObjects.Add(t);
    }

    /// <summary>Takes it back after that many seconds, unless this use of it ended before.</summary>
    public void Destroy(T t, float delay)
    {
        var use = activeObjects.GetValueOrDefault(t);
        owner.DoAfterDelay(delay, () =>
        {
            if (activeObjects.GetValueOrDefault(t) == use) Destroy(t);
        });
    }

    /// <summary>Takes it out of use at once, but hands it out again only after that many seconds.</summary>
    public void DestroyAndReturnAfterDelay(T t, float delay)
    {
        if (TakeOutOfUse(t)) owner.DoAfterDelay(delay, () => freeObjects.Add(t));
    }

    /// <summary>Removes the free copies from the scene. Those in use stay, and may come back.</summary>
    public void TrulyDestroyAll()
    {
        foreach (var item in freeObjects) item.Owner.Destroy();
        freeObjects.Clear();
    }

    private T Take(float autoDestroyAfter, Action<T>? doIfReusing, Transform? parent, Action<Transform>? place)
    {
        var item = TakeFree();
        if (item is null)
        {
            item = originalPrefab.Instantiate((parent ?? parentTransform ?? owner.Transform).Owner, copy => place?.Invoke(copy.Transform)).Get<T>()!;
        }
        else
        {
            if (parent is not null) item.Transform.SetParent(parent);
            place?.Invoke(item.Transform);
            item.Owner.Active = true;
            doIfReusing?.Invoke(item);
        }

        activeObjects[item] = ++uses;
        if (autoDestroyAfter > -1)
        {
            Enforce.GreaterThan(autoDestroyAfter, 0);
            Destroy(item, autoDestroyAfter);
        }

        return item;
    }

    /// <summary>A copy that others destroyed is as good as none.</summary>
    private T? TakeFree() => freeObjects.Count > 0 && freeObjects.PopLast() is var last && last.Exists() ? last : null;

    private bool TakeOutOfUse(T t)
    {
        if (!activeObjects.Remove(t)) return false;
        t.Owner.Active = false;
        return true;
    }
}
