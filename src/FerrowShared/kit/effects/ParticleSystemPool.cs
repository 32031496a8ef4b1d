namespace Corvane.FerrowShared;

/// <summary>A pool of plain effects.</summary>
public sealed class ParticleSystemPool : EffectPool<Particles>
{
    /// <param name="parent">Effects stand below it, and those that come back by themselves do so only while it exists.</param>
    public ParticleSystemPool(Component parent, Template originalPrefab, bool trackAllObjects = false, bool trackActiveObjects = false)
        : base(parent, originalPrefab, null, trackAllObjects, trackActiveObjects)
    {
    }

    /// <param name="parent">Those that come back by themselves do so only while it exists.</param>
    public ParticleSystemPool(
        Component parent, Template originalPrefab, Transform parentTransform, bool trackAllObjects = false, bool trackActiveObjects = false)
        : base(parent, originalPrefab, parentTransform, trackAllObjects, trackActiveObjects)
    {
    }

    /// <param name="autoDestroyAfter">Seconds of game time until it is free again; -1 for never.</param>
    /// <param name="useLocalPos">The position is the parent's, not the world's.</param>
    /// <param name="setActiveLater">One that is used again comes to its place before it is switched on.</param>
    public Particles PlayEffect(
        Vector3 pos, float autoDestroyAfter, Transform? parent = null, bool useLocalPos = false, bool setActiveLater = false) =>
        PlayEffect(pos, autoDestroyAfter, static effect => effect.Play(), parent, useLocalPos, setActiveLater);

    /// <param name="playFn">Starts it in a way of its own.</param>
    public Particles PlayEffect(
        Vector3 pos, float autoDestroyAfter, Action<Particles> playFn, Transform? parent = null, bool useLocalPos = false,
        bool setActiveLater = false) =>
        PlayAt(pos, autoDestroyAfter, playFn, parent, useLocalPos, setActiveLater);

    /// <summary>Leaves its place to the caller.</summary>
    public Particles PlayEffect(float autoDestroyAfter, Action<Particles> playFn, Transform? parent = null) =>
        PlayWhereItIs(autoDestroyAfter, playFn, parent);

    private protected override void Stop(Particles effect, bool withChildren, StopBehaviour stopBehaviour) =>
        effect.Stop(stopBehaviour == StopBehaviour.StopEmittingAndClear, withChildren);
}
