namespace Engine;

/// <summary>
/// The ready sounds of things. They are all made of the same wood, so that every game sounds of the same
/// box; a game makes them its own by pitch, size and length.
/// </summary>
public static class Sounds
{
    /// <summary>A bubble: something appears, or is taken.</summary>
    public static Recipe Pop(float pitch = 1) =>
        new Tone(330 * pitch, 0.09f) { GlideTo = 760 * pitch, GlideEnd = 0.6f, Decay = 2, Attack = 0.004f }
            .With(new Noise(0.008f) { Decay = 2 }.LowPass(2500).WithVolume(0.3f));

    /// <summary>A fingertip on wood.</summary>
    public static Recipe Tap(float pitch = 1) =>
        new Tone(520 * pitch, 0.06f) { Decay = 5 }
            .With(new Tone(1370 * pitch, 0.025f) { Volume = 0.3f, Decay = 4 })
            .With(new Noise(0.01f) { Decay = 2 }.LowPass(2200).WithVolume(0.5f));

    /// <summary>A button.</summary>
    public static Recipe Click(float pitch = 1) =>
        new Tone(880 * pitch, 0.035f) { GlideTo = 620 * pitch, Decay = 4 }
            .With(new Tone(700 * pitch, 0.03f) { Volume = 0.5f, Decay = 4 }, after: 0.045f);

    /// <summary>Something passes through the air.</summary>
    public static Recipe Whoosh(float pitch = 1, float length = 0.35f) =>
        new Noise(length).BandPass(380 * pitch, 1500 * pitch, 1.6f).Shape((0, 0), (0.45f, 1), (1, 0));

    /// <summary>A short flick, such as a card's or a sleeve's.</summary>
    public static Recipe Swish(float pitch = 1) =>
        new Noise(0.16f).BandPass(2400 * pitch, 900 * pitch, 1.2f).Shape((0, 0), (0.25f, 1), (1, 0));

    /// <summary>Something heavy and soft lands.</summary>
    public static Recipe Thud(float pitch = 1) =>
        new Tone(170 * pitch, 0.22f) { GlideTo = 75 * pitch, GlideEnd = 0.5f, Decay = 3 }
            .With(new Tone(340 * pitch, 0.12f) { GlideTo = 170 * pitch, Volume = 0.4f, Decay = 3 })
            .With(new Noise(0.05f) { Decay = 3 }.LowPass(700).WithVolume(0.9f));

    /// <summary>A knuckle on a box.</summary>
    public static Recipe Knock(float pitch = 1) =>
        new Tone(270 * pitch, 0.13f) { Decay = 6 }
            .With(new Tone(643 * pitch, 0.08f) { Volume = 0.5f, Decay = 6 })
            .With(new Tone(1110 * pitch, 0.04f) { Volume = 0.25f, Decay = 5 })
            .With(new Noise(0.015f) { Decay = 2 }.LowPass(1800).WithVolume(0.7f))
            .InRoom(0.12f, 0.15f);

    /// <summary>Two hard things meet: marbles, pieces, pucks.</summary>
    public static Recipe Clack(float pitch = 1) =>
        new Tone(1050 * pitch, 0.05f) { Decay = 6 }
            .With(new Tone(1730 * pitch, 0.035f) { Volume = 0.5f, Decay = 6 })
            .With(new Noise(0.006f) { Decay = 1 }.LowPass(4000).WithVolume(0.5f));

    /// <summary>A ball off the ground or a wall.</summary>
    public static Recipe Bounce(float pitch = 1) =>
        new Tone(210 * pitch, 0.14f) { GlideTo = 330 * pitch, GlideEnd = 0.35f, Decay = 3, Attack = 0.003f }
            .With(new Noise(0.02f) { Decay = 3 }.LowPass(1100).WithVolume(0.6f));

    /// <summary>A spring lets go.</summary>
    public static Recipe Boing(float pitch = 1) =>
        new Tone(140 * pitch, 0.45f) { Wave = Wave.Triangle, GlideTo = 290 * pitch, Decay = 2, Vibrato = 3, VibratoRate = 17 }
            .LowPass(1800);

    public static Recipe Splash(float pitch = 1, float length = 0.6f) =>
        new Noise(length) { Decay = 3 }.BandPass(1300 * pitch, 500 * pitch, 0.7f)
            .With(Drop(pitch), after: 0.07f)
            .With(Drop(1.4f * pitch), after: 0.16f)
            .With(Drop(1.15f * pitch), after: 0.27f);

    /// <summary>A drop of water.</summary>
    public static Recipe Drop(float pitch = 1) =>
        new Tone(480 * pitch, 0.1f) { GlideTo = 1150 * pitch, Decay = 3, Volume = 0.5f, Attack = 0.005f };

    public static Recipe Coin(float pitch = 1) =>
        Recipe.Run(0.07f, Struck(988 * pitch, 0.12f), Struck(1319 * pitch, 0.4f));

    /// <summary>One clear note: right, found, done.</summary>
    public static Recipe Ding(float pitch = 1) => Struck(1047 * pitch, 0.7f).InRoom(0.15f);

    /// <summary>A finger on a glass, or a glass on another.</summary>
    public static Recipe Glass(float pitch = 1) =>
        new Tone(1240 * pitch, 0.6f) { Decay = 5 }
            .With(new Tone(2090 * pitch, 0.35f) { Volume = 0.35f, Decay = 5 })
            .With(new Tone(3050 * pitch, 0.15f) { Volume = 0.12f, Decay = 4 });

    /// <summary>Something of glass or clay breaks.</summary>
    public static Recipe Shatter(float pitch = 1) =>
        Recipe.Run(0.035f, Glass(pitch), Glass(1.31f * pitch), Glass(0.84f * pitch), Glass(1.12f * pitch), Glass(0.93f * pitch))
            .With(new Noise(0.2f) { Decay = 3 }.BandPass(2600 * pitch, 1500 * pitch).WithVolume(1.5f));

    public static Recipe Squeak(float pitch = 1) =>
        new Tone(620 * pitch, 0.16f) { Wave = Wave.Triangle, GlideTo = 1050 * pitch, Decay = 1, Attack = 0.02f, Vibrato = 0.5f, VibratoRate = 28 }
            .LowPass(2600);

    /// <summary>Dice in a wooden cup.</summary>
    public static Recipe DiceRattle(float pitch = 1) =>
        Recipe.Run(0.062f, Clack(0.8f * pitch), Clack(pitch), Clack(0.72f * pitch), Clack(0.9f * pitch), Clack(1.06f * pitch), Clack(0.76f * pitch), Clack(0.95f * pitch))
            .With(Knock(0.8f * pitch).WithVolume(0.7f), after: 0.05f)
            .With(Knock(0.7f * pitch).WithVolume(0.7f), after: 0.24f);

    /// <summary>A die or a piece falls on the board and comes to rest.</summary>
    public static Recipe Tumble(float pitch = 1) =>
        Knock(pitch)
            .With(Knock(1.12f * pitch).WithVolume(0.6f), after: 0.11f)
            .With(Tap(1.05f * pitch).WithVolume(0.45f), after: 0.19f)
            .With(Tap(1.15f * pitch).WithVolume(0.25f), after: 0.24f);

    /// <summary>A hand on a small drum.</summary>
    public static Recipe Drum(float pitch = 1) =>
        new Tone(190 * pitch, 0.3f) { GlideTo = 118 * pitch, GlideEnd = 0.25f, Decay = 3 }
            .With(new Tone(302 * pitch, 0.14f) { Volume = 0.35f, Decay = 4 })
            .With(new Noise(0.03f) { Decay = 3 }.LowPass(1500).WithVolume(0.5f));

    /// <summary>An open hand: a slap, a clap.</summary>
    public static Recipe Slap(float pitch = 1) =>
        new Noise(0.11f) { Decay = 5 }.BandPass(1150 * pitch, 750 * pitch, 0.8f).WithVolume(2)
            .With(new Tone(230 * pitch, 0.06f) { GlideTo = 150 * pitch, Volume = 0.5f, Decay = 4 });

    /// <summary>A string or rope lets go: an arrow, a sling.</summary>
    public static Recipe Twang(float pitch = 1) =>
        new Pluck(147 * pitch, 0.5f) { Brightness = 3000 }.With(Swish(0.8f * pitch).WithVolume(0.5f));

    /// <summary>A toy cannon.</summary>
    public static Recipe Shot(float pitch = 1) =>
        new Noise(0.2f) { Decay = 5 }.LowPass(2600 * pitch, 400 * pitch).WithVolume(1.4f)
            .With(new Tone(210 * pitch, 0.18f) { GlideTo = 55 * pitch, GlideEnd = 0.6f, Decay = 3 });

    /// <summary>A friendly ray.</summary>
    public static Recipe Zap(float pitch = 1) =>
        new Tone(980 * pitch, 0.22f) { Wave = Wave.Square, GlideTo = 190 * pitch, Decay = 2, Vibrato = 1, VibratoRate = 40 }
            .LowPass(2400 * pitch, 700 * pitch);

    public static Recipe Explosion(float pitch = 1, float length = 0.9f) =>
        new Noise(length) { Decay = 4 }.LowPass(1500 * pitch, 160 * pitch).WithVolume(2)
            .With(new Tone(110 * pitch, 0.6f * length) { GlideTo = 38 * pitch, GlideEnd = 0.7f, Decay = 3 })
            .InRoom(0.15f);

    /// <summary>Wood breaks or is cut.</summary>
    public static Recipe Crack(float pitch = 1) =>
        new Noise(0.07f) { Decay = 5 }.BandPass(1700 * pitch, 900 * pitch, 0.8f).WithVolume(1.6f)
            .With(Knock(1.15f * pitch), after: 0.012f);

    /// <summary>Paper, grass, leaves.</summary>
    public static Recipe Rustle(float pitch = 1) =>
        new Noise(0.3f, 7).BandPass(2300 * pitch, sharpness: 0.8f)
            .Shape((0, 0), (0.1f, 0.8f), (0.3f, 0.2f), (0.45f, 1), (0.65f, 0.25f), (0.8f, 0.5f), (1, 0));

    /// <summary>Many voices far away that grow loud and calm down.</summary>
    public static Recipe Cheer(float length = 1.8f) =>
        new Noise(length, 3).BandPass(620, 900, 1.8f).WithVolume(1.6f)
            .With(new Noise(length, 5).BandPass(1250, 1700, 2.2f))
            .With(new Noise(length, 9).BandPass(2500, sharpness: 1.5f).WithVolume(0.3f))
            .Shape((0, 0), (0.3f, 1), (0.45f, 0.8f), (0.6f, 0.95f), (1, 0))
            .InRoom(0.25f);

    private static Recipe Struck(float frequency, float length) =>
        new Tone(frequency, length) { Decay = 5 }
            .With(new Tone(2.76f * frequency, 0.35f * length) { Volume = 0.14f, Decay = 4 });
}
