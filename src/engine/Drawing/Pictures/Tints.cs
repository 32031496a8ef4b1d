using SkiaSharp;

namespace Engine;

/// <summary>The filters that colour pictures, kept because the same tints come again and again.</summary>
internal static class Tints
{
    private const int Most = 1024;

    private static readonly SKColorFilter Grey = SKColorFilter.CreateColorMatrix(
    [
        0.3f, 0.59f, 0.11f, 0, 0,
        0.3f, 0.59f, 0.11f, 0, 0,
        0.3f, 0.59f, 0.11f, 0, 0,
        0, 0, 0, 1, 0,
    ]);

    private static readonly Dictionary<(SKColor Tint, bool Greyed), SKColorFilter> Filters = [];

    /// <summary>None for white. Opacity is left to the paint.</summary>
    public static SKColorFilter? Get(Color tint, bool greyed)
    {
        if (tint is { R: 1, G: 1, B: 1 }) return greyed ? Grey : null;
        var key = ((SKColor)tint.WithAlpha(1).ToSkia(), greyed);
        if (Filters.TryGetValue(key, out var filter)) return filter;
        if (Filters.Count == Most)
        {
            foreach (var old in Filters.Values) old.Dispose();
            Filters.Clear();
        }

        filter = SKColorFilter.CreateBlendMode(key.Item1, SKBlendMode.Modulate);
        if (greyed) filter = SKColorFilter.CreateCompose(filter, Grey);
        Filters.Add(key, filter);
        return filter;
    }
}
