using System.Reflection;
using System.Text.Encodings.Web;
using System.Text.Json;

/// <summary>The files of the languages, from the English texts to what they say there.</summary>
internal static class LanguageFiles
{
    private const string Folder = "texts/";

    private static readonly Assembly Shell = typeof(Gioco).Assembly;

    private static readonly JsonSerializerOptions Readable = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static IEnumerable<string> Names =>
        Shell.GetManifestResourceNames().Where(static file => file.StartsWith(Folder, StringComparison.Ordinal)).Order(StringComparer.Ordinal);

    public static Dictionary<string, string> Read(string name) =>
        JsonSerializer.Deserialize<Dictionary<string, string>>(Shell.GetManifestResourceStream(name)!)!;

    /// <summary>What the program says and the file doesn't. A country's file has only what it says otherwise.</summary>
    public static IReadOnlyList<string> MissingIn(string name) =>
        name.Contains('-') ? [] : [.. WrittenTexts.All.Except(Read(name).Where(static text => text.Value != "").Select(static text => text.Key))];

    /// <summary>What the file has and the program doesn't say any more.</summary>
    public static IReadOnlyList<string> NeedlessIn(string name) => [.. Read(name).Keys.Except(WrittenTexts.All)];

    /// <summary>Prints, for each file, the lines to add and to fill in, and those to delete. False when there are none.</summary>
    public static bool PrintGaps()
    {
        var gaps = false;
        foreach (var name in Names)
        {
            gaps |= Print(name, "lacks", MissingIn(name)) | Print(name, "no longer needs", NeedlessIn(name));
        }

        return gaps;
    }

    private static bool Print(string name, string problem, IReadOnlyList<string> texts)
    {
        if (texts.Count == 0) return false;
        Console.WriteLine($"src/shell/{name} {problem}:");
        foreach (var text in texts) Console.WriteLine($"  {JsonSerializer.Serialize(text, Readable)}: \"\",");
        return true;
    }
}
