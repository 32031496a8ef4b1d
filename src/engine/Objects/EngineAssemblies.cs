using System.Reflection;

namespace Engine;

/// <summary>The engine's own assembly and every loaded one that refers to it.</summary>
public static class EngineAssemblies
{
    public static IEnumerable<Assembly> All()
    {
        var engine = typeof(EngineAssemblies).Assembly;
        var name = engine.GetName().Name;
        return AppDomain.CurrentDomain.GetAssemblies()
            .Where(assembly => assembly == engine || assembly.GetReferencedAssemblies().Any(used => used.Name == name));
    }
}
