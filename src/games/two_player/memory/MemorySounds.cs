namespace Corvane.Lumira.Memory;

/// <summary>Cloth, and what disappears in a trunk.</summary>
internal static class MemorySounds
{
    /// <summary>A napkin is lifted and falls back.</summary>
    public static Recipe Napkin() =>
        new Noise(0.16f).Band(0.5f, (0, 900), (0.5f, 2600), (1, 1500)).Flutter(38, 0.6f, 2).Shape((0, 0), (0.4f, 1), (1, 0))
            .With(new Noise(0.06f, 3) { Decay = 4 }.BandPass(700, sharpness: 0.7f).WithVolume(1.4f), 0.14f);

    /// <summary>A trunk draws in a whole lunch, and it is eaten.</summary>
    public static Recipe Lunch() =>
        new Noise(0.3f, 5).Band(1.6f, (0, 420), (0.8f, 2100), (1, 2900)).Flutter(60, 0.5f, 6).Shape((0, 0), (0.85f, 1), (1, 0)).WithVolume(0.8f)
            .With(Elements.Cork().WithVolume(0.7f), 0.28f)
            .With(Voices.Munch(), 0.34f);
}
