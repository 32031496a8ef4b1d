namespace Corvane.FerrowShared;

/// <summary>An effect of which some emitters take another colour at each use.</summary>
public sealed class ParticleSystemWithColor : Component
{
    /// <summary>The one that the others belong to.</summary>
    public Particles mainParticleSystem { get; set; } = null!;

    public List<Particles> particleSystemsToSetStartColorFor { get; } = [];

    public void Play(bool withChildren = true) => mainParticleSystem.Play(withChildren);

    public void Stop(bool withChildren = true, StopBehaviour stopBehaviour = StopBehaviour.StopEmitting) =>
        mainParticleSystem.Stop(stopBehaviour == StopBehaviour.StopEmittingAndClear, withChildren);

    /// <summary>For what is sent out from now on.</summary>
    /// <param name="alpha">Takes the place of the colour's own, unless it is 0.</param>
    public void SetColor(Color color, float alpha = 0)
    {
        foreach (var emitter in particleSystemsToSetStartColorFor) emitter.Colors = [alpha == 0 ? color : color.WithAlpha(alpha)];
    }
}
