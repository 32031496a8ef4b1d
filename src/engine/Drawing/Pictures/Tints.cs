using SkiaSharp;

namespace Engine;

/// <summary>The filters that colour pictures, kept because the same tints come again and again.</summary>
internal static class Tints
{
    private const int Most = 1024;

    private static readonly Dictionary<uint, SKColorFilter> Filters = [];

    /// <summary>None for white. Opacity is left to the paint.</summary>
    public static SKColorFilter? Get(Color tint)
    {
        if (tint is { R: 1, G: 1, B: 1 }) return null;
        var color = (SKColor)tint.WithAlpha(1).ToSkia();
        if (Filters.TryGetValue((uint)color, out var filter)) return filter;
        if (Filters.Count == Most)
        {
            foreach (var old in Filters.Values) old.Dispose();
            Filters.Clear();
        }

        filter = SKColorFilter.CreateBlendMode(color, SKBlendMode.Modulate);
        Filters.Add((uint)color, filter);
        return filter;
    }
}
