namespace Engine;

/// <summary>An ordered list of components that may change while it is being walked.</summary>
internal sealed class HookList
{
    private readonly List<Component?> items = [];
    private readonly Dictionary<Component, int> places = [];
    private bool hasGaps;
    private int walks;

    public void Add(Component component)
    {
        places[component] = items.Count;
        items.Add(component);
    }

    public void Remove(Component component)
    {
        if (!places.Remove(component, out var place)) return;
        items[place] = null;
        hasGaps = true;
    }

    /// <summary>Calls the hook of each component. Those added during the walk wait for the next one.</summary>
    public void ForEach(Action<Component> hook, bool evenStopped = false)
    {
        CloseGaps();
        walks++;
        var count = items.Count;
        for (var i = 0; i < count; i++)
        {
            if (items[i] is { FirstFrameDone: true } component && (evenStopped || !component.Owner.IsStopped)) Hooks.Call(component, hook);
        }

        walks--;
    }

    /// <summary>Empties the list, including those added while it runs.</summary>
    public void TakeAll(Action<Component> hook)
    {
        if (items.Count == 0) return;
        walks++;
        for (var i = 0; i < items.Count; i++)
        {
            if (items[i] is not { } component) continue;
            places.Remove(component);
            items[i] = null;
            Hooks.Call(component, hook);
        }

        walks--;
        items.Clear();
        places.Clear();
        hasGaps = false;
    }

    private void CloseGaps()
    {
        if (!hasGaps || walks > 0) return;
        var next = 0;
        for (var i = 0; i < items.Count; i++)
        {
            if (items[i] is not { } component) continue;
            places[component] = next;
            items[next++] = component;
        }

        items.RemoveRange(next, items.Count - next);
        hasGaps = false;
    }
}
