using SkiaSharp;

namespace Engine;

/// <summary>Cel shading: the steps from light to dark that a colour takes on a body, those of the collection's colour ramps.</summary>
internal sealed class Tones
{
    /// <summary>How much light each step but the darkest needs.</summary>
    public static readonly float[] Thresholds = [-0.25f, 0.14f, 0.86f];

    private static readonly Dictionary<Color, Tones> Known = [];

    private readonly SKColor[] steps;

    private Tones(Color color)
    {
        steps = [Darken(color, 0.69f, 1.75f, 0.2f), Darken(color, 0.9f, 1.3f, 0.1f), ToSkia(color), Lighten(color)];
    }

    /// <summary>From the darkest, 0, to the lightest.</summary>
    public SKColor this[int step] => steps[step];

    public static Tones Of(Color color)
    {
        if (Known.TryGetValue(color, out var tones)) return tones;
        // Colours that fade would otherwise pile up.
        if (Known.Count > 500) Known.Clear();
        return Known[color] = new Tones(color);
    }

    /// <summary>The step that a surface shows which gets that share of the light, from -1 to 1.</summary>
    public static int StepOf(float light)
    {
        var step = 0;
        while (step < Thresholds.Length && light >= Thresholds[step]) step++;
        return step;
    }

    /// <summary>Dark colours shine less.</summary>
    private static SKColor Lighten(Color color)
    {
        var strongest = MathF.Max(color.R, MathF.Max(color.G, color.B));
        return ToSkia(Color.Lerp(color, Color.White.WithAlpha(color.A), 0.27f * strongest * strongest));
    }

    /// <summary>Darker tones are richer and lean towards ink.</summary>
    private static SKColor Darken(Color color, float share, float power, float ink)
    {
        var (strongest, weakest) = (MathF.Max(color.R, MathF.Max(color.G, color.B)), MathF.Min(color.R, MathF.Min(color.G, color.B)));
        ink *= (strongest - weakest) * (1 - color.B);
        return ToSkia(new Color(
            share * MathF.Pow(color.R, power), share * MathF.Pow(color.G, power), share * MathF.Pow(color.B, power) + ink, color.A));
    }

    public static SKColor ToSkia(Color color) =>
        new((byte)(color.R * 255 + 0.5f), (byte)(color.G * 255 + 0.5f), (byte)(color.B * 255 + 0.5f), (byte)(color.A * 255 + 0.5f));
}
