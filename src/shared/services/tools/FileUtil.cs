namespace Corvane.Shared;

/// <summary>Files embedded in any part of the program, named with as much of their path as it takes to be the only one.</summary>
public static class FileUtil
{
    /// <summary>The trimmed text of a file, named with its ending; none when it is missing or empty.</summary>
    public static string? LoadTextFile(string fileName)
    {
        if (!fileName.Contains('.')) throw new ArgumentException($"No extension: {fileName}");
        using var stream = Open(fileName, path => path);
        if (stream is null) return null;
        using var reader = new StreamReader(stream);
        return reader.ReadToEnd().Trim() is { Length: > 0 } text ? text : null;
    }

    /// <summary>A file named without its ending, or none.</summary>
    public static Stream? OpenResource(string name) => Open(name, path => Path.ChangeExtension(path, null));

    private static Stream? Open(string name, Func<string, string> nameOf)
    {
        foreach (var assembly in EngineAssemblies.All())
        {
            var resource = Array.Find(assembly.GetManifestResourceNames(), path => IsPathOf(name, nameOf(path.Replace('\\', '/'))));
            if (resource is not null) return assembly.GetManifestResourceStream(resource);
        }

        return null;
    }

    private static bool IsPathOf(string fileName, string resource) =>
        resource == fileName || resource.EndsWith($"/{fileName}", StringComparison.Ordinal);
}
