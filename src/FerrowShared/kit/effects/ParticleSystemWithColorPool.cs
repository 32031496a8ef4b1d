namespace Corvane.FerrowShared;

/// <summary>A pool of effects that take another colour at each use.</summary>
public sealed class ParticleSystemWithColorPool : EffectPool<ParticleSystemWithColor>
{
    /// <inheritdoc cref="ParticleSystemPool(Component, Template, bool, bool)"/>
    public ParticleSystemWithColorPool(Component parent, Template originalPrefab, bool trackAllObjects = false, bool trackActiveObjects = false)
        : base(parent, originalPrefab, null, trackAllObjects, trackActiveObjects)
    {
    }

    /// <inheritdoc cref="ParticleSystemPool(Component, Template, Transform, bool, bool)"/>
    public ParticleSystemWithColorPool(
        Component parent, Template originalPrefab, Transform parentTransform, bool trackAllObjects = false, bool trackActiveObjects = false)
        : base(parent, originalPrefab, parentTransform, trackAllObjects, trackActiveObjects)
    {
    }

    /// <param name="alpha">Takes the place of the colour's own, unless it is 0.</param>
    public ParticleSystemWithColor PlayEffect(
        Vector3 pos, float autoDestroyAfter, Color color, float alpha = 0, Transform? parent = null, bool useLocalPos = false,
        bool setActiveLater = false) =>
        PlayEffect(pos, autoDestroyAfter, color, alpha, static effect => effect.Play(), parent, useLocalPos, setActiveLater);

    /// <param name="playFn">Starts it in a way of its own.</param>
    public ParticleSystemWithColor PlayEffect(
        Vector3 pos, float autoDestroyAfter, Color color, float alpha, Action<ParticleSystemWithColor> playFn, Transform? parent = null,
        bool useLocalPos = false, bool setActiveLater = false) =>
        PlayAt(pos, autoDestroyAfter, Colored(color, alpha, playFn), parent, useLocalPos, setActiveLater);

    /// <summary>Leaves its place to the caller.</summary>
    public ParticleSystemWithColor PlayEffect(
        float autoDestroyAfter, Color color, float alpha, Action<ParticleSystemWithColor> playFn, Transform? parent = null) =>
        PlayWhereItIs(autoDestroyAfter, Colored(color, alpha, playFn), parent);

    private protected override void Stop(ParticleSystemWithColor effect, bool withChildren, StopBehaviour stopBehaviour) =>
        effect.Stop(withChildren, stopBehaviour);

    private static Action<ParticleSystemWithColor> Colored(Color color, float alpha, Action<ParticleSystemWithColor> playFn) => effect =>
    {
        effect.SetColor(color, alpha);
        playFn(effect);
    };
}
