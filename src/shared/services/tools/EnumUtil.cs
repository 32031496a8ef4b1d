using System.Reflection;

namespace Corvane.Shared;

public static class EnumUtil
{
    /// <summary>The values in the order in which they are declared.</summary>
    public static IEnumerable<T> GetValues<T>() where T : struct, Enum =>
        typeof(T).GetFields(BindingFlags.Public | BindingFlags.Static).Select(field => (T)field.GetValue(null)!);
}
