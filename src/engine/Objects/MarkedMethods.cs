using System.Diagnostics.CodeAnalysis;
using System.Reflection;

namespace Engine;

/// <summary>
/// Finds the static methods that carry an attribute, in every loaded assembly that knows the engine.
/// A name that is marked twice throws, so that nothing hides behind another.
/// </summary>
public sealed class MarkedMethods<TAttribute, TDelegate>(Func<TAttribute, string> getName)
    where TAttribute : Attribute
    where TDelegate : Delegate
{
    private readonly Dictionary<string, TDelegate> methods = [];
    private readonly HashSet<Assembly> searched = [];

    public IReadOnlyCollection<string> Names
    {
        get
        {
            Search();
            return methods.Keys;
        }
    }

    public bool TryFind(string name, [NotNullWhen(true)] out TDelegate? method)
    {
        if (methods.TryGetValue(name, out method)) return true;
        Search();
        return methods.TryGetValue(name, out method);
    }

    private void Search()
    {
        foreach (var assembly in EngineAssemblies.All())
        {
            if (!searched.Add(assembly)) continue;
            foreach (var method in MethodMarks.Find(assembly, typeof(TAttribute)))
            {
                var name = getName(method.GetCustomAttribute<TAttribute>()!);
                if (methods.TryAdd(name, method.CreateDelegate<TDelegate>())) continue;
                var first = methods[name].Method;
                throw new InvalidOperationException(
                    $"{typeof(TAttribute).Name} \"{name}\" marks both {first.DeclaringType}.{first.Name} and {method.DeclaringType}.{method.Name}.");
            }
        }
    }
}
