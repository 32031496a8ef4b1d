namespace Corvane.NPlayers.Battleship;

/// <summary>What a bath toy says.</summary>
internal static class BattleshipSounds
{
    /// <summary>Rubber is pressed, and breathes in again.</summary>
    public static Recipe Squeak() =>
        new Throat("""
            0:760:0:0:1500/2900/4600 .015:980:.9:.1:1700/3100/4800 .07:1420:1:.12:2100/3500/5200 .13:1330:.7:.12:1900/3300/5000
            .15:1100:0:.05:1700/3000/4700 .19:900:0:0:1500/2800/4500 .2:1050:.5:.12:1600/2900/4600 .27:820:.35:.12:1400/2700/4400 .3:700:0:0:1300/2600/4300
            """) { Open = 0.35f, Brightness = 6500, Jitter = 0.01f, Roughness = 0.2f, Softness = 1.6f };

    /// <summary>It circles the plug hole and is gone.</summary>
    public static Recipe DownThePlugHole() =>
        Squeak().And(Elements.Bubbles(), 0.15f, 0.8f)
            .And(Squeak().Pitched(0.9f), 0.5f, 0.6f)
            .And(Squeak().Pitched(0.78f), 0.9f, 0.4f)
            .And(Voices.Gulp(), 1.4f);
}
