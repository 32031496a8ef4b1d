namespace Corvane.Lumira.Basket;

/// <summary>The sound of this game: "Aah… aaah… achoo!"</summary>
internal static class SneezeSound
{
    /// <summary>Three breaths, each higher and nearer to the sneeze. The last one ends it after a second.</summary>
    public static Recipe Breath(float height) =>
        new Throat("""
            0:250:0:.2:830/1340/2900 .05:262:.5:.7:830/1340/2900 .25:300:.5:.9:870/1400/2900 .3:300:0:.1:830/1340/2900
            .38:330:0:.2:870/1400/2900 .42:345:.75:.7:900/1450/2950 .6:410:.75:.9:930/1500/3000 .64:410:0:.1:870/1400/2900
            .7:450:0:.2:930/1500/3000 .73:480:1:.7:960/1560/3050 .94:680:1:1.1:1050/1700/3200 1:720:0:0:1050/1700/3200
            """) { Height = height, Size = 1 / MathF.Sqrt(height), Open = 0.7f, Brightness = 2600, Jitter = 0.006f, Roughness = 0.2f, Tremble = 0.25f, TrembleRate = 9 }
        .InRoom(0.12f, 0.2f);

    /// <summary>It begins with the blast.</summary>
    public static Recipe Sneeze(float height) =>
        new Throat("""
            0:473:0:0:1130/2540/4580 .006:473:0:3.8:1130/2540/4580 .21:473:.27:1.9:790/2280/4580 .23:456:.55:.75:420/2090/3190
            .5:304:0:0:330/1670/3070
            """) { Height = height, Size = 1 / MathF.Sqrt(height), Open = 0.83f, Brightness = 1100, Jitter = 0.0023f, Roughness = 0.44f, Softness = 1.9f }
        .InRoom(0.2f, 0.3f);
}
