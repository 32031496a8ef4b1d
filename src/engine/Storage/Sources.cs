using System.Reflection;

namespace Engine;

/// <summary>
/// The folder of the program's own sources. Only whoever works on it names one, in the environment, and sees changed
/// pictures without building anything.
/// </summary>
public static class Sources
{
    private static readonly EnumerationOptions Projects = new() { RecurseSubdirectories = true, MaxRecursionDepth = 1 };

    public static string? Folder { get; } = Environment.GetEnvironmentVariable("WIDE_AWAKE_SOURCES");

    /// <summary>The folder from which an assembly is built; none when that isn't known.</summary>
    internal static string? FolderOf(Assembly assembly) =>
        Folder is null ? null : Path.GetDirectoryName(Directory.EnumerateFiles(Folder, $"{assembly.GetName().Name}.csproj", Projects).FirstOrDefault());
}
