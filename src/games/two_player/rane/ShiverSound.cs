namespace Corvane.Lumira.Rane;

/// <summary>What a frog has to say about water.</summary>
internal static class ShiverSound
{
    /// <summary>A cold, trembling croak that climbs and gives up.</summary>
    public static Recipe Disgusted() =>
        new Throat("""
            0:450:0:.05:480/1700/2700 .05:495:.8:.1:480/1700/2700 .2:570:1:.1:480/1700/2700 .55:450:.9:.15:480/1700/2700
            .7:375:.5:.2:480/1700/2700 .8:330:0:0:480/1700/2700
            """) { Open = 0.5f, Brightness = 5000, Jitter = 0.02f, Roughness = 0.3f, Softness = 0.8f, Size = 0.8f, Tremble = 0.9f, TrembleRate = 14 }
        .InRoom(0.05f, 0.2f);
}
