namespace Engine;

/// <summary>Methods to call at their times, in order.</summary>
internal sealed class TimedActions
{
    private readonly List<(float Time, Action Action)> items = [];

    public void Add(float time, Action action)
    {
        var place = items.FindIndex(item => item.Time > time);
        items.Insert(place < 0 ? items.Count : place, (time, action));
    }

    /// <summary>Adds another one's actions, a while later.</summary>
    public void Add(TimedActions others, float delay)
    {
        foreach (var (time, action) in others.items) Add(time + delay, action);
    }

    /// <summary>
    /// Calls those from one time up to, but not at, another. It stops when an action starts another clip, which changes
    /// <paramref name="start"/>.
    /// </summary>
    public void Run(double from, double to, ref readonly int start)
    {
        var ours = start;
        for (var i = 0; i < items.Count && start == ours; i++)
        {
            if (items[i].Time >= from && items[i].Time < to) items[i].Action();
        }
    }
}
