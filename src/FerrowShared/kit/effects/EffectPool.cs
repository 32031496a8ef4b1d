namespace Corvane.FerrowShared;

/// <summary>Plays copies of one effect again and again without making a new one each time.</summary>
/// <typeparam name="T">What callers get of an effect.</typeparam>
public abstract class EffectPool<T> where T : Component
{
    private readonly Pool<T> pool;

    private protected EffectPool(
        Component parent, Template originalPrefab, Transform? parentTransform, bool trackAllObjects, bool trackActiveObjects) =>
        pool = new Pool<T>(parent, originalPrefab, parentTransform ?? parent.Transform, trackAllObjects, trackActiveObjects);

    /// <summary>The effects in use, where the pool tracks any.</summary>
    public IEnumerable<T> AllActive => pool.AllActive;

    /// <summary>Ends all at once, and has them back. Only a pool that tracks the active ones can.</summary>
    public void StopAllActive(bool withChildren = true, StopBehaviour stopBehaviour = StopBehaviour.StopEmittingAndClear)
    {
        if (!Enforce.True(pool.TrackActiveObjects)) return;
        foreach (var effect in AllActive.ToArray())
        {
            Stop(effect, withChildren, stopBehaviour);
            pool.Destroy(effect);
        }
    }

    /// <summary>Removes those that are free from the scene.</summary>
    public void TrulyDestroyAll() => pool.TrulyDestroyAll();

    private protected abstract void Stop(T effect, bool withChildren, StopBehaviour stopBehaviour);

    private protected T PlayAt(
        Vector3 pos, float autoDestroyAfter, Action<T> playFn, Transform? parent, bool useLocalPos, bool setActiveLater)
    {
        var effect = pool.Instantiate(pos, autoDestroyAfter, Stop, parent, useLocalPos, setActiveLater);
        playFn(effect);
        return effect;
    }

    private protected T PlayWhereItIs(float autoDestroyAfter, Action<T> playFn, Transform? parent)
    {
        var effect = pool.Instantiate(autoDestroyAfter, Stop, parent);
        playFn(effect);
        return effect;
    }

    private void Stop(T effect) => Stop(effect, withChildren: true, StopBehaviour.StopEmitting);
}
