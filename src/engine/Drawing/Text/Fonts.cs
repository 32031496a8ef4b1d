using System.Reflection;
using System.Text;
using SkiaSharp;

namespace Engine;

/// <summary>
/// The fonts of all texts: Inter, and the system's where it lacks a letter. Inter comes in an assembly whose
/// one resource holds an index (names, places and lengths) and then the font files.
/// </summary>
internal static class Fonts
{
    private const string File = "fonts/Inter.dll";
    private const string Resource = "!AvaloniaResources";

    /// <summary>Part of the size above and below the baseline.</summary>
    public const float Ascent = 0.96875f;
    public const float Descent = 0.2412f;

    private static readonly Lazy<Dictionary<string, SKData>> Files = new(ReadFiles);
    private static readonly Dictionary<FontWeight, FontFace> Faces = [];
    private static readonly Dictionary<FontWeight, List<FontFace>> Fallbacks = [];

    public static FontFace Get(FontWeight weight)
    {
        if (Faces.TryGetValue(weight, out var face)) return face;
        face = new FontFace(SKTypeface.FromData(Files.Value[$"Inter-{weight}.ttf"]));
        Faces.Add(weight, face);
        return face;
    }

    /// <summary>The font that draws a letter: the wanted one, if it has it.</summary>
    public static FontFace Get(FontWeight weight, Rune letter)
    {
        var wanted = Get(weight);
        if (wanted.Has(letter.Value)) return wanted;
        if (!Fallbacks.TryGetValue(weight, out var fallbacks)) Fallbacks.Add(weight, fallbacks = []);
        if (fallbacks.Find(known => known.Has(letter.Value)) is { } face) return face;
        string[] languages = [Services.Desktop.Language.Name];
        var typeface = SKFontManager.Default.MatchCharacter(null, (int)weight, (int)SKFontStyleWidth.Normal, SKFontStyleSlant.Upright, languages, letter.Value);
        if (typeface is null) return wanted;
        face = new FontFace(typeface);
        fallbacks.Add(face);
        return face;
    }

    /// <summary>The files stay where they are: in the assembly.</summary>
    private static unsafe Dictionary<string, SKData> ReadFiles()
    {
        using var file = (UnmanagedMemoryStream)typeof(Fonts).Assembly.GetManifestResourceStream(File)!;
        var bytes = new byte[file.Length];
        file.ReadExactly(bytes);
        using var resource = (UnmanagedMemoryStream)Assembly.Load(bytes).GetManifestResourceStream(Resource)!;
        using var reader = new BinaryReader(resource);
        var start = reader.ReadInt32() + sizeof(int);
        reader.ReadInt32();
        var entries = new (string Path, int Offset, int Length)[reader.ReadInt32()];
        for (var i = 0; i < entries.Length; i++) entries[i] = (reader.ReadString(), reader.ReadInt32(), reader.ReadInt32());

        var files = new Dictionary<string, SKData>();
        foreach (var (path, offset, length) in entries)
        {
            resource.Position = start + offset;
            files.Add(Path.GetFileName(path), SKData.Create((nint)resource.PositionPointer, length));
        }

        return files;
    }
}
