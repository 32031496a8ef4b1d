/*
 * Turns values into short text, with the overload chosen from the type known at compile time.
 * Sequences and dictionaries put brackets or braces around items joined through AsString; a
 * generic item falls to the JSON overload, so a vector inside a list is written as JSON, not as
 * "[x,y]".
 */
namespace Corvane.FerrowShared;

/// <content>Values as short texts, for logs and settings.</content>
public static partial class Utils
{
    public static string AsString(Vector2 v) => $"[{v.X},{v.Y}]";

    public static string AsString(Vector3 v) => $"[{v.X},{v.Y},{v.Z}]";

    public static string AsString(Vector2Int v) => $"[{v.X},{v.Y}]";

    public static string AsString(Vector3Int v) => $"[{v.X},{v.Y},{v.Z}]";

    public static string AsString(Bounds b) => $"[min:{AsString(b.Min)}, max:{AsString(b.Max)}]";

    /// <summary>As "[1, 2, 3]", each item as JSON.</summary>
    public static string AsString<T>(IEnumerable<T>? v) => v is null ? "null" : $"[{v.Join(AsString)}]";

    public static string AsString<TKey, TValue>(IReadOnlyDictionary<TKey, TValue> v) => DictAsString(v);

    /// <summary>
    /// A variable typed as Dictionary would otherwise bind to the JSON overload, which matches its
    /// type exactly.
    /// </summary>
    public static string AsString<TKey, TValue>(Dictionary<TKey, TValue> v) where TKey : notnull => DictAsString(v);

    /// <summary>
    /// The outer doubled braces print literal ones: 1 mapped to 2 gives "{1:2}".
    /// </summary>
    public static string DictAsString<TKey, TValue>(IReadOnlyDictionary<TKey, TValue> v) => $"{{{v.Join(AsString)}}}";

    /// <summary>As "key:value".</summary>
    public static string AsString<TKey, TValue>(KeyValuePair<TKey, TValue> pair) => $"{AsString(pair.Key)}:{AsString(pair.Value)}";

    /// <summary>As JSON.</summary>
    public static string AsString<T>(T v) => JsonText.Write(v);

    /// <summary>As "[1, 2, 3]", or "null".</summary>
    public static string AsString2<T>(IEnumerable<T>? l) => l.AsString2();
}
