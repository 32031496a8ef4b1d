using System.Reflection;
using SkiaSharp;

namespace Engine;

/// <summary>
/// The drawings in a form that is read in a hundredth of the time that SVG takes. They lie beside an installed program;
/// without them, as in development, everything is read from the SVG files.
/// </summary>
public static class PreparedDrawings
{
    /// <summary>Pixels in which a drawing is compared with its copy.</summary>
    private const int Side = 128;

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
            using var copy = SKPicture.Deserialize(content);
            if (!Paint(drawing).SequenceEqual(Paint(copy)))
            {
                // A copied gradient whose last stop is not at its end loses the places of all.
                EngineLog.Warning($"{name} would look different, and is left as it is.");
                continue;
            }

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

    private static byte[] Paint(SKPicture drawing)
    {
        var size = drawing.CullRect.Size;
        using var pixels = new SKBitmap(Side, Side);
        using var canvas = new SKCanvas(pixels);
        canvas.Scale(Side / size.Width, Side / size.Height);
        canvas.DrawPicture(drawing);
        return pixels.Bytes;
    }

    /// <summary>Every build of an assembly has a folder of its own, so that none shows the pictures of another.</summary>
    private static string PathOf(string name, Assembly assembly) =>
        Path.Combine(Folder, $"{assembly.ManifestModule.ModuleVersionId:N}", name + ".skp");
}
