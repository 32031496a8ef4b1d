namespace Engine;

/// <summary>Small values that last: whole numbers, numbers and texts by key. Changes reach the disk with <see cref="Flush"/>.</summary>
public static class Preferences
{
    public static bool Has(string key) => throw new NotImplementedException();

    public static int GetInt(string key, int fallback = 0) => throw new NotImplementedException();

    public static void SetInt(string key, int value) => throw new NotImplementedException();

    public static float GetFloat(string key, float fallback = 0) => throw new NotImplementedException();

    public static void SetFloat(string key, float value) => throw new NotImplementedException();

    public static string GetString(string key, string fallback = "") => throw new NotImplementedException();

    public static void SetString(string key, string value) => throw new NotImplementedException();

    public static void Delete(string key) => throw new NotImplementedException();

    public static void DeleteAll() => throw new NotImplementedException();

    public static void Flush() => throw new NotImplementedException();
}
