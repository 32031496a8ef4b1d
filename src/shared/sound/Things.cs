using static Parts;

/// <summary>What hits, breaks, rolls, turns and rings.</summary>
public static class Things
{
    /// <summary>A knuckle on a box.</summary>
    public static Recipe Knock() =>
        new Solid(190, 0.105f) { Damping = 0.6f, Gap = 0.26f, Stretch = 0.85f, Contact = 0.5f, Seed = 5 }
            .With(Hiss(0.055f, 580, 3, seed: 11))
            .InRoom(0.09f, 0.17f)
            .Saturate(2);

    /// <summary>Something heavy falls and lands.</summary>
    public static Recipe Thud() =>
        Hiss(0.03f, 700, 0.6f, 1, 0.6f, 9).Shape((0, 0), (1, 1))
            .With(new Solid(172, 0.3f) { Contact = 0.7f, Seed = 4 }, 0.028f)
            .With(Hiss(0.012f, 670, 0.5f, seed: 6), 0.028f)
            .With(new Solid(210, 0.2f) { Modes = 4, Gap = 1, Damping = 0.5f, Contact = 0.7f, Seed = 6 }, 0.028f)
            .InRoom(0.25f, 0.2f);

    /// <summary>Something heavy touches the ground at this moment.</summary>
    public static Recipe ThudNow() =>
        new Solid(200, 0.21f) { Damping = 0.3f, Gap = 0.5f, Contact = 0.87f, Seed = 5 }
            .With(Hiss(0.022f, 630, 0.31f, seed: 6))
            .With(new Tone(190, 0.17f) { GlideTo = 130, GlideEnd = 0.54f, Wave = Wave.Triangle, Vibrato = 5, VibratoRate = 53, Volume = 2 })
            .InRoom(0.33f, 0.17f);

    /// <summary>Two pieces of wood meet.</summary>
    public static Recipe Clack() =>
        new Solid(1320, 0.05f) { Modes = 1 }
            .With(new Solid(1990, 0.04f) { Modes = 1 }.WithVolume(0.4f))
            .With(new Solid(620, 0.06f) { Modes = 1 }.WithVolume(0.4f))
            .With(Hiss(0.025f, 1320, 1.35f, 2, 0.5f, 6))
            .InRoom(0.18f, 0.34f);

    /// <summary>A wooden bar is struck. Higher up, where a clack turns into glass, it stays one: for what climbs a scale.</summary>
    public static Recipe Bar() =>
        new Solid(1150, 0.13f) { Modes = 1 }
            .With(Hiss(0.037f, 1280, 0.93f, 2, 0.5f, 6))
            .With(new Solid(1525, 0.088f) { Modes = 1 }.WithVolume(0.13f))
            .With(new Solid(500, 0.05f) { Modes = 2, Seed = 4 }.WithVolume(0.1f))
            .InRoom(0.17f, 0.5f);

    /// <summary>Hollow canes knock against each other.</summary>
    public static Recipe Bamboo() =>
        new Scatter(5, 0.7f, Eight(i => new Solid(420 * (0.85f + 0.07f * i), 0.14f) { Modes = 6, Gap = 1.9f, Contact = 0.3f, Seed = 12 + (uint)i }
                .With(Hiss(0.012f, 1500, 0.6f, seed: 2 + (uint)i)))) { Rush = -0.5f, Fade = 0.5f }
            .InRoom(0.3f, 0.25f);

    /// <summary>Two marbles meet.</summary>
    public static Recipe Marble() =>
        new Solid(2300, 0.11f) { Damping = 0.27f, Contact = 0.13f, Seed = 10 }
            .With(Hiss(0.017f, 1600, 1.3f, seed: 11))
            .InRoom(0.23f, 0.15f);

    /// <summary>A rubber ball off the ground or a wall.</summary>
    public static Recipe Bounce() =>
        new Solid(205, 0.043f) { Modes = 2, Gap = 0.46f, Damping = 0.35f, Contact = 1.5f, Seed = 19 }
            .With(Hiss(0.021f, 1350, 2, sharpness: 0.6f))
            .InRoom(0.3f, 0.3f)
            .With(Hiss(0.5f, 500, 0.05f, 4, 0.4f, 7));

    /// <summary>A big, hard ball in a hall.</summary>
    public static Recipe Basketball() =>
        new Tone(135, 0.021f) { GlideTo = 248, GlideEnd = 0.4f }
            .With(new Solid(484, 0.0314f) { Modes = 8, Gap = 1.63f, Contact = 1 }.WithVolume(0.9f))
            .With(Hiss(0.023f, 714, 2.13f, sharpness: 0.5f, seed: 6))
            .InRoom(0.18f, 0.66f, 2)
            .With(Hiss(0.6f, 360, 0.113f, 4, 0.4f, 7), 0.01f);

    /// <summary>An open hand.</summary>
    public static Recipe Slap() =>
        Hiss(0.16f, 2200, 18)
            .With(new Solid(166, 0.02f) { Damping = 0.3f, Contact = 0.3f, Seed = 10 })
            .InRoom(0.33f, 0.3f);

    /// <summary>A bat or a fist swings and hits.</summary>
    public static Recipe Whack() =>
        Air(0.03f, 460, 640, 0.2f, 4)
            .With(new Solid(230, 0.3f) { Contact = 1.9f, Seed = 16 }, 0.025f)
            .With(new Tone(790, 0.09f) { GlideTo = 160, GlideEnd = 0.5f, Volume = 2.6f }, 0.025f)
            .With(Hiss(0.24f, 3000, 19, sharpness: 1.3f, seed: 6, glideTo: 1100), 0.025f)
            .InRoom(0.2f, 0.2f);

    /// <summary>A bat or a fist hits at this moment.</summary>
    public static Recipe WhackNow() =>
        new Solid(207, 0.2f) { Contact = 1.45f, Seed = 10 }
            .With(new Tone(670, 0.09f) { GlideTo = 133, GlideEnd = 0.5f, Volume = 2.6f })
            .With(Hiss(0.24f, 3200, 20, sharpness: 1.2f, seed: 6, glideTo: 1730))
            .InRoom(0.2f, 0.15f);

    /// <summary>Something soft lands.</summary>
    public static Recipe Pillow() =>
        Air(0.03f, 250, 540, 2.2f, 4)
            .With(new Tone(140, 0.1f), 0.028f)
            .With(Hiss(0.13f, 260, 9, 4, 0.5f, 1), 0.028f)
            .With(Hiss(0.09f, 1900, 0.3f, sharpness: 0.6f, seed: 2), 0.028f)
            .InRoom(0.13f, 0.15f);

    /// <summary>Two blades meet.</summary>
    public static Recipe Clash() =>
        Blade(990, 3, 0.0026f)
            .With(Hiss(0.02f, 2965, 0.8f, seed: 11))
            .With(Hiss(0.14f, 9170, 0.46f, sharpness: 0.5f, seed: 12))
            .With(Blade(2565, 8), 0.006f)
            .InRoom(0.12f, 0.2f);

    /// <summary>Wood breaks.</summary>
    public static Recipe Crack() =>
        Snap(1).With(Snap(2), 0.047f)
            .With(new Scatter(38, 0.4f, Eight(i => Hiss(0.008f, 2900 * (0.7f + 0.1f * i), 8, sharpness: 1, seed: 1 + (uint)i))) { Rush = 1, Fade = 1.2f }, 0.047f)
            .InRoom(0.32f, 0.2f);

    /// <summary>An axe in wood.</summary>
    public static Recipe Chop() => Thud().Pitched(1.3f).With(Crack().Pitched(0.9f).WithVolume(1.2f), 0.028f);

    /// <summary>A finger on a glass, or a glass on another.</summary>
    public static Recipe Glass() =>
        new Solid(1720, 0.9f) { Damping = 1.1f, Gap = 1, Stretch = 1.2f, Contact = 0.06f, Seed = 19 }
            .With(Hiss(0.0055f, 5000, 10, seed: 11))
            .InRoom(0.03f, 0.1f);

    /// <summary>Something of glass or clay breaks.</summary>
    public static Recipe Shatter() =>
        new Scatter(28, 0.67f, Eight(i => new Solid(2570 * (0.6f + 0.13f * i), 0.055f) { Modes = 7, Gap = 1, Stretch = 1.2f, Damping = 0.15f, Contact = 0.05f, Seed = 12 + (uint)i })) { Rush = 2.7f, Fade = 1.75f }
            .With(Hiss(0.39f, 2700, 4.4f, sharpness: 0.6f, seed: 6))
            .With(new Solid(420, 0.08f) { Seed = 12 }.WithVolume(1.5f))
            .InRoom(0.3f, 0.2f);

    /// <summary>A coin falls on a table and spins until it lies.</summary>
    public static Recipe Coin() =>
        new Scatter(24, 0.26f, Eight(CoinTouch)) { Rush = -1.45f, Fade = 1.35f, Uneven = 0.1f, Seed = 2 }
            .InRoom(0.36f, 0.15f)
            .OnlyVaried(0, 11, 13, 17);

    /// <summary>A spring lets go.</summary>
    public static Recipe Boing() =>
        new Tone(310, 0.49f) { GlideTo = 772, GlideEnd = 0.92f, Wave = Wave.Square, Decay = 2, Vibrato = 2, VibratoRate = 25.4f }.LowPass(2250);

    /// <summary>A big spring, such as a springboard.</summary>
    public static Recipe LongBoing() =>
        new Tone(286, 0.8f) { GlideTo = 1100, GlideEnd = 0.9f, Wave = Wave.Square, Vibrato = 3.2f, VibratoRate = 34 }.LowPass(3500);

    /// <summary>Dice are shaken in a cup.</summary>
    public static Recipe DiceCup() =>
        new Scatter(14, 0.7f, Eight(i => new Solid(1950 * (0.75f + 0.07f * i), 0.012f) { Damping = 0.33f, Contact = 0.18f, Seed = 16 + (uint)i }
                .With(new Solid(814, 0.068f) { Modes = 6, Contact = 0.3f, Seed = 16 + (uint)i }.WithVolume(0.5f)))) { Uneven = 0.26f, Seed = 5 }
            .Shape((0, 0.1f), (0.25f, 1), (0.5f, 0.1f), (0.75f, 1), (1, 0.1f))
            .InRoom(0.3f, 0.12f);

    /// <summary>Dice fall on the table and come to rest.</summary>
    public static Recipe DiceFall() =>
        new Scatter(7, 0.69f, Eight(i => new Solid(935 * (0.75f + 0.08f * i), 0.1f) { Modes = 7, Gap = 1.3f, Stretch = 1.2f, Contact = 0.39f, Seed = 20 + (uint)i }
                .With(Hiss(0.008f, 2500, 3.9f, 2, 0.5f, 1 + (uint)i))
                .With(new Solid(567, 0.09f) { Gap = 0.35f, Contact = 0.5f, Seed = 20 + (uint)i }.WithVolume(0.065f)))) { Rush = 0.47f, Fade = 0.3f, Uneven = 0.5f }
            .InRoom(0.22f, 0.2f);

    /// <summary>An arrow or a knife sticks at this moment.</summary>
    public static Recipe ArrowNow() =>
        new Solid(200, 0.19f) { Damping = 0.33f, Gap = 0.5f, Contact = 0.52f, Seed = 5 }
            .With(Hiss(0.02f, 1000, 0.4f, seed: 6))
            .With(new Tone(200, 0.2f) { GlideTo = 140, GlideEnd = 0.54f, Wave = Wave.Triangle, Vibrato = 5, VibratoRate = 45, Volume = 2.2f })
            .InRoom(0.4f, 0.18f);

    /// <summary>A dart flies and sticks.</summary>
    public static Recipe Dart() =>
        Air(0.045f, 2100, 4600, 0.05f, 4)
            .With(new Solid(267, 0.07f) { Gap = 0.42f, Contact = 1.1f, Seed = 2 }, 0.043f)
            .With(Hiss(0.013f, 680, 0.4f, seed: 6), 0.043f)
            .With(new Tone(212, 0.18f) { Wave = Wave.Triangle, Vibrato = 1.5f, VibratoRate = 34, Volume = 1.4f }, 0.043f)
            .InRoom(0.35f, 0.15f);

    /// <summary>A dart sticks at this moment.</summary>
    public static Recipe DartNow() =>
        new Solid(266, 0.25f) { Damping = 0.45f, Gap = 0.41f, Contact = 0.75f, Seed = 7 }
            .With(new Tone(213, 0.18f) { Wave = Wave.Triangle, Vibrato = 4, VibratoRate = 42, Volume = 3 })
            .InRoom(0.3f, 0.12f);

    /// <summary>Cards are shuffled.</summary>
    public static Recipe Shuffle() =>
        new Scatter(32, 0.8f, Eight(i => Hiss(0.02f, 5500 * (0.8f + 0.06f * i), 3, 4, 0.8f, 1 + (uint)i).With(Hiss(0.03f, 400, 0.42f, sharpness: 1, seed: 51 + (uint)i)))) { Rush = -0.2f, Jitter = 0.4f }
            .With(Hum(0.8f, 1400, 0.017f, 0.5f).FadingInAndOut())
            .With(Hiss(0.05f, 900, 6, sharpness: 0.5f, seed: 91), 0.8f)
            .InRoom(0.1f, 0.1f)
            .OnlyVaried(0, 1, 4, 18);

    /// <summary>A big bell.</summary>
    public static Recipe Bell() =>
        new Solid(312, 6) { Modes = 7, Damping = 0.15f, Gap = 1.34f, Stretch = 1.29f, Contact = 0.16f, Split = 0.003f, Cut = 2, Seed = 9 }
            .Shape((0, 1), (0.7f, 0.6f), (1, 0))
            .InRoom(0.08f, 0.2f);

    /// <summary>A bicycle's or a reception's bell.</summary>
    public static Recipe SmallBell() =>
        new Solid(2200, 1.95f) { Modes = 9, Damping = 0.05f, Gap = 0.9f, Stretch = 1.4f, Contact = 0.03f, Split = 0.0045f, Cut = 1.5f, Seed = 5 }
            .Shape((0, 1), (0.7f, 0.8f), (1, 0))
            .With(Hiss(0.008f, 2260, 1, 2))
            .InRoom(0.09f, 0.2f);

    /// <summary>Time is up. It is a gong at this pitch only.</summary>
    public static Recipe Gong() =>
        new Solid(160, 6) { Modes = 8, Damping = 0.15f, Gap = 1.3f, Stretch = 1.1f, Contact = 2, Split = 0.004f, Cut = 2, Seed = 22 }
            .With(Hiss(0.15f, 320, 3, sharpness: 0.5f))
            .Shape((0, 1), (0.7f, 0.6f), (1, 0))
            .InRoom(0.08f, 0.2f);

    /// <summary>A hand on a small drum.</summary>
    public static Recipe Drum() =>
        new Solid(141, 0.5f) { Damping = 1.3f, Gap = 0.55f, Stretch = 1.33f, Contact = 1.15f, Seed = 17 }
            .With(Hiss(0.11f, 1280, 1.7f, seed: 11))
            .InRoom(0.16f, 0.3f);

    /// <summary>A referee's whistle: 0.3 seconds is short, 1.2 long.</summary>
    public static Recipe Whistle(float length = 0.7f) =>
        Whistled(1840, length).With(Whistled(1875, length).WithVolume(0.22f))
            .With(Hum(length, 1840, 2.7f, 11).FadingInAndOut())
            .With(new Noise(length, 2).HighPass(2500).WithVolume(0.25f).FadingInAndOut())
            .InRoom(0.05f, 0.2f);

    /// <summary>A frying pan hits something.</summary>
    public static Recipe Pan() =>
        new Solid(680, 0.5f) { Damping = 0.12f, Gap = 1.47f, Stretch = 1.15f, Contact = 0.025f, Seed = 3 }
            .With(Hiss(0.017f, 6500, 0.55f, seed: 11))
            .InRoom(0.09f, 0.14f);

    /// <summary>An engine, to be looped. It drives from 0.8 to 2 times its speed.</summary>
    public static Recipe Motor() =>
        new Scatter(55, 1.2f, Eight(i => new Solid(806, 0.08f) { Modes = 6, Contact = 0.4f, Seed = 1 + (uint)i % 4 }.With(Hiss(0.033f, 1565, 9.5f, 2, seed: 9 + (uint)i)))) { Jitter = 0.4f, Uneven = 0.03f }
            .LowPass(5600)
            .Lasting(1.2f)
            .Looped();

    /// <summary>A toy's engine, to be looped. It stays one up to twice its speed.</summary>
    public static Recipe ToyMotor() =>
        new Throat("""
            0:17.6:.8:.87:700/1300/3060 .6:18.1:.8:.87:700/1300/3060 1.4:17.6:.8:.87:700/1300/3060
            """) { Open = 0.69f, Brightness = 7000, Jitter = 0.0089f, Roughness = 0.48f, Softness = 2.93f }
        .Lasting(1.4f)
        .Looped();

    public static Recipe CarHorn() => Honk(392, 1).With(Honk(494, 2)).InRoom(0.2f, 0.2f);

    /// <summary>Tyres slide over a road.</summary>
    public static Recipe Skid() =>
        Screech(1090, 893, 0.04f, 1.39f, 28.7f, 4).With(Screech(1260, 871, 0.06f, 1.67f, 37.3f, 5))
            .With(new Noise(0.9f).BandPass(1140, sharpness: 1.46f).Shape((0, 0), (0.05f, 1), (0.7f, 0.8f), (1, 0)).WithVolume(0.59f))
            .With(new Noise(0.9f, 2).BandPass(3270, sharpness: 0.5f).Flutter(20, 0.4f, 7).Shape((0, 0), (0.05f, 1), (0.7f, 0.8f), (1, 0)).WithVolume(0.26f))
            .OnlyVaried(26, 27, 28, 22);

    /// <summary>Gears, or the key of a clockwork.</summary>
    public static Recipe Ratchet() =>
        Pawls(34, 1530)
            .With(Hum(0.8f, 3000, 0.45f, 0.6f).FadingInAndOut())
            .OnlyVaried(7, 17, 20, 21);

    /// <summary>Something taut sticks and slips. To be looped, and played faster the more it is pulled.</summary>
    public static Recipe Creak() =>
        Pawls(16, 1250)
            .With(Hum(0.8f, 2500, 0.45f, 0.6f).Shape((0, 0), (0.5f, 1), (1, 0)))
            .Looped();

    /// <summary>A ball rolls over wood, to be looped.</summary>
    public static Recipe Roll() =>
        Hum(1.8f, 232, 2, 2.4f, 6).With(Hum(1.8f, 912, 0.03f, 0.5f, 7))
            .With(new Scatter(6, 1.8f, Eight(i => new Solid(272 * (0.9f + 0.03f * i), 0.05f) { Gap = 0.4f, Contact = 0.24f, Seed = 5 + (uint)i })) { Uneven = 0.9f }.WithVolume(0.26f))
            .Lasting(1.8f)
            .Looped()
            .OnlyVaried(0, 12, 22);

    /// <summary>One tick, of a clock or whatever else keeps time.</summary>
    public static Recipe Tick() => Tick(0);

    /// <summary>A clock, to be looped: two ticks a second.</summary>
    public static Recipe Clock() => Tick(0).With(Tick(1).Pitched(0.59f), 0.5f).Lasting(1);

    /// <summary>A heart, to be looped.</summary>
    public static Recipe Heart() => Beat(1).With(Beat(0.85f).WithVolume(0.7f), 0.22f).Lasting(0.9f);

    public static Recipe Zipper() =>
        new Scatter(84, 0.29f, Eight(i => Hiss(0.011f, 3750 * (0.9f + 0.03f * i), 3, 2, 1.2f, 1 + (uint)i).With(Hiss(0.011f, 445, 2.2f, 2, 1, 1 + (uint)i)))) { Rush = -0.2f, Jitter = 0.09f, Uneven = 0.1f }
            .With(Hum(0.29f, 3600, 0.27f, 0.5f, glideTo: 4300).FadingInAndOut())
            .Shape((0, 0), (0.47f, 1), (1, 0));

    /// <summary>A rubber toy is pressed and let go.</summary>
    public static Recipe Squeak() => Squeal(1050, 675, 0.075f, 1).With(Squeal(2500, 1630, 0.09f, 2), 0.2f).InRoom(0.11f, 0.12f);

    /// <summary>A whistle with a slide: something falls far.</summary>
    public static Recipe SlideWhistle() =>
        new Tone(1960, 0.9f) { GlideTo = 1104, Decay = 0, Attack = 0.04f, Release = 0.12f, Vibrato = 0.18f }
            .With(new Noise(0.9f).BandPass(1960, 1104, 0.82f).WithVolume(0.71f).FadingInAndOut())
            .InRoom(0.08f, 0.2f);

    /// <summary>Chalk writes on a slate.</summary>
    public static Recipe Chalk() =>
        Recipe.Run(0.122f, [.. Enumerable.Range(0, 4).Select(ChalkStroke)]).InRoom(0.32f, 0.15f);

    /// <summary>Scissors cut. Their blades meet after a tenth of a second.</summary>
    public static Recipe Snips(int count = 3, float gap = 0.17f) =>
        Recipe.Run(gap, [.. Enumerable.Range(1, count).Select(i => Cut((uint)i))]).InRoom(0.13f, 0.12f);

    /// <summary>A whip swings and cracks after a fifth of a second.</summary>
    public static Recipe Whip() =>
        Hum(0.22f, 210, 2.4f, 1, 4, 1350).Shape((0, 0), (0.9f, 1), (1, 0))
            .With(Hiss(0.024f, 890, 15, 4, 0.3f), 0.213f)
            .With(Hiss(0.57f, 4770, 0.28f, 4, 0.4f, 8), 0.213f);

    /// <summary>A string lets go: an arrow, a sling.</summary>
    public static Recipe BowString() =>
        new Pluck(222, 0.22f) { Brightness = 5100, Ring = 0.22f }.WithVolume(0.6f)
            .With(Hum(0.27f, 2200, 4, 1, glideTo: 3100).Shape((0, 0), (0.15f, 1), (1, 0)))
            .With(new Solid(151, 0.06f) { Contact = 0.3f, Seed = 20 }.WithVolume(1.9f))
            .InRoom(0.25f, 0.15f);

    /// <summary>Many double clicks, in eight tenths of a second.</summary>
    private static Recipe Pawls(int count, float frequency) =>
        new Scatter(count, 0.8f, Eight(i => new Solid(frequency, 0.015f) { Damping = 0.13f, Contact = 0.02f, Seed = 13 + (uint)i }
            .With(new Solid(1.307f * frequency, 0.015f) { Damping = 0.13f, Contact = 0.02f, Seed = 22 + (uint)i }.WithVolume(0.55f), 0.021f))) { Jitter = 0.28f, Uneven = 0.78f };

    /// <summary>Chalk touches the slate, rubs over it, and sticks and slips until it squeaks.</summary>
    private static Recipe ChalkStroke(int i)
    {
        var (squeak, seed) = (1440 * (1 + 0.08f * (3 * i % 5)), (uint)i);
        return new Solid(730, 0.039f) { Seed = 3 + seed }.WithVolume(0.07f)
            .With(new Noise(0.072f, 1 + seed).Band(0.56f, (0, 3190), (0.5f, 5020), (1, 3190)).Flutter(51, 0.5f, 2 + seed).Shape((0, 0), (0.3f, 1), (1, 0)), 0.008f)
            .With(new Tone(squeak, 0.058f) { Wave = Wave.Saw, Volume = 1.14f, Decay = 0, Attack = 0.015f, Release = 0.02f, GlideTo = 0.83f * squeak }, 0.012f);
    }

    private static Solid Blade(float frequency, uint seed, float split = 0) =>
        new(frequency, 0.75f) { Damping = 0.37f, Gap = 1.49f, Stretch = 1.15f, Contact = 0.019f, Split = split, Seed = seed };

    private static Held Honk(float frequency, uint seed) =>
        new(frequency, 0.32f) { Loud = 0.8f, Soft = 0.3f, Attack = 0.02f, Release = 0.04f, Breath = 0.02f, Bodies = [new(1400, 500, 6)], Seed = seed };

    private static Recipe Screech(float from, float to, float attack, float vibrato, float rate, uint seed) =>
        new Tone(from, 0.9f) { Wave = Wave.Saw, GlideTo = to, Decay = 0, Attack = attack, Release = 0.2f, Vibrato = vibrato, VibratoRate = rate }
            .Flutter(rate, 0.94f, seed)
            .WithVolume(0.21f);

    private static Recipe Squeal(float from, float to, float length, uint seed) =>
        new Tone(from, length) { Wave = Wave.Saw, GlideTo = to, Decay = 0, Attack = 0.009f, Release = 0.02f }
            .With(new Noise(length, seed).BandPass(4890, sharpness: 0.28f).Flutter(60, 0.5f, 3).WithVolume(0.67f).FadingInAndOut());

    private static Recipe Snap(uint seed) =>
        new Solid(290, 0.02f) { Damping = 0.6f, Contact = 0.45f, Seed = seed }
            .With(Hiss(0.02f, 3000, 2.5f, 4, 0.4f, 5 + seed));

    private static Recipe CoinTouch(int i) =>
        new Solid(3000 * (1 + 0.01f * i), 0.028f) { Modes = 8, Gap = 0.42f, Stretch = 1.15f, Damping = 0.2f, Contact = 0.03f, Split = 0.004f, Seed = 5 + 3 * (uint)i }
            .With(new Noise(0.004f, 2 + (uint)i) { Decay = 2 }.HighPass(2000).WithVolume(2.3f))
            .With(new Solid(960, 0.04f) { Seed = 5 + (uint)i }.WithVolume(0.6f));

    private static Tone Whistled(float frequency, float length) =>
        new(frequency, length) { Decay = 0, Attack = 0.02f, Release = 0.05f, Vibrato = 0.4f, VibratoRate = 35 };

    private static Recipe Beat(float pitch) => Instruments.Kick(0, 0).Pitched(pitch);

    private static Recipe Tick(uint more) =>
        new Solid(1300, 0.045f) { Contact = 0.11f, Seed = 1 + more }
            .With(new Solid(212, 0.086f) { Contact = 0.3f, Seed = 1 + more }.WithVolume(0.13f))
            .With(new Solid(1620, 0.045f) { Contact = 0.11f, Seed = 10 + more }.WithVolume(0.26f), 0.042f)
            .InRoom(0.035f, 0.1f);

    private static Recipe Cut(uint seed)
    {
        const float meeting = 0.11f;
        return new Noise(meeting, seed).BandPass(5570, 6660, 1.6f).Flutter(81, 0.6f, seed + 3).WithVolume(0.62f).Shape((0, 0), (0.8f, 1), (1, 0.4f))
            .With(new Solid(2020, 0.013f) { Damping = 0.41f, Gap = 1.2f, Stretch = 1.1f, Contact = 0.032f, Seed = 7 + seed }, meeting)
            .With(new Noise(0.02f, seed + 9) { Decay = 3 }.HighPass(5570).WithVolume(1.78f), meeting)
            .With(new Noise(0.02f, seed + 20).BandPass(5780, 4050, 0.42f).WithVolume(0.2f).Shape((0, 0), (0.3f, 1), (1, 0)), meeting + 0.025f);
    }
}
