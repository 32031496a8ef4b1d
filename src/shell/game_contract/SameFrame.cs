/// <summary>
/// What several do in one frame, where only one can be first. Chance says who that is, not the order of play. Take them in
/// <see cref="Component.OnLateFrame"/>, when everybody has had their turn.
/// </summary>
public sealed class SameFrame<T>
{
    private readonly List<T> all = [];

    public void Add(T item) => all.Add(item);

    /// <summary>In the order that chance gives them.</summary>
    public T[] TakeAll()
    {
        if (all.Count == 0) return [];
        TarselFramework.Mischia(all);
        T[] taken = [.. all];
        all.Clear();
        return taken;
    }
}
