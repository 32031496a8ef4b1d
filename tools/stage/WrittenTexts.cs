using System.Reflection;
using System.Reflection.Emit;

/// <summary>The texts that the program's code writes out, found where it makes them.</summary>
internal static class WrittenTexts
{
    private const int TokenSize = 4;

    private static readonly ConstructorInfo Maker = typeof(StringaTradotta).GetConstructor([typeof(string)])!;

    public static HashSet<string> All { get; } = [.. EngineAssemblies.All().SelectMany(assembly => assembly.GetTypes()).SelectMany(In)];

    private static IEnumerable<string> In(Type type)
    {
        const BindingFlags Own = BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static;
        return type.GetMethods(Own).Concat<MethodBase>(type.GetConstructors(Own)).SelectMany(In);
    }

    /// <summary>Wherever a text is loaded just before it is given to <see cref="Maker"/>.</summary>
    private static IEnumerable<string> In(MethodBase method)
    {
        var code = method.GetMethodBody()?.GetILAsByteArray() ?? [];
        for (var at = 0; at + 2 * (1 + TokenSize) <= code.Length; at++)
        {
            var then = at + 1 + TokenSize;
            if (code[at] == OpCodes.Ldstr.Value && code[then] == OpCodes.Newobj.Value && Makes(method.Module, BitConverter.ToInt32(code, then + 1)))
            {
                yield return method.Module.ResolveString(BitConverter.ToInt32(code, at + 1));
            }
        }
    }

    private static bool Makes(Module module, int token)
    {
        try
        {
            return module.ResolveMethod(token) == Maker;
        }
        catch (ArgumentException)
        {
            return false;
        }
    }
}
