namespace Corvane.Lumira.Turret;

/// <summary>What the alpaca has to say.</summary>
internal static class Hums
{
    /// <summary>A long hum through the nose that rises like a question and is disappointed by the answer.</summary>
    public static Recipe Offended() =>
        new Throat("""
            0:200:0:.1:280/1050/2300 .05:215:.8:.04:280/1050/2300 .16:230:1:.03:300/1100/2300 .34:300:1:.03:330/1250/2400
            .52:225:.7:.04:290/1050/2300 .64:190:0:.08:270/1000/2300
            """) { Open = 0.5f, Brightness = 2600, Jitter = 0.004f, Roughness = 0.04f, Softness = 0.9f, Tremble = 0.15f, TrembleRate = 7 }
        .InRoom(0.08f, 0.2f);
}
