using System.Reflection;

namespace Engine;

/// <summary>A file that belongs to an assembly: compiled in, or in its project's folder for whoever works on it.</summary>
internal sealed record AssemblyFile(Assembly Assembly, string Name, string? Folder)
{
    public static IEnumerable<AssemblyFile> AllOf(Assembly assembly)
    {
        var folder = Sources.FolderOf(assembly);
        var names = folder is null
            ? assembly.GetManifestResourceNames()
            : Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Select(path => Path.GetRelativePath(folder, path));
        return names.Select(name => new AssemblyFile(assembly, name, folder));
    }

    public Stream Open() => Folder is null ? Assembly.GetManifestResourceStream(Name)! : File.OpenRead(Path.Combine(Folder, Name));
}
