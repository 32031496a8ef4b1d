namespace Engine;

/// <summary>Finds out whom the particles of an emitter hit, and tells them once all have moved.</summary>
internal sealed class ParticleHits(Particles emitter)
{
    private readonly List<Collider2D> hits = [];
    private readonly Action<Component> hook = listener => listener.OnParticleHit(emitter);

    /// <summary>Whether something lies in a particle's way.</summary>
    public bool Stop(Vector3 start, Vector3 end, float radius)
    {
        var (from, to) = (start.AsVector2(), end.AsVector2());
        var hit = Physics2D.CircleCast(from, radius, to - from, Vector2.Distance(from, to), emitter.HitMask, triggers: false);
        if (hit is { } found) hits.Add(found.Collider);
        return hit is not null;
    }

    public void Tell()
    {
        foreach (var collider in hits)
        {
            Tell(collider.Owner);
            if (collider.Body is { } body && body.Owner != collider.Owner) Tell(body.Owner);
        }

        hits.Clear();
    }

    private void Tell(SceneObject item)
    {
        for (var i = 0; i < item.Components.Count; i++)
        {
            if (item.Components[i].Running) Hooks.Call(item.Components[i], hook);
        }
    }
}
