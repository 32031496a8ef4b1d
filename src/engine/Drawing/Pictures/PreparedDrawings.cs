using System.Reflection;
using SkiaSharp;

namespace Engine;

/// <summary>
/// The drawings in a form that is read in a hundredth of the time that SVG takes. They lie beside an installed program;
/// without them, as in development, everything is read from the SVG files.
/// </summary>
public static class PreparedDrawings
{
    private static readonly string Folder = Path.Combine(AppContext.BaseDirectory, "drawings");

    public static bool Exist { get; } = Directory.Exists(Folder);

    /// <summary>Prepares every drawing of the program, in place of older ones.</summary>
    public static void Write()
    {
        if (Exist) Directory.Delete(Folder, recursive: true);
        foreach (var used in EngineAssemblies.All().SelectMany(assembly => assembly.GetReferencedAssemblies()).ToList()) Assembly.Load(used);
        foreach (var (name, assembly, drawing) in PictureFiles.ReadDrawings())
        {
            using var content = drawing.Serialize();
            var path = PathOf(name, assembly);
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            File.WriteAllBytes(path, content.AsSpan());
        }
    }

    internal static SKPicture? Find(string name, Assembly assembly)
    {
        if (!Exist) return null;
        using var content = SKData.Create(PathOf(name, assembly));
        return content is null ? null : SKPicture.Deserialize(content);
    }

    /// <summary>Every build of an assembly has a folder of its own, so that none shows the pictures of another.</summary>
    private static string PathOf(string name, Assembly assembly) =>
        Path.Combine(Folder, $"{assembly.ManifestModule.ModuleVersionId:N}", name + ".skp");
}
