namespace Corvane.FerrowShared;

/// <summary>An effect of which some emitters take another colour at each use.</summary>
public sealed class ParticleSystemWithColor : Component
{
    public List<Particles> particleSystemsToSetStartColorFor { get; } = [];

    /// <summary>For what is sent out from now on.</summary>
    public void SetColor(Color color)
    {
        foreach (var emitter in particleSystemsToSetStartColorFor) emitter.Colors = [color];
    }
}
