namespace Corvane.Shared;

/// <summary>A service locator: which implementation stands for a service. Each is created once, when it is first asked for.</summary>
public sealed class Container
{
    private readonly Lock creating = new();
    private readonly Dictionary<Type, Func<object>> services = [];
    private readonly Dictionary<Type, object> implementations = [];

    /// <summary>Tests and the stage begin with a new one.</summary>
    public static Container instance { get; set; } = new();

    /// <summary>Throws when the service is already registered. Services with the same implementation share its instance.</summary>
    public void RegisterSingleton<TService, TImplementation>()
        where TService : class
        where TImplementation : class, TService, new()
    {
        lock (creating) services.Add(typeof(TService), FindOrCreate<TImplementation>);
    }

    public T GetInstance<T>() where T : class
    {
        lock (creating) return (T)services[typeof(T)]();
    }

    private T FindOrCreate<T>() where T : class, new()
    {
        if (implementations.TryGetValue(typeof(T), out var existing)) return (T)existing;
        var created = new T();
        implementations[typeof(T)] = created;
        return created;
    }
}
