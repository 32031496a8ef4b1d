using System.Collections;

namespace Corvane.Lumira.FlappyDunk;

/// <summary>Plays effects that only one side's view shows.</summary>
public sealed class FlappyDunkParticlesManager : Component
{
    private readonly Dictionary<string, Queue<Particles>> particlesPool = [];

    public FlappyDunkParticle[] ParticlePrefabs { get; set; } = [];

    public Particles SpawnParticle(string name, Vector2 position, int layer, float rotation)
    {
        if (!particlesPool.TryGetValue(name, out var idle)) particlesPool[name] = idle = [];
        if (!idle.TryDequeue(out var particle))
        {
            particle = Array.Find(ParticlePrefabs, prefab => prefab.name == name)!.prefab.Instantiate(Owner).Get<Particles>()!;
            particle.Owner.Name = name;
        }

        particle.Transform.Position2D = position;
        particle.Transform.Angle = rotation;
        particle.Owner.Active = true;
        particle.Owner.SetLayerOnHierarchy(layer);
        particle.Play();
        if (!particle.Looping) Run(DespawnParticleTimer(particle));
        return particle;
    }

    public void DespawnParticle(Particles particle)
    {
        particle.Stop();
        particle.Owner.Active = false;
        particlesPool[particle.Owner.Name].Enqueue(particle);
    }

    private IEnumerator DespawnParticleTimer(Particles particle)
    {
        yield return Wait.Seconds(particle.Duration);
        if (!particle.Destroyed) DespawnParticle(particle);
    }
}
