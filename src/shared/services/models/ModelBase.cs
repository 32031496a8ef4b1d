/*
 * Gives models typed access to the preferences, under keys built from the model's name, an
 * optional storage id and the field's name. Nothing is loaded here by itself: a subclass calls
 * Load, usually from its constructor. In Save it sets its entries first and calls the base last,
 * which flushes them. Booleans are kept as whole numbers, doubles and times as culture-independent
 * text.
 */
using System.Globalization;

namespace Corvane.Shared;

/// <summary>
/// A model that lasts: each field has an entry of its own in the preferences. Subclasses read their fields
/// in <see cref="Load"/> and write them in <see cref="Save"/>.
/// </summary>
public abstract class ModelBase(string? storageId = null)
{
    private const string DateFormat = "u";
    private const string FormerDateFormat = "dd/MM/yyyy HH:mm:ss";

    /// <summary>
    /// Part of every key, so renaming a model that doesn't override this cuts it off from its
    /// stored entries. An override with a fixed name lets subclasses share the base's entries.
    /// </summary>
    protected virtual string storageName => GetType().Name;

    public virtual void Save() => Preferences.Flush();

    public virtual void Load()
    {
    }

    /// <summary>
    /// The storage id keeps instances of one type apart: field "levelNumber" of GameUser with id
    /// "abc" is stored as "GameUser.abc.levelNumber".
    /// </summary>
    protected string GetPrefKey(string fieldName) =>
        storageId is null ? $"{storageName}.{fieldName}" : $"{storageName}.{storageId}.{fieldName}";

    protected int GetPrefInt(string fieldName, int fallback = 0) => Preferences.GetInt(GetPrefKey(fieldName), fallback);

    protected void SetPrefInt(string fieldName, int value) => Preferences.SetInt(GetPrefKey(fieldName), value);

    protected float GetPrefFloat(string fieldName, float fallback = 0) => Preferences.GetFloat(GetPrefKey(fieldName), fallback);

    protected void SetPrefFloat(string fieldName, float value) => Preferences.SetFloat(GetPrefKey(fieldName), value);

    protected string GetPrefString(string fieldName, string fallback = "") => Preferences.GetString(GetPrefKey(fieldName), fallback);

    protected void SetPrefString(string fieldName, string value) => Preferences.SetString(GetPrefKey(fieldName), value);

    protected bool GetPrefBool(string fieldName, bool fallback = false) => GetPrefInt(fieldName, fallback ? 1 : 0) == 1;

    protected void SetPrefBool(string fieldName, bool value) => SetPrefInt(fieldName, value ? 1 : 0);

    /// <summary>No value when none was ever stored.</summary>
    protected bool? GetPrefBoolNull(string fieldName) => GetPrefInt(fieldName, -1) switch
    {
        1 => true,
        0 => false,
        _ => null,
    };

    /// <summary>
    /// "R" gives text that reads back as the same number, and the invariant culture keeps the
    /// decimal point on every system.
    /// </summary>
    protected void SetPrefDouble(string fieldName, double value) =>
        SetPrefString(fieldName, value.ToString("R", CultureInfo.InvariantCulture));

    /// <summary>The stored number, also if it was once stored as a whole one.</summary>
    protected double GetPrefDoubleWithIntFallback(string fieldName, double fallback = 0)
    {
        var key = GetPrefKey(fieldName);
        if (!Preferences.Has(key)) return fallback;
        var text = Preferences.GetString(key);
        if (double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var value)) return value;
        Log.Warning($"{key} holds no number with decimals (\"{text}\"): reading a whole one.");
        // The lowest int marks "no whole number here either", so a stored value equal to it also
        // yields the fallback.
        var whole = Preferences.GetInt(key, int.MinValue);
        return whole == int.MinValue ? fallback : whole;
    }

    /// <summary>Keeps the value's own clock time to the second, whatever its zone.</summary>
    protected void SetPrefDateTime(string fieldName, DateTime value) =>
        SetPrefString(fieldName, value.ToString(DateFormat, CultureInfo.InvariantCulture));

    protected DateTime GetPrefDateTime(string fieldName, DateTime fallback = default)
    {
        var text = GetPrefString(fieldName);
        if (text.Length == 0) return fallback;
        // Both formats are read, but SetPrefDateTime writes only the first, so a value in the
        // day-first format changes over when its model is next saved.
        if (TryParse(text, DateFormat, out var value) || TryParse(text, FormerDateFormat, out value)) return value;
        Log.Error($"Couldn't parse {text}");
        return fallback;
    }

    private static bool TryParse(string text, string format, out DateTime value) =>
        DateTime.TryParseExact(text, format, CultureInfo.InvariantCulture, DateTimeStyles.None, out value);
}
