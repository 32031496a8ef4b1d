/// <summary>An <see cref="EventoWrapped"/> that tells a value.</summary>
public sealed class EventoWrapped<T>
{
    private Action<T>[] listeners = [];

    public int listenerCount => listeners.Length;

    public void AddRuntimeListener(Action<T> action) => listeners = [.. listeners, action];

    public void RemoveRuntimeListener(Action<T> action) => listeners = [.. listeners.Where(listener => listener != action)];

    public void Invoke(T value)
    {
        foreach (var listener in listeners) Callbacks.Run(listener, value);
    }
}
