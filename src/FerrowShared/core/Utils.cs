using System.Globalization;

namespace Corvane.FerrowShared;

/// <summary>Small help that has no better place.</summary>
public static partial class Utils
{
    public static readonly IReadOnlyList<Difficulty> standardDifficulties = [Difficulty.Easy, Difficulty.Medium, Difficulty.Hard];

    public static readonly IReadOnlyList<Difficulty> difficultiesIncludingXHard = [.. standardDifficulties, Difficulty.ExtraHard];

    /// <summary>Asks for a value once and keeps it.</summary>
    public static T GetCachedValue<T>(ref T? cachedValue, Func<T> getter) where T : struct => cachedValue ??= getter();

    /// <summary>Whether the values can serve as places in an array.</summary>
    public static bool HasConsecutiveValuesFromZero<T>() where T : struct, Enum
    {
        var values = Enum.GetValues<T>().Select(value => Convert.ToInt64(value, CultureInfo.InvariantCulture)).Order();
        return values.Index().All(item => item.Item == item.Index);
    }
}
