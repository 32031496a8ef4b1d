using System.Globalization;

namespace Corvane.FerrowShared;

/// <summary>
/// Takes the values and buttons that code offers to a debug panel. No panel comes with the game, so what is registered
/// goes nowhere.
/// </summary>
public sealed class DebugOptions
{
    public const string DefaultCategory = "Default";

    public static bool IsDebugPanelVisible => false;

    /// <summary>Red, green and blue, as "0.500, 0.500, 0.500".</summary>
    public static string ColorToString(Color color) => $"{color.R:F3}, {color.G:F3}, {color.B:F3}";

    public static bool TryGetColorFromString(string text, out Color color)
    {
        color = default;
        var parts = text.Split(',');
        if (parts.Length != 3) return false;
        Span<float> channels = stackalloc float[3];
        for (var i = 0; i < 3; i++)
        {
            if (!float.TryParse(parts[i], NumberStyles.Float | NumberStyles.AllowThousands, null, out channels[i])) return false;
        }

        color = new Color(channels[0], channels[1], channels[2]);
        return true;
    }

    public static void ShowBugReportSheet(bool takeScreenshot = true, string? descriptionContent = null)
    {
    }

    public Category CreateCategory(string category) => new(category, this);

    public void SetUIScale(float scale)
    {
    }

    public void Add<T>(string name, Func<T> getter, Action<T>? setter = null, string category = DefaultCategory)
    {
    }

    public void Add<T>(string name, double min, double maxInclusive, Func<T> getter, Action<T>? setter = null, string category = DefaultCategory)
    {
    }

    public void AddFromMethod(string name, Action callback, string category = DefaultCategory)
    {
    }

    public void AddColorAsRGBFloats(string name, Func<Color> getter, Action<Color>? setter = null, string category = DefaultCategory)
    {
    }

    public void AddColorAsRGBHexString(string name, Func<Color> getter, Action<Color>? setter = null, string category = DefaultCategory)
    {
    }

    public void PinOptions(IReadOnlyList<string> options)
    {
    }

    public void RemoveOptions()
    {
    }

    /// <summary>Options that stand together.</summary>
    public sealed class Category(string category, DebugOptions opts)
    {
        public void Add<T>(string name, Func<T> getter, Action<T>? setter = null) => opts.Add(name, getter, setter, category);

        public void Add<T>(string name, double min, double maxInclusive, Func<T> getter, Action<T>? setter = null) =>
            opts.Add(name, min, maxInclusive, getter, setter, category);

        public void AddFromMethod(string name, Action callback) => opts.AddFromMethod(name, callback, category);

        public void AddColorAsRGBFloats(string name, Func<Color> getter, Action<Color>? setter = null) =>
            opts.AddColorAsRGBFloats(name, getter, setter, category);

        public void AddColorAsRGBHexString(string name, Func<Color> getter, Action<Color>? setter = null) =>
            opts.AddColorAsRGBHexString(name, getter, setter, category);

        public void PinOptions(IReadOnlyList<string> options) => opts.PinOptions(options);
    }
}
