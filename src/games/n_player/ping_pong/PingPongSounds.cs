namespace Corvane.NPlayers.PingPong;

/// <summary>A light, hollow ball.</summary>
internal static class PingPongSounds
{
    /// <summary>Off a bat.</summary>
    public static Recipe Tock() => Things.Knock().Pitched(2);

    /// <summary>Off the table.</summary>
    public static Recipe Tick() =>
        new Solid(1300, 0.03f) { Gap = 0.6f, Modes = 6, Number = 5 }
            .With(new Noise(0.01f) { Decay = 3 }.BandPass(2600, sharpness: 0.8f).WithVolume(1.6f))
            .InRoom(0.1f, 0.15f);

    /// <summary>A full swing.</summary>
    public static Recipe Smash() => Things.WhackNow().With(Tock());
}
