/// <summary>A few effects of one kind, used in turn.</summary>
internal sealed class EffectRing<T> where T : Renderer, new()
{
    private readonly T[] effects;
    private int next;

    public EffectRing(SceneObject parent, int count, Action<T> configure)
    {
        effects = new T[count];
        for (var i = 0; i < count; i++)
        {
            var item = new SceneObject("Effect", parent);
            item.Add<StaysUpright>();
            effects[i] = item.Add(configure);
        }
    }

    public T Next(Vector3 position, float size, int order)
    {
        var effect = effects[next];
        next = (next + 1) % effects.Length;
        effect.Transform.Position = position;
        effect.Transform.LocalScale = Vector3.One * size;
        effect.SortingOrder = order;
        return effect;
    }
}
