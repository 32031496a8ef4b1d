namespace Corvane.FerrowShared;

/// <summary>Values that last, by field name. What is no plain value is kept as JSON.</summary>
/// <param name="key">Keeps the fields apart from those of other models.</param>
public sealed class Model(string? key = null) : ModelBase(key)
{
    private const int LongText = 4000;

    public int GetInt(string key, int defaultValue = 0) => GetPrefInt(key, defaultValue);

    public void SetInt(string key, int value) => SetPrefInt(key, value);

    public float GetFloat(string key, float defaultValue = 0) => GetPrefFloat(key, defaultValue);

    public void SetFloat(string key, float value) => SetPrefFloat(key, value);

    public string GetString(string key, string defaultValue = "") => GetPrefString(key, defaultValue);

    public void SetString(string key, string value) => SetPrefString(key, value);

    public bool GetBool(string key, bool defaultValue = false) => GetPrefBool(key, defaultValue);

    /// <summary>No value when none was stored.</summary>
    public bool? GetBoolNullable(string key) => GetPrefBoolNull(key);

    public void SetBool(string key, bool value) => SetPrefBool(key, value);

    public DateTime GetDateTime(string key, DateTime defaultValue = default) => GetPrefDateTime(key, defaultValue);

    public void SetDateTime(string key, DateTime value) => SetPrefDateTime(key, value);

    /// <summary>Throws when what is stored is no T.</summary>
    public T? Get<T>(string key) => Get<T?>(key, default);

    public T Get<T>(string key, T defaultValue)
    {
        var text = GetPrefString(key);
        return text.Length == 0 ? defaultValue : JsonText.Read<T>(text)!;
    }

    /// <summary>False when nothing is stored or, with a log line, when it is no T.</summary>
    public bool TryGet<T>(string key, out T? result)
    {
        result = default;
        var text = GetPrefString(key);
        if (text.Length == 0) return false;
        if (text.Length > LongText)
        {
            Log.Warning($"TryGet - Fetched key {key}, has very large string of len:{text.Length} that will now de-serialize: '{text.Truncate(400)}'");
        }

        try
        {
            result = JsonText.Read<T>(text);
            return true;
        }
        catch (Exception exception) when (exception is System.Text.Json.JsonException or NotSupportedException)
        {
            Log.Error($"TryGet - exception thrown trying to de-serialize: '{text.Truncate(3000)}'");
            Log.Exception(exception);
            return false;
        }
    }

    public void Set<T>(string key, T value) => SetPrefString(key, JsonText.Write(value));

    public void Remove(string key) => Preferences.Delete(GetPrefKey(key));

    public bool HasKey(string key) => Preferences.Has(GetPrefKey(key));
}
