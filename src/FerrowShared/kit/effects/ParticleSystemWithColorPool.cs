namespace Corvane.FerrowShared;

/// <summary>A <see cref="ParticleSystemPool"/> of effects with a <see cref="ParticleSystemWithColor"/>.</summary>
public sealed class ParticleSystemWithColorPool(Component parent, Template originalPrefab, Transform? parentTransform = null)
    : ParticleSystemPool(parent, originalPrefab, parentTransform)
{
    public Particles PlayEffect(
        Vector3 pos, float autoDestroyAfter, Color color, Action<Particles>? playFn = null, Transform? parent = null, bool useLocalPos = false)
    {
        return PlayEffect(pos, autoDestroyAfter, PlayInColor, parent, useLocalPos);

        void PlayInColor(Particles effect)
        {
            effect.Get<ParticleSystemWithColor>()!.SetColor(color);
            if (playFn is null) effect.Play();
            else playFn(effect);
        }
    }
}
