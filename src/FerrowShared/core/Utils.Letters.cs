namespace Corvane.FerrowShared;

/// <content>Orders of letters.</content>
public static partial class Utils
{
    public static void Swap(ref char a, ref char b) => (a, b) = (b, a);

    /// <summary>Every order of the letters from one place to another. The array changes meanwhile.</summary>
    public static IEnumerable<string> GetPermutations(char[] list, int k, int m)
    {
        if (k == m) yield return new string(list);
        for (var i = k; i <= m; i++)
        {
            Swap(ref list[k], ref list[i]);
            foreach (var permutation in GetPermutations(list, k + 1, m)) yield return permutation;
            Swap(ref list[k], ref list[i]);
        }
    }

    public static IEnumerable<string> GetPermutations(string s) => GetPermutations(s.ToCharArray(), 0, s.Length - 1);

    /// <summary>The letters in the order of their codes.</summary>
    public static string GetAlphaOrderedPermutation(string s) => string.Concat(s.Order());
}
