namespace Corvane.NPlayers.PingPong;

/// <summary>A light, hollow ball.</summary>
internal static class PingPongSounds
{
    /// <summary>Off a bat.</summary>
    public static Recipe Tock() => Tick().Pitched(0.75f);

    /// <summary>Off the table.</summary>
    public static Recipe Tick() =>
        new Solid(1467, 0.0157f) { Modes = 6, Gap = 0.34f, Contact = 0.09f, Seed = 5 }
            .With(new Solid(221, 0.042f) { Modes = 3, Gap = 0.6f, Contact = 0.5f, Seed = 8 }.WithVolume(0.16f))
            .With(new Noise(0.0054f) { Decay = 2 }.BandPass(6052, sharpness: 0.7f).WithVolume(0.48f))
            .InRoom(0.25f, 0.39f);
}
