namespace Corvane.FerrowShared;

/// <summary>Plays copies of one effect again and again without making a new one each time.</summary>
/// <param name="parent">Effects stand below it, and those that come back by themselves do so only while it exists.</param>
public class ParticleSystemPool(Component parent, Template originalPrefab, Transform? parentTransform = null)
{
    private readonly Pool<Particles> pool = new(parent, originalPrefab, parentTransform ?? parent.Transform, trackActiveObjects: true);

    /// <summary>Those in use.</summary>
    public IReadOnlyCollection<Particles> AllActive => pool.activeObjects!;

    /// <param name="autoDestroyAfter">Seconds of game time until it is free again; -1 for never.</param>
    /// <param name="playFn">Starts it in another way than <see cref="Particles.Play"/>.</param>
    /// <param name="useLocalPos">The position is the parent's, not the world's.</param>
    public Particles PlayEffect(
        Vector3 pos, float autoDestroyAfter, Action<Particles>? playFn = null, Transform? parent = null, bool useLocalPos = false)
    {
        var effect = pool.Instantiate(pos, autoDestroyAfter, parent: parent, useLocalPos: useLocalPos);
        if (playFn is null) effect.Play();
        else playFn(effect);
        return effect;
    }

    /// <summary>Ends all at once, and has them back.</summary>
    public void StopAllActive()
    {
        foreach (var effect in AllActive.ToArray()) pool.Destroy(effect);
    }

    /// <summary>Removes those that are free from the scene.</summary>
    public void TrulyDestroyAll() => pool.TrulyDestroyAll();
}
