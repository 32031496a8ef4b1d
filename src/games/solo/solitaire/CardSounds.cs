namespace Corvane.Lumira.Solitaire;

/// <summary>Real cards on baize, and a lion who has to wait.</summary>
internal static class CardSounds
{
    /// <summary>A card is laid down: the snap of its edge, and the cloth below.</summary>
    public static Recipe Laid() =>
        new Noise(0.018f) { Decay = 4 }.BandPass(4200, 0, 0.7f).WithVolume(1.6f)
            .With(new Noise(0.05f, 2) { Decay = 4 }.BandPass(620, 0, 0.7f).WithVolume(2.4f), 0.003f);

    /// <summary>A card is turned: it bends, and snaps flat.</summary>
    public static Recipe Turned() =>
        new Noise(0.07f, 3).BandPass(1800, 5200, 0.9f).Shape((0, 0), (0.8f, 1), (1, 0)).WithVolume(0.7f).With(Laid(), 0.065f);

    /// <summary>The ace's note; the other cards of a suit go up from there.</summary>
    public static Recipe Home() => Instruments.Marimba(Notes.Frequency("C4"), 0).InRoom(0.2f).Lasting(1.2f).Shape((0, 1), (0.6f, 1), (1, 0));

    /// <summary>A deep growl, far too grand for this.</summary>
    public static Recipe Grumble() =>
        new Throat("""
            0:49:0:.4:700/1300/2700 .144:64:.9:.8:700/1300/2700 .48:58:1:.96:700/1300/2700 .9:47:.8:.8:700/1300/2700 1.32:38:0:.32:700/1300/2700
            """) { Open = 0.2f, Brightness = 7000, Jitter = 0.05f, Roughness = 0.6f, Softness = 0.8f, Tremble = 0.9f, TrembleRate = 17, Size = 1.3f };
}
