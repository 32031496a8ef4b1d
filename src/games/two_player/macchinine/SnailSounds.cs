namespace Corvane.Lumira.Macchinina;

internal static class SnailSounds
{
    /// <summary>It buzzes like a large bee, without a pause.</summary>
    public static Recipe Propeller() =>
        new Throat("""
            0:232:1:.055:530/2730/3420 .4:238:.9:.05:530/2730/3420 .8:229:1:.055:530/2730/3420 1.4:232:1:.055:530/2730/3420
            """) { Open = 0.41f, Brightness = 2000, Jitter = 0.02f, Roughness = 0.26f, Softness = 4.8f, Tremble = 0.3f, TrembleRate = 20 }
        .Lasting(1.4f)
        .Looped();
}
