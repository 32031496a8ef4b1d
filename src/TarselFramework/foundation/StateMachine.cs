/// <summary>A state that changes only from where it is expected to be. Safe from every thread.</summary>
public sealed class StateMachine<T>(string name, T initialState) where T : struct, Enum
{
    private readonly Lock gate = new();
    private T current = initialState;

    public T state
    {
        get
        {
            lock (gate) return current;
        }
    }

    public bool IsIn(params ReadOnlySpan<T> states)
    {
        var now = state;
        foreach (var candidate in states)
        {
            if (EqualityComparer<T>.Default.Equals(now, candidate)) return true;
        }

        return false;
    }

    /// <summary>Goes on to a state, or logs a warning and stays when the current one is not the expected.</summary>
    public bool Transition(T from, T to)
    {
        T found;
        lock (gate)
        {
            found = current;
            if (EqualityComparer<T>.Default.Equals(found, from))
            {
                current = to;
                return true;
            }
        }

        Log.Warning($"{name}: Wrong state when going to {to}: {found} instead of {from}");
        return false;
    }
}
