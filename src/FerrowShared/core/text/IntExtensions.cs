namespace Corvane.FerrowShared;

public static class IntExtensions
{
    private const string Postfixes = "KMGTPEZY";
    private const int PostfixCount = 32;

    /// <summary>The lower bound wins over an upper one below it.</summary>
    public static int Clamp(this int v, int minValue, int maxValue) => v < minValue ? minValue : Math.Min(v, maxValue);

    /// <summary>The number itself when it is one; 0 for what is below 1.</summary>
    public static int NextPowerOf2(this int x) => x < 1 ? 0 : (int)BitOperations.RoundUpToPowerOf2((uint)x);

    public static long NextPowerOf2(this long x) => x < 1 ? 0 : (long)BitOperations.RoundUpToPowerOf2((ulong)x);

    /// <summary>The lowest power of 2 that isn't below the number; above a number that isn't whole, the next one.</summary>
    public static double NextPowerOf2(this double x)
    {
        if (x <= 0) return 0;
        var power = Math.ScaleB(1, Math.ILogB(x));
        return power == x && double.IsInteger(x) ? x : 2 * power;
    }

    /// <summary>As "12M": divided by 1000 for each letter while it exceeds the limits, of which the first holds for "K".</summary>
    public static string ToPostfixedString(this long value, long limitBeforePostfixK, long limitBeforePostfixRest, bool commaSeparated) =>
        Shorten(value, limitBeforePostfixK, limitBeforePostfixRest, commaSeparated);

    public static string ToPostfixedString(this double value, long limitBeforePostfixK, long limitBeforePostfixRest, bool commaSeparated) =>
        Shorten(value, limitBeforePostfixK, limitBeforePostfixRest, commaSeparated);

    private static string Shorten<T>(T value, long limitK, long limitRest, bool commaSeparated) where T : INumber<T>
    {
        var (v, postfix) = (value, "");
        for (var i = 0; v > T.CreateChecked(i == 0 ? limitK : limitRest); i++)
        {
            if (i == PostfixCount)
            {
                Log.Error($"ToPostfixedString({value}) - ran out of postfixes. v:{v}, idx:{i}, limits:{limitK}, {limitRest}");
                break;
            }

            postfix = Postfixes[i % Postfixes.Length] + new string('Y', i / Postfixes.Length);
            v /= T.CreateChecked(1000);
        }

        var whole = long.CreateSaturating(v);
        return (commaSeparated ? whole.ToString("n0") : whole.ToString()) + postfix;
    }
}
