using static Engine.Instruments;

namespace Engine;

/// <summary>The ready sounds that tell how things stand, as little tunes of wood and bells.</summary>
public static class Jingles
{
    /// <summary>Three notes up: a point, a step forward.</summary>
    public static Recipe ChimeUp(float pitch = 1) => Notes(pitch, 0.075f, Marimba, "G4", "C5", "E5").InRoom(0.12f);

    /// <summary>Three notes down: a point lost, a step back.</summary>
    public static Recipe ChimeDown(float pitch = 1) => Notes(pitch, 0.09f, Marimba, "E5", "C5", "A4").InRoom(0.12f);

    /// <summary>A round is won.</summary>
    public static Recipe ShortFanfare(float pitch = 1) =>
        Notes(pitch, 0.1f, Marimba, "C5", "E5", "G5")
            .With(Together(pitch, 0.35f, Horn, "C4", "E4", "G4").WithVolume(0.5f), after: 0.3f)
            .With(Together(pitch, 0.35f, Marimba, "C5", "G5", "C6"), after: 0.3f)
            .InRoom(0.2f);

    /// <summary>The match is won.</summary>
    public static Recipe Fanfare(float pitch = 1) =>
        Together(pitch, 0.12f, Horn, "G3", "C4", "E4")
            .With(Together(pitch, 0.12f, Horn, "G3", "C4", "E4"), after: 0.16f)
            .With(Together(pitch, 0.12f, Horn, "G3", "C4", "E4"), after: 0.32f)
            .With(Together(pitch, 0.3f, Horn, "A3", "C4", "F4"), after: 0.48f)
            .With(Together(pitch, 0.3f, Horn, "B3", "D4", "G4"), after: 0.84f)
            .With(Together(pitch, 0.8f, Horn, "C4", "E4", "G4", "C5"), after: 1.2f)
            .With(Notes(pitch, 0.08f, Bell, "C5", "E5", "G5", "C6", "E6").WithVolume(0.8f), after: 1.2f)
            .With(Sounds.Drum(), after: 0.48f)
            .With(Sounds.Drum(), after: 1.2f)
            .InRoom(0.22f);

    /// <summary>A match is lost, and nobody minds much.</summary>
    public static Recipe Loss(float pitch = 1) =>
        Slide(311, 0.26f).With(Slide(294, 0.26f), after: 0.32f).With(Slide(277, 0.26f), after: 0.64f)
            .With(new Tone(262 * pitch, 0.9f) { Wave = Wave.Saw, GlideTo = 233 * pitch, Decay = 1, Attack = 0.03f, Vibrato = 0.7f }.LowPass(1100, 500), after: 0.96f)
            .InRoom(0.18f);

    /// <summary>Three, two, one.</summary>
    public static Recipe CountdownTick(float pitch = 1) => Marimba(523 * pitch, 0.1f).With(Sounds.Tap(pitch).WithVolume(0.5f));

    /// <summary>Go!</summary>
    public static Recipe Go(float pitch = 1) => Together(pitch, 0.2f, Marimba, "C5", "G5", "C6").With(Bell(1047 * pitch, 0.3f).WithVolume(0.4f)).InRoom(0.18f);

    /// <summary>Not now, not there.</summary>
    public static Recipe Error(float pitch = 1) =>
        Recipe.Run(0.1f, Bump(196 * pitch), Bump(165 * pitch));

    /// <summary>Time is up.</summary>
    public static Recipe Gong(float pitch = 1) =>
        new Tone(196 * pitch, 1.8f) { Decay = 3, Attack = 0.006f }
            .With(new Tone(311 * pitch, 1.4f) { Volume = 0.6f, Decay = 3 })
            .With(new Tone(523 * pitch, 0.9f) { Volume = 0.35f, Decay = 4 })
            .With(new Noise(0.03f) { Decay = 2 }.LowPass(900).WithVolume(0.6f))
            .InRoom(0.2f);

    /// <summary>A referee's whistle, heard from the stands.</summary>
    public static Recipe Referee(float length = 0.45f) =>
        new Tone(1480, length) { Decay = 0, Attack = 0.02f, Release = 0.05f, Vibrato = 0.6f, VibratoRate = 32 }
            .With(new Noise(length).BandPass(1500, sharpness: 5).Shape((0, 0), (0.1f, 0.5f), (0.9f, 0.5f), (1, 0)));

    private static Recipe Bump(float frequency) =>
        new Tone(frequency, 0.13f) { Wave = Wave.Square, Decay = 2 }.LowPass(900);

    private static Recipe Slide(float frequency, float length) =>
        new Tone(frequency, length) { Wave = Wave.Saw, GlideTo = 0.97f * frequency, Decay = 0, Attack = 0.03f, Release = 0.06f }.LowPass(1100);

    private static Recipe Notes(float pitch, float gap, Instrument instrument, params string[] names) =>
        Recipe.Run(gap, [.. names.Select(name => instrument(pitch * Engine.Notes.Frequency(name), gap))]);

    private static Recipe Together(float pitch, float length, Instrument instrument, params string[] names) =>
        Recipe.Run(0, [.. names.Select(name => instrument(pitch * Engine.Notes.Frequency(name), length))]);
}
