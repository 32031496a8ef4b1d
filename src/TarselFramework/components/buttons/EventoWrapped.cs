/// <summary>An event as an object, so that several components can share it.</summary>
public class EventoWrapped
{
    // Replaced, never changed, because listeners may come and go while it is raised.
    private Action[] listeners = [];

    public int listenerCount => listeners.Length;

    public void AddRuntimeListener(Action action) => listeners = [.. listeners, action];

    public void RemoveRuntimeListener(Action action) => listeners = [.. listeners.Where(listener => listener != action)];

    public void Invoke()
    {
        foreach (var listener in listeners) Callbacks.Run(listener);
    }
}
