namespace Corvane.Lumira.Turret;

/// <summary>What the alpaca has to say.</summary>
internal static class Hums
{
    /// <summary>A hum through the nose that can't keep the bleat in.</summary>
    public static Recipe Offended() =>
        new Throat("""
            0:230:0:0:300/1500/3000 .05:262:.6:.05:310/1600/3100 .17:280:.8:.05:330/1800/3200 .24:300:1:.07:900/2200/3300
            .6:270:.8:.07:900/2200/3300 .82:170:0:0:500/2000/3200
            """) { Open = 0.46f, Brightness = 3300, Jitter = 0.0049f, Roughness = 0.22f, Softness = 1.3f, Tremble = 0.46f, TrembleRate = 12 }
        .InRoom(0.02f, 0.2f);
}
