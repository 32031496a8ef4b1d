using System.Globalization;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Engine;

/// <summary>Small values that last: whole numbers, numbers and texts by key. Changes go to the disk with <see cref="Flush"/>.</summary>
public static class Preferences
{
    private const string File = "preferences.json";
    private const string PreviousFile = "preferences.previous.json";

    private static readonly JsonWriterOptions Readable = new()
    {
        Indented = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    /// <summary>People edit the file, too.</summary>
    private static readonly JsonDocumentOptions Lenient = new() { AllowTrailingCommas = true };

    // Holds int, float and string.
    private static SortedDictionary<string, object>? entries;
    private static bool changed;
    private static Task<bool> saved = Task.FromResult(true);

    private static SortedDictionary<string, object> Entries => entries ??= Load();

    public static bool Has(string key) => Entries.ContainsKey(key);

    public static int GetInt(string key, int fallback = 0) => Get(key, fallback);

    public static void SetInt(string key, int value) => Set(key, value);

    public static float GetFloat(string key, float fallback = 0) => Get(key, fallback);

    public static void SetFloat(string key, float value)
    {
        if (!float.IsFinite(value)) throw new ArgumentException($"{key} cannot keep {value}.");
        Set(key, value);
    }

    public static string GetString(string key, string fallback = "") => Get(key, fallback);

    public static void SetString(string key, string value) => Set(key, value);

    public static void Delete(string key) => changed |= Entries.Remove(key);

    /// <summary>Does not wait for the disk. What it refused goes along with the next time.</summary>
    public static void Flush()
    {
        var refused = saved is { IsCompletedSuccessfully: true, Result: false };
        if (!changed && !refused) return;
        saved = UserData.Write(File, Serialize(Entries), PreviousFile);
        changed = false;
    }

    /// <summary>The next question reads the file again.</summary>
    internal static void Forget()
    {
        entries = null;
        changed = false;
        saved = Task.FromResult(true);
    }

    /// <summary>An entry of another kind counts as missing.</summary>
    private static T Get<T>(string key, T fallback) => Entries.TryGetValue(key, out var value) && value is T typed ? typed : fallback;

    private static void Set(string key, object value)
    {
        if (Entries.TryGetValue(key, out var old) && old.Equals(value)) return;
        Entries[key] = value;
        changed = true;
    }

    private static SortedDictionary<string, object> Load() =>
        Load(File) ?? Load(PreviousFile) ?? new SortedDictionary<string, object>(StringComparer.Ordinal);

    private static SortedDictionary<string, object>? Load(string file)
    {
        if (UserData.Read(file) is not { } content) return null;
        try
        {
            return Parse(content);
        }
        catch (Exception exception) when (exception is JsonException or InvalidOperationException)
        {
            UserData.SetAside(file);
            return null;
        }
    }

    private static SortedDictionary<string, object> Parse(byte[] content)
    {
        using var document = JsonDocument.Parse(content, Lenient);
        var read = new SortedDictionary<string, object>(StringComparer.Ordinal);
        foreach (var entry in document.RootElement.EnumerateObject())
        {
            try
            {
                read[entry.Name] = ParseValue(entry.Value);
            }
            catch (Exception exception) when (exception is FormatException or InvalidOperationException)
            {
                EngineLog.Warning($"{File}: {entry} is no preference and was skipped.");
            }
        }

        return read;
    }

    private static object ParseValue(JsonElement value)
    {
        if (value.ValueKind == JsonValueKind.String) return value.GetString()!;
        if (!value.GetRawText().AsSpan().ContainsAny('.', 'E', 'e')) return value.GetInt32();
        var number = value.GetSingle();
        return float.IsFinite(number) ? number : throw new FormatException($"{value} is too large.");
    }

    private static byte[] Serialize(SortedDictionary<string, object> written)
    {
        using var stream = new MemoryStream();
        using (var json = new Utf8JsonWriter(stream, Readable))
        {
            json.WriteStartObject();
            foreach (var (key, value) in written)
            {
                json.WritePropertyName(key);
                if (value is string text) json.WriteStringValue(text);
                else if (value is float number) json.WriteRawValue(NumberWithPoint(number));
                else json.WriteNumberValue((int)value);
            }

            json.WriteEndObject();
        }

        return stream.ToArray();
    }

    /// <summary>A number that is not whole by kind is told from one that is by its point.</summary>
    private static string NumberWithPoint(float number)
    {
        var text = number.ToString("R", CultureInfo.InvariantCulture);
        return text.AsSpan().ContainsAny('.', 'E') ? text : text + ".0";
    }
}
