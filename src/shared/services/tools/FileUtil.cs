namespace Corvane.Shared;

public static class FileUtil
{
    /// <summary>
    /// The trimmed text of a file embedded in any part of the program, named with its ending and as much of its
    /// path as it takes to be the only one; none when it is missing or empty.
    /// </summary>
    public static string? LoadTextFile(string fileName)
    {
        if (!fileName.Contains('.')) throw new ArgumentException($"No extension: {fileName}");
        foreach (var assembly in EngineAssemblies.All())
        {
            var resource = Array.Find(assembly.GetManifestResourceNames(), name => IsPathOf(fileName, name.Replace('\\', '/')));
            if (resource is null) continue;
            using var reader = new StreamReader(assembly.GetManifestResourceStream(resource)!);
            return reader.ReadToEnd().Trim() is { Length: > 0 } text ? text : null;
        }

        return null;
    }

    private static bool IsPathOf(string fileName, string resource) =>
        resource == fileName || resource.EndsWith($"/{fileName}", StringComparison.Ordinal);
}
