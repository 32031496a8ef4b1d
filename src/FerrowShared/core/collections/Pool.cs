namespace Corvane.FerrowShared;

/// <summary>An object pool: hands out copies of a template and takes them back for reuse, last one first.</summary>
public sealed class Pool<T> where T : Component
{
    private readonly Component owner;
    private readonly Template originalPrefab;
    private readonly Transform parentTransform;
    private readonly List<T>? allObjects;
    private readonly HashSet<T>? tracked;

    /// <summary>Tells a use of a copy from its later ones.</summary>
    private readonly Dictionary<T, int> usesOfThoseInUse = [];
    private int uses;

    /// <param name="owner">Runs the delayed returns; copies stand below it unless another parent is given.</param>
    /// <param name="trackAllObjects">Lists all copies: it takes a search to find those in use.</param>
    /// <param name="trackActiveObjects">Lists those in use.</param>
    public Pool(Component owner, Template originalPrefab, bool trackAllObjects = false, bool trackActiveObjects = false)
        : this(owner, originalPrefab, owner.Transform, trackAllObjects, trackActiveObjects)
    {
    }

    /// <inheritdoc cref="Pool{T}(Component, Template, bool, bool)"/>
    public Pool(
        Component owner, Template originalPrefab, Transform parentTransform, bool trackAllObjects = false, bool trackActiveObjects = false)
    {
        this.owner = owner;
        this.originalPrefab = originalPrefab;
        this.parentTransform = parentTransform;
        if (trackAllObjects) allObjects = [];
        if (trackActiveObjects) tracked = [];
    }

    /// <summary>Ready for reuse, the last one first.</summary>
    public List<T> freeObjects { get; } = [];

    /// <summary>The objects in use; none when they aren't tracked.</summary>
    public IReadOnlyCollection<T>? activeObjects => tracked;

    public bool TrackActiveObjects => tracked is not null;

    /// <summary>The objects in use, where either kind of tracking knows them.</summary>
    public IEnumerable<T> AllActive
    {
        get
        {
            if (tracked is not null) return tracked;
            return Enforce.True(allObjects is not null) ? allObjects!.Where(item => !freeObjects.Contains(item)) : [];
        }
    }

    /// <summary>A free copy or a new one, active.</summary>
    /// <param name="autoDestroyAfter">Seconds of game time until it comes back by itself; -1 for never.</param>
    /// <param name="doIfReusing">Is called with a copy that was in use before, and still stands where it stood.</param>
    public T Instantiate(float autoDestroyAfter = -1, Action<T>? doIfReusing = null, Transform? parent = null) =>
        Take(parent, place: null, setActiveLater: false, doIfReusing, autoDestroyAfter, nameof(Instantiate));

    /// <summary>A new copy isn't turned, whatever its parent and its template are.</summary>
    /// <param name="useLocalPos">The position is the parent's, not the world's.</param>
    /// <param name="setActiveLater">A copy that is used again comes to its place before it is switched on.</param>
    public T Instantiate(
        Vector3 pos, float autoDestroyAfter = -1, Action<T>? doIfReusing = null, Transform? parent = null,
        bool useLocalPos = false, bool setActiveLater = false)
    {
        return Take(parent, Place, setActiveLater, doIfReusing, autoDestroyAfter, nameof(Instantiate));

        void Place(T item, bool isNew)
        {
            PlaceAt(item, pos, useLocalPos);
            if (isNew) item.Transform.Rotation = Quaternion.Identity;
        }
    }

    /// <summary>A new copy is turned like its template.</summary>
    public T Instantiate2(
        Vector3 pos, float autoDestroyAfter = -1, Action<T>? doIfReusing = null, Transform? parent = null,
        bool useLocalPos = false, bool setActiveLater = true) =>
        Take(parent, (item, _) => PlaceAt(item, pos, useLocalPos), setActiveLater, doIfReusing, autoDestroyAfter, nameof(Instantiate2));

    public T Instantiate(
        Vector3 pos, Quaternion rotation, float autoDestroyAfter = -1, Action<T>? doIfReusing = null, Transform? parent = null)
    {
        return Take(parent, Place, setActiveLater: false, doIfReusing, autoDestroyAfter, nameof(Instantiate));

        void Place(T item, bool isNew)
        {
            item.Transform.Position = pos;
            item.Transform.Rotation = rotation;
        }
    }

    /// <summary>Takes it back. A second time changes nothing.</summary>
    public void Destroy(T t)
    {
        if (TakeOutOfUse(t)) freeObjects.Add(t);
    }

    /// <summary>Takes it back after that many seconds, unless this use of it ended before.</summary>
    public void Destroy(T t, float delay)
    {
        var use = usesOfThoseInUse.GetValueOrDefault(t);
        owner.DoAfterDelay(delay, () =>
        {
            if (usesOfThoseInUse.GetValueOrDefault(t) == use) Destroy(t);
        });
    }

    /// <summary>Takes it out of use at once, but hands it out again only after that many seconds.</summary>
    public void DestroyAndReturnAfterDelay(T t, float delay)
    {
        if (TakeOutOfUse(t)) owner.DoAfterDelay(delay, () => freeObjects.Add(t));
    }

    /// <summary>Removes the free copies from the scene. Those in use stay, and may come back, but are no longer counted.</summary>
    public void TrulyDestroyAll()
    {
        foreach (var item in freeObjects) item.Owner.Destroy();
        freeObjects.Clear();
        allObjects?.Clear();
        tracked?.Clear();
    }

    private static void PlaceAt(T item, Vector3 pos, bool isLocal)
    {
        if (isLocal) item.Transform.LocalPosition = pos;
        else item.Transform.Position = pos;
    }

    private T Take(
        Transform? parent, Action<T, bool>? place, bool setActiveLater, Action<T>? doIfReusing, float autoDestroyAfter, string caller)
    {
        if (TakeFree() is { } item)
        {
            if (!setActiveLater) item.Owner.Active = true;
            if (place is null) doIfReusing?.Invoke(item);
            if (parent is not null) item.Transform.SetParent(parent);
            place?.Invoke(item, false);
            if (setActiveLater) item.Owner.Active = true;
            if (place is not null) doIfReusing?.Invoke(item);
        }
        else
        {
            item = originalPrefab.Instantiate((parent ?? parentTransform).Owner, copy => place?.Invoke(copy.Get<T>()!, true)).Get<T>()!;
            allObjects?.Add(item);
        }

        usesOfThoseInUse[item] = ++uses;
        tracked?.Add(item);
        if (autoDestroyAfter > -1)
        {
            Enforce.GreaterThan(autoDestroyAfter, 0, memberName: caller);
            Destroy(item, autoDestroyAfter);
        }

        return item;
    }

    /// <summary>A copy that others destroyed is as good as none.</summary>
    private T? TakeFree() => freeObjects.Count > 0 && freeObjects.PopLast() is var last && last.Exists() ? last : null;

    private bool TakeOutOfUse(T t)
    {
        if (!usesOfThoseInUse.Remove(t)) return false;
        tracked?.Remove(t);
        t.Owner.Active = false;
        return true;
    }
}
