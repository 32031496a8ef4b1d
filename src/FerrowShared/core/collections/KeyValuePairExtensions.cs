namespace Corvane.FerrowShared;

public static class KeyValuePairExtensions
{
    /// <summary>As "[key, value]".</summary>
    public static string AsString<TKey, TValue>(this KeyValuePair<TKey, TValue> pair) =>
        $"[{JsonText.Write(pair.Key)}, {JsonText.Write(pair.Value)}]";
}
