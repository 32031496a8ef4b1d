namespace Corvane.Shared;

/// <summary>
/// Files embedded in any part of the program, named with their path or as much of its end as it takes to be the only one. A whole
/// path comes before the end of a longer one.
/// </summary>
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
        var files =
            from assembly in EngineAssemblies.All()
            from resource in assembly.GetManifestResourceNames()
            let path = nameOf(resource.Replace('\\', '/'))
            where path == name || path.EndsWith($"/{name}", StringComparison.Ordinal)
            orderby path.Length
            select assembly.GetManifestResourceStream(resource);
        return files.FirstOrDefault();
    }
}
