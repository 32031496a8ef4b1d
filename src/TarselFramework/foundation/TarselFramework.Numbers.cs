public static partial class TarselFramework
{
    public static float OneMinus(float x) => 1 - x;

    public static float Abs(float x) => MathF.Abs(x);

    public static int Abs(int x) => Math.Abs(x);

    /// <summary>Unlike <see cref="Math.Clamp(float, float, float)"/> it never throws: the upper bound wins.</summary>
    public static float Clamp(float value, float min, float max) => MathF.Min(MathF.Max(value, min), max);

    public static int Clamp(int value, int min, int max) => Math.Min(Math.Max(value, min), max);

    public static float Remap(float valore, float minimoOriginale, float massimoOriginale, float minimoNuovo, float massimoNuovo)
    {
        var range = massimoOriginale - minimoOriginale;
        return range == 0 ? minimoNuovo : (valore - minimoOriginale) / range * (massimoNuovo - minimoNuovo) + minimoNuovo;
    }

    public static float Remappa(float valore, float minimoOriginale, float massimoOriginale, float minimoNuovo, float massimoNuovo) =>
        Remap(valore, minimoOriginale, massimoOriginale, minimoNuovo, massimoNuovo);

    public static float Lerpa(float a, float b, float t, Curve? curve = null) =>
        a + (b - a) * Clamp(curve?.Evaluate(t) ?? t, 0, 1);

    public static float Lerpa(Vector2 interval, float t, Curve? curve = null) => Lerpa(interval.X, interval.Y, t, curve);

    /// <summary>Adds 1 and gives the new value, which stays below the upper bound.</summary>
    public static int Incrementa(ref int value, int upperBound, IncreaseKind kind = IncreaseKind.Loop, int lowerBound = 0)
    {
        value++;
        if (value >= upperBound) value = kind == IncreaseKind.Loop ? lowerBound : upperBound - 1;
        return value;
    }

    /// <summary>The bounds may come in either order.</summary>
    public static bool IsCompreso(float value, float a, float b, bool inclusive = true)
    {
        var (min, max) = a < b ? (a, b) : (b, a);
        return inclusive ? value >= min && value <= max : value > min && value < max;
    }

    public static bool IsUgualeApprossivamente(float a, float b, float tolerance = 0.1f) => MathF.Abs(a - b) <= tolerance;

    public static bool IsUgualeApprossivamente(Vector3 a, Vector3 b, float distance) => Vector3.Distance(a, b) <= distance;

    public static bool IsTrue(bool[] values) => Array.TrueForAll(values, static value => value);
}
