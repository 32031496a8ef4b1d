namespace Corvane.FerrowShared;

public static class HashSetExtensions
{
    /// <summary>As "[1,2,3]".</summary>
    public static string AsString<T>(this HashSet<T> set) => JsonText.Write(set);
}
