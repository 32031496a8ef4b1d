using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>A destroyed object or component counts as none.</summary>
public static class Existence
{
    public static bool Exists([NotNullWhen(true)] this SceneObject? item) => item is { Destroyed: false };

    public static bool Exists([NotNullWhen(true)] this Component? item) => item is { Destroyed: false };

    /// <summary>The item, or none once it was destroyed: for use with "?." and "??".</summary>
    public static T? OrNone<T>(this T? item) where T : Component => item is { Destroyed: false } ? item : null;
}
