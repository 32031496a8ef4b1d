namespace Corvane.Lumira.Carrom;

internal static class BeeSounds
{
    /// <summary>A bee dives into a pot, lower and lower, and lands in the honey.</summary>
    public static Recipe Nosedive() =>
        new Throat("""
            0:260:0:0:530/2730/3420 .08:270:1:.055:530/2730/3420 .3:250:.67:.037:530/2730/3420 .5:235:1:.055:530/2730/3420
            .7:190:.67:.037:530/2730/3420 .92:150:1:.055:530/2730/3420 .97:150:0:0:530/2730/3420
            """) { Open = 0.41f, Brightness = 2000, Jitter = 0.051f, Roughness = 0.26f, Softness = 4.8f, Tremble = 0.42f, TrembleRate = 18 }
        .With(Things.ThudNow(), 0.95f);
}
