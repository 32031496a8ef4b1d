namespace Corvane.Lumira.Carrom;

internal static class BeeSounds
{
    /// <summary>A bee dives into a pot, lower and lower, and lands in the honey.</summary>
    public static Recipe Nosedive() =>
        new Throat("""
            0:300:0:0:530/2730/3420 .05:330:1:.055:530/2730/3420 .25:345:.8:.045:530/2730/3420 .5:270:1:.055:530/2730/3420
            .75:170:1:.055:530/2730/3420 .8:160:0:0:530/2730/3420
            """) { Open = 0.41f, Brightness = 2000, Jitter = 0.051f, Roughness = 0.26f, Softness = 4.8f, Tremble = 0.42f, TrembleRate = 18 }
        .With(Things.ThudNow(), 0.78f);
}
