using System.Globalization;
using System.Reflection;
using System.Xml;
using SkiaSharp;
using Svg.Skia;

namespace Engine;

/// <summary>
/// The pictures that belong to the assemblies, by the last folder of their path and their name without ending: drawings in
/// SVG, and WebP for pictures taken of the running game. Films lie beside them.
/// </summary>
internal static class PictureFiles
{
    private const string Drawing = ".svg";
    private const string Photo = ".webp";
    private static readonly Vector2 PlaceholderSize = new(100, 100);

    private static readonly Dictionary<string, AssemblyFile> Files = [];
    private static readonly HashSet<Assembly> Searched = [];
    private static readonly Dictionary<string, PictureFile> Pictures = [];

    /// <summary>The file is opened when it is first drawn, or asked for its size: most never are.</summary>
    public static IPicture? Find(string name)
    {
        if (Pictures.TryGetValue(name, out var picture)) return picture;
        if (FindFile(name) is not { } file) return null;
        picture = new PictureFile(() => Open(name, file));
        Pictures.Add(name, picture);
        return picture;
    }

    /// <summary>A film may be called like a picture.</summary>
    public static AssemblyFile? FindFilm(string name) => FindFile(name + FilmFile.Ending);

    /// <summary>Stands in for a picture that isn't there.</summary>
    public static IPicture Miss(string name)
    {
        EngineLog.Error($"There is no picture {name}. A picture is called by its own folder and its name without ending, letter for letter.");
        return new VectorPicture(PlaceholderSize, DrawPlaceholder);
    }

    /// <summary>Reads a changed file anew when its picture is next drawn.</summary>
    public static void Renew(string path)
    {
        if (!Pictures.TryGetValue(ShortName(path), out var picture)) return;
        picture.Close();
        Display.Invalidate();
    }

    /// <summary>Every drawing of the loaded assemblies.</summary>
    public static IEnumerable<(string Name, AssemblyFile File)> FindDrawings()
    {
        Search();
        return from file in Files where IsDrawing(file.Value) select (file.Key, file.Value);
    }

    /// <summary>A drawing as large as it says it is; none when it cannot be read.</summary>
    public static SKPicture? Read(string name, AssemblyFile file)
    {
        if (Load(name, file) is not { } content) return null;
        using var stream = file.Open();
        using var recorder = new SKPictureRecorder();
        var size = ReadSize(stream);
        recorder.BeginRecording(SKRect.Create(size.X, size.Y)).DrawPicture(content);
        return recorder.EndRecording();
    }

    /// <summary>Pays for the first picture's start-up, which takes far longer than the picture.</summary>
    public static void WarmUp()
    {
        if (PreparedDrawings.Exist) return;
        using var svg = new SKSvg();
        svg.FromSvg("""<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1 1"><path d="M0 0H1V1Z"/></svg>""");
    }

    private static VectorPicture Open(string name, AssemblyFile file)
    {
        if (IsDrawing(file) && PreparedDrawings.Find(name, file) is { } prepared)
        {
            return new VectorPicture(new Vector2(prepared.CullRect.Width, prepared.CullRect.Height), canvas => canvas.DrawPicture(prepared), isFile: true);
        }

        using var stream = file.Open();
        var size = IsDrawing(file) ? ReadSize(stream) : ReadPhotoSize(stream);
        var content = new Lazy<SKPicture?>(() => Load(name, file));
        return new VectorPicture(size, canvas => Draw(canvas, content.Value, size), isFile: true);
    }

    private static bool IsDrawing(AssemblyFile file) => file.Name.EndsWith(Drawing, StringComparison.Ordinal);

    private static AssemblyFile? FindFile(string name)
    {
        if (Files.TryGetValue(name, out var file)) return file;
        Search();
        return Files.TryGetValue(name, out file) ? file : null;
    }

    private static void Search()
    {
        foreach (var assembly in EngineAssemblies.All())
        {
            if (!Searched.Add(assembly)) continue;
            foreach (var file in AssemblyFile.AllOf(assembly))
            {
                var ending = Path.GetExtension(file.Name);
                if (ending is not (Drawing or Photo or FilmFile.Ending)) continue;
                var shortName = ShortName(file.Name) + (ending == FilmFile.Ending ? ending : "");
                if (Files.TryAdd(shortName, file)) continue;
                throw new InvalidOperationException($"Both {Files[shortName].Name} and {file.Name} are the picture {shortName}.");
            }
        }
    }

    private static string ShortName(string resource)
    {
        var parts = Path.ChangeExtension(resource, null).Split('/', '\\');
        return string.Join('/', parts.TakeLast(2));
    }

    private static SKPicture? Load(string name, AssemblyFile file)
    {
        try
        {
            using var stream = file.Open();
            var picture = IsDrawing(file) ? new SKSvg().Load(stream) : LoadPhoto(stream);
            return picture ?? throw new InvalidDataException("It draws nothing.");
        }
        catch (Exception exception)
        {
            EngineLog.Error($"The picture {name} cannot be read: {exception.Message}");
            return null;
        }
    }

    private static SKPicture LoadPhoto(Stream stream)
    {
        using var photo = SKImage.FromEncodedData(stream) ?? throw new InvalidDataException("It is damaged.");
        using var recorder = new SKPictureRecorder();
        recorder.BeginRecording(photo.Info.Rect).DrawImage(photo, 0, 0, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        return recorder.EndRecording();
    }

    private static Vector2 ReadPhotoSize(Stream stream)
    {
        using var codec = SKCodec.Create(stream);
        return codec is null ? PlaceholderSize : new Vector2(codec.Info.Width, codec.Info.Height);
    }

    /// <summary>The size that the picture gives itself, or else that of its view.</summary>
    private static Vector2 ReadSize(Stream stream)
    {
        using var reader = XmlReader.Create(stream);
        reader.MoveToContent();
        if (float.TryParse(reader.GetAttribute("width"), CultureInfo.InvariantCulture, out var width)
            && float.TryParse(reader.GetAttribute("height"), CultureInfo.InvariantCulture, out var height))
        {
            return new Vector2(width, height);
        }

        var view = (reader.GetAttribute("viewBox") ?? "").Split([' ', ','], StringSplitOptions.RemoveEmptyEntries);
        return view.Length == 4
            ? new Vector2(float.Parse(view[2], CultureInfo.InvariantCulture), float.Parse(view[3], CultureInfo.InvariantCulture))
            : PlaceholderSize;
    }

    private static void Draw(SKCanvas canvas, SKPicture? picture, Vector2 size)
    {
        if (picture is not null)
        {
            canvas.DrawPicture(picture);
            return;
        }

        canvas.Scale(size.X / PlaceholderSize.X, size.Y / PlaceholderSize.Y);
        DrawPlaceholder(canvas);
    }

    /// <summary>A pink tile with a cross, so that a missing picture is seen.</summary>
    private static void DrawPlaceholder(SKCanvas canvas)
    {
        using var paint = new SKPaint { Color = new SKColor(0xFF, 0xA9, 0xBF), IsAntialias = true };
        canvas.DrawRoundRect(0, 0, 100, 100, 20, 20, paint);
        paint.Color = new SKColor(0x9C, 0x17, 0x40);
        paint.StrokeWidth = 10;
        paint.StrokeCap = SKStrokeCap.Round;
        canvas.DrawLine(30, 30, 70, 70, paint);
        canvas.DrawLine(30, 70, 70, 30, paint);
    }
}
