using System.IO.Compression;
using System.Reflection;
using SkiaSharp;

namespace Engine;

/// <summary>
/// The drawings in a form that is read in a hundredth of the time that SVG takes. They lie in a file beside an installed
/// program, each under its name, the sum of its SVG file and the libraries that drew it, so that none is shown in place of a
/// newer one. Without them, as in development, everything is read from the SVG files.
/// </summary>
public static class PreparedDrawings
{
    /// <summary>Pixels in which a drawing is compared with its copy.</summary>
    private const int Side = 128;

    /// <summary>The versions of the libraries that draw, without loading what only SVG files need.</summary>
    private static readonly string Libraries = string.Join('-', typeof(PreparedDrawings).Assembly.GetReferencedAssemblies()
        .Where(used => used.Name is "SkiaSharp" or "Svg.Skia").Select(used => used.Version));

    private static readonly Lazy<ZipArchive?> Archive = new(() => Open(Path.Combine(AppContext.BaseDirectory, "drawings.zip")));

    public static bool Exist => Archive.Value is not null;

    /// <summary>Prepares every drawing of the program, unless that file holds them already.</summary>
    public static void Write(string path)
    {
        foreach (var used in EngineAssemblies.All().SelectMany(assembly => assembly.GetReferencedAssemblies()).ToList()) Assembly.Load(used);
        var drawings = PictureFiles.FindDrawings().ToDictionary(drawing => KeyOf(drawing.Name, drawing.File));
        using (var former = Open(path))
        {
            if (former is not null && drawings.Keys.ToHashSet().SetEquals(former.Entries.Select(entry => entry.FullName))) return;
        }

        var unfinished = path + ".new";
        File.Delete(unfinished);
        using (var archive = ZipFile.Open(unfinished, ZipArchiveMode.Create))
        {
            foreach (var (key, (name, file)) in drawings)
            {
                using var entry = archive.CreateEntry(key, CompressionLevel.NoCompression).Open();
                entry.Write(Prepare(name, file));
            }
        }

        File.Move(unfinished, path, overwrite: true);
    }

    internal static SKPicture? Find(string name, AssemblyFile file)
    {
        if (Archive.Value?.GetEntry(KeyOf(name, file)) is not { Length: > 0 } entry) return null;
        using var stream = entry.Open();
        using var content = SKData.Create(stream, entry.Length);
        return SKPicture.Deserialize(content);
    }

    /// <summary>Nothing for one that has to be read from its SVG file.</summary>
    private static byte[] Prepare(string name, AssemblyFile file)
    {
        using var drawing = PictureFiles.Read(name, file);
        if (drawing is null) return [];
        using var content = drawing.Serialize();
        using var copy = SKPicture.Deserialize(content);
        if (Paint(drawing).SequenceEqual(Paint(copy))) return content.ToArray();

        // Its copy loses the places of a gradient's colours when the last one isn't at the end.
        EngineLog.Warning($"{name} would look different, and is left as it is.");
        return [];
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

    private static ZipArchive? Open(string path)
    {
        try
        {
            return File.Exists(path) ? ZipFile.OpenRead(path) : null;
        }
        catch (Exception exception) when (exception is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            EngineLog.Warning($"{path} cannot be read: {exception.Message}");
            return null;
        }
    }

    private static string KeyOf(string name, AssemblyFile file)
    {
        using var stream = file.Open();
        var sum = 0u;
        for (int part; (part = stream.ReadByte()) >= 0;) sum = BitOperations.Crc32C(sum, (byte)part);
        return $"{name}-{sum:x8}-{Libraries}";
    }
}
