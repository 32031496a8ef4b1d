namespace Corvane.Lumira.Carrom;

internal static class BeeSounds
{
    /// <summary>A bee dives into a pot, lower and lower, and lands in the honey.</summary>
    public static Recipe Nosedive() =>
        new Throat("""
            0:420:0:0:530/2730/3420 .03:440:1:.05:530/2730/3420 .2:330:1:.06:530/2730/3420 .4:190:1:.06:480/2300/3200 .45:170:0:0:480/2300/3200
            """) { Open = 0.41f, Brightness = 2600, Jitter = 0.051f, Roughness = 0.26f, Softness = 4.8f, Tremble = 0.42f, TrembleRate = 22 }
        .With(Things.ThudNow(), 0.42f);
}
