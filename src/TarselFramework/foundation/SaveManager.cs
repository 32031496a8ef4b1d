using System.Buffers;
using System.Buffers.Text;
using System.Text;
using System.Text.Json;

/// <summary>Keeps records in the user's data folder, one file a key. Load with the switches used to save.</summary>
public static class SaveManager
{
    private const string Folder = "saveData";

    private static readonly SearchValues<char> NotInFileNames =
        SearchValues.Create([.. "<>:\"/\\|?*", .. Enumerable.Range(0, 32).Select(code => (char)code)]);

    private static readonly JsonSerializerOptions Options = new() { IncludeFields = true };

    public static void Salva<T>(string chiave, T valore, bool valoreCriptato = true, bool nomeFileCriptato = false)
    {
        if (PathOf(chiave, nomeFileCriptato) is not { } path) return;
        try
        {
            var json = JsonSerializer.SerializeToUtf8Bytes(valore, Options);
            UserData.Write(path, valoreCriptato ? Encoding.ASCII.GetBytes(Convert.ToBase64String(json)) : json);
        }
        catch (Exception exception) when (exception is JsonException or NotSupportedException)
        {
            Log.Exception(exception);
        }
    }

    /// <summary>The saved value, or none when there is none to be read.</summary>
    public static T? Carica<T>(string chiave, bool valoreCriptato = true, bool nomeFileCriptato = false)
    {
        if (PathOf(chiave, nomeFileCriptato) is not { } path || UserData.Read(path) is not { } content) return default;
        try
        {
            var json = valoreCriptato ? Convert.FromBase64String(Encoding.ASCII.GetString(content)) : content;
            return JsonSerializer.Deserialize<T>(json, Options);
        }
        catch (Exception exception) when (exception is JsonException or FormatException or NotSupportedException)
        {
            Log.Exception(exception);
            return default;
        }
    }

    private static string? PathOf(string key, bool encoded)
    {
        if (key.Length == 0)
        {
            Log.Warning("SAVE MANAGER: la chiave è vuota");
            return null;
        }

        if (encoded) return $"{Folder}/{Base64Url.EncodeToString(Encoding.UTF8.GetBytes(key))}.json";
        if (!key.AsSpan().ContainsAny(NotInFileNames)) return $"{Folder}/{key}.json";
        Log.Warning($"SAVE MANAGER: la chiave \"{key}\" non può essere il nome di un file");
        return null;
    }
}
