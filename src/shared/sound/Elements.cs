/*
 * Builds the sounds of nature and of things that burst, slide or crumble, each as a Recipe put
 * together from noise, grains, tones, a throat or many scattered small parts. A method starts with
 * one layer, filters and shapes it, and adds others through With. The order of the chain matters:
 * a call inside the brackets of With touches that layer alone, while a call after it touches all
 * layers so far. Swelling, Gusts, Leaf and Cavity do the work that is shared or repeated, and
 * Eight, from Parts, turns the last two into sets for a Scatter. No state is kept between calls.
 */
using static Parts;

/// <summary>Air, water, fire and ground.</summary>
public static class Elements
{
    /// <summary>Something big passes through the air.</summary>
    public static Recipe Whoosh() =>
        new Noise(0.44f).Band(0.4f, (0, 280), (0.47f, 1080), (1, 730)).Swelling(0.47f)
            .With(new Noise(0.44f, 21).HighPass(1450).LowPass(8500).WithVolume(0.16f).Shape((0, 0), (0.47f, 1), (1, 0)).Shape((0, 0), (0.47f, 1), (1, 0)));

    /// <summary>Something small and fast passes through the air.</summary>
    public static Recipe Swish() =>
        new Noise(0.3f).Band(0.4f, (0, 500), (0.65f, 3200), (1, 1690)).LowPass(9000).Swelling(0.65f);

    /// <summary>Something big falls into water.</summary>
    public static Recipe Splash() =>
        new Noise(0.9f).Band(0.3f, (0, 2700), (0.052f, 680), (1, 650)).Flutter(13, 0.13f, 2).AttackDecay(0.076f, 0.47f).WithVolume(4)
            .With(new Grains(0.9f, 450, 9500, 3) { Rate = 460, Ring = 7.9f, Spread = 2.7f, Tilt = 0.39f, Crowd = [(0, 0.2f), (0.052f, 1), (0.5f, 0.25f), (1, 0)] }.HighPass(250))
            .OnlyVaried(154, 214, 639);

    /// <summary>Something falls into water.</summary>
    public static Recipe SplashSmall() =>
        new Noise(0.74f).Band(0.3f, (0, 1960), (0.056f, 710), (1, 890)).Flutter(13, 0.11f, 2).AttackDecay(0.08f, 0.5f).WithVolume(3.5f)
            .With(new Grains(0.74f, 310, 9500, 3) { Rate = 830, Ring = 6.6f, Spread = 3, Tilt = 0.39f, Crowd = [(0, 0.2f), (0.056f, 1), (0.5f, 0.25f), (1, 0)] }.HighPass(250))
            .OnlyVaried(49, 119, 554, 744);

    /// <summary>A pebble falls into water.</summary>
    public static Recipe Plunge() =>
        new Tone(600, 0.085f) { GlideTo = 1266, Attack = 0.01f }
            .With(new Grains(0.6f, 490, 5700) { Rate = 116, Ring = 6, Spread = 1.13f, Tilt = 1.21f, Rise = 0.1f, Crowd = [(0, 0.5f), (0.15f, 1), (0.5f, 0.3f), (1, 0)] }.HighPass(250).WithVolume(0.36f))
            .With(new Noise(0.6f, 2).HighPass(300).LowPass(8000).AttackDecay(0.004f, 0.01f).WithVolume(0.19f));

    /// <summary>A drop of water, or a bubble: something appears, or is taken.</summary>
    public static Recipe Drop() =>
        new Tone(670, 0.069f) { GlideTo = 951, Decay = 4, Attack = 0.003f }
            .With(new Noise(0.01f).HighPass(1500).AttackDecay(0.0006f, 0.0025f).WithVolume(0.75f));

    /// <summary>
    /// The noise under the bubbles has to follow them: its Shape turns at 0.15 and 0.75, just where
    /// Crowd does, and both layers last 1.3. Move the points or the length in one and the other
    /// must follow, or the hiss is heard without bubbles. The noise has seed 2 and a Band with one
    /// point, so its frequency has nowhere to move.
    /// </summary>
    public static Recipe Bubbles() =>
        new Grains(1.3f, 310, 7000) { Rate = 740, Ring = 3.9f, Spread = 2.7f, Tilt = 1.12f, Crowd = [(0, 0.5f), (0.15f, 1), (0.75f, 1), (1, 0)] }.HighPass(180)
            .With(new Noise(1.3f, 2).Band(0.3f, (0, 350)).Flutter(57, 0.36f, 3).WithVolume(0.066f).Shape((0, 0), (0.15f, 1), (0.75f, 1), (1, 0)));

    /// <summary>
    /// The order in the first layer makes the bang. The first AttackDecay leaves a very short
    /// burst, Saturate then drives it hard, which lifts its quiet end towards its peak and makes it
    /// fuller and longer, and the second AttackDecay gives that the final fall. With Saturate last,
    /// the fall itself would be flattened. The grains are the debris: Crowd starts at 0 and their
    /// attack is 0.03, so they come up behind the bang. InRoom stands after the three layers and so
    /// puts them all in the same room.
    /// </summary>
    public static Recipe Explosion() =>
        new Noise(0.9f).LowPass(2900, 310).HighPass(140).AttackDecay(0.002f, 0.046f).Saturate(11).AttackDecay(0.001f, 0.245f)
            .With(new Tone(490, 0.3f) { Wave = Wave.Triangle, GlideTo = 196, Volume = 0.27f })
            .With(new Grains(0.9f, 340, 3000, 2) { Rate = 730, Ring = 0.7f, Spread = 3, Tilt = 0.5f, Crowd = [(0, 0), (0.1f, 1), (1, 0.3f)] }.HighPass(204).AttackDecay(0.03f, 0.3f).WithVolume(1.5f))
            .InRoom(0.28f, 0.4f)
            .OnlyVaried(129, 394, 409, 504);

    /// <summary>A rocket bursts and its sparks crackle.</summary>
    public static Recipe Fireworks() =>
        new Noise(0.9f).LowPass(5300, 400).HighPass(140).AttackDecay(0.002f, 0.243f).WithVolume(2.2f)
            .With(new Grains(1.1f, 500, 4800, 2) { Rate = 320, Ring = 0.7f, Spread = 1.5f, Crowd = [(0, 0), (0.15f, 1), (0.5f, 0.8f), (1, 0.1f)] }.HighPass(300).AttackDecay(0.05f, 0.47f), 0.35f)
            .InRoom(1, 0.4f);

    /// <summary>A balloon bursts.</summary>
    public static Recipe Balloon() =>
        new Noise(0.25f).Band(0.38f, (0, 511), (1, 486)).AttackDecay(0.0008f, 0.034f).Saturate(52).AttackDecay(0.0005f, 0.4f)
            .With(new Tone(102, 0.08f) { GlideTo = 51, Volume = 0.075f })
            .With(new Noise(0.6f, 5).Band(0.4f, (0, 1705), (1, 1900)).AttackDecay(0.003f, 0.147f).WithVolume(1.1f), 0.004f)
            .InRoom(0.04f, 0.2f);

    /// <summary>A balloon lets its air out and flies off.</summary>
    public static Recipe Deflation() =>
        new Throat("""
            0:88:0:0:594/1316/2602 .03:132:1:.18:594/1316/2602 .5:144:1:.18:594/1316/2602 .9:88:.9:.18:594/1316/2602
            1.15:59:.7:.18:594/1316/2602 1.25:47:0:0:594/1316/2602
            """) { Open = 0.37f, Brightness = 5100, Jitter = 0.106f, Roughness = 0.58f, Softness = 2.5f, Tremble = 0.37f, TrembleRate = 10 }
        .InRoom(0.1f, 0.2f);

    /// <summary>A toy cannon.</summary>
    public static Recipe Shot() =>
        new Noise(0.4f).LowPass(11900, 9000).HighPass(140).AttackDecay(0.001f, 0.044f).Saturate(3.9f).AttackDecay(0.0005f, 0.16f)
            .With(new Tone(590, 0.16f) { GlideTo = 295, Volume = 0.25f })
            .With(new Noise(0.6f, 5).Band(0.4f, (0, 5000), (1, 2500)).AttackDecay(0.01f, 0.089f).WithVolume(0.5f), 0.01f);

    /// <summary>A cork leaves its bottle, or its gun.</summary>
    public static Recipe Cork() =>
        new Tone(720, 0.061f) { GlideTo = 1037, GlideEnd = 0.4f, Decay = 5, Attack = 0.001f }
            .With(new Noise(0.1f).HighPass(500).LowPass(1500).AttackDecay(0.0008f, 0.039f).WithVolume(0.44f));

    /// <summary>Wind, to be looped.</summary>
    public static Recipe Wind() =>
        Gusts(250, 0.73f, 1, 0.6f, 1, 0.7f, 0.9f, 0.5f, 0.85f, 0.6f)
            .With(Gusts(410, 0.83f, 3, 0.8f, 1, 0.7f, 0.9f, 0.8f).WithVolume(0.26f))
            .HighPass(120)
            .Looped(0.6f);

    /// <summary>Waves on a beach, to be looped.</summary>
    public static Recipe Surf() =>
        new Noise(3.8f).Band(0.3f, (0, 300), (0.35f, 700), (1, 300)).Shape((0, 0.15f), (0.35f, 1), (1, 0.15f))
            .With(new Noise(3.8f, 2).BandPass(1800, sharpness: 0.4f).Flutter(3, 0.4f, 3).Shape((0, 0.05f), (0.47f, 1), (1, 0.05f)).WithVolume(0.5f))
            .Looped(0.5f);

    /// <summary>A stream, to be looped.</summary>
    public static Recipe Stream() =>
        new Grains(3, 450, 6800) { Rate = 145, Ring = 5.5f, Spread = 2.5f, Tilt = 0.92f, Rise = 0.06f }.HighPass(200)
            .With(new Grains(3, 900, 8500, 2) { Rate = 1010, Ring = 1.4f, Spread = 5 }.HighPass(500).WithVolume(0.11f))
            .With(new Noise(3, 3).HighPass(350).LowPass(2010).Flutter(31, 0.7f, 4).WithVolume(0.8f))
            .Looped(0.5f);

    /// <summary>Rain, to be looped.</summary>
    public static Recipe Rain() =>
        new Grains(2.6f, 520, 8200) { Rate = 970, Ring = 1.4f, Spread = 6 }.HighPass(312)
            .With(new Noise(2.6f, 2).HighPass(500).LowPass(6000).WithVolume(0.5f))
            .Looped(0.4f);

    /// <summary>A fire, to be looped.</summary>
    public static Recipe Fire() =>
        new Grains(3, 1210, 6000) { Rate = 67, Ring = 1, Spread = 1, Tilt = 0.56f }.HighPass(726)
            .With(new Grains(3, 2420, 9000, 2) { Rate = 780, Ring = 1, Spread = 4 }.HighPass(1500).Flutter(10, 0.9f, 3))
            .With(new Noise(3, 4).Band(0.3f, (0, 400), (0.5f, 520), (1, 400)).Flutter(5, 0.65f, 5).WithVolume(0.38f))
            .Looped(0.4f)
            .OnlyVaried(4, 7, 6, 5);

    /// <summary>Something fries, to be looped.</summary>
    public static Recipe Sizzle() =>
        new Grains(2.4f, 3600, 10200) { Rate = 94, Ring = 3.1f, Spread = 3.2f }.HighPass(2160)
            .With(new Noise(2.4f, 2).HighPass(3800).LowPass(9000).Flutter(9, 0.4f, 3).WithVolume(0.46f))
            .Looped(0.4f);

    /// <summary>Paper is crumpled.</summary>
    public static Recipe Crumple() =>
        new Grains(0.9f, 2700, 10500) { Rate = 3300, Ring = 1.9f, Spread = 4.3f, Crowd = [(0, 0.1f), (0.15f, 1), (0.35f, 0.2f), (0.55f, 0.9f), (0.75f, 0.3f), (1, 0)] }
            .HighPass(1890).Flutter(49, 0.7f, 2)
            .With(new Noise(0.9f, 3).BandPass(2700, sharpness: 0.34f).Flutter(35, 0.7f, 4).WithVolume(0.72f).Shape((0, 0), (0.15f, 1), (0.35f, 0.2f), (0.55f, 0.9f), (1, 0)));

    /// <summary>Dry leaves, grass.</summary>
    public static Recipe Rustle() =>
        new Scatter(71, 1.17f, Eight(Leaf)) { Uneven = 0.47f }
            .HighPass(250).LowPass(7300)
            .Shape((0, 0), (0.22f, 1), (0.49f, 0.06f), (0.7f, 0.9f), (1, 0))
            .OnlyVaried(44, 164, 229, 474);

    /// <summary>A step in snow.</summary>
    public static Recipe Snow() =>
        new Grains(0.33f, 2280, 7200) { Rate = 4900, Ring = 5.2f, Spread = 4.7f, Tilt = 0.46f, Crowd = [(0, 0.1f), (0.15f, 1), (0.35f, 0.26f), (0.7f, 0.96f), (1, 0)] }
            .HighPass(1600).Flutter(65, 0.5f, 2)
            .With(new Noise(0.33f, 3).BandPass(430, sharpness: 1.27f).Flutter(65, 0.5f, 4).WithVolume(0.26f).Shape((0, 0), (0.15f, 1), (0.35f, 0.26f), (0.7f, 0.96f), (1, 0)));

    /// <summary>A step on gravel.</summary>
    public static Recipe Gravel() =>
        new Grains(0.34f, 2190, 8200) { Rate = 2270, Ring = 2.6f, Spread = 5, Crowd = [(0, 0.1f), (0.34f, 1), (0.54f, 0.23f), (0.7f, 1), (1, 0)] }
            .HighPass(1530).Flutter(23, 0.63f, 2)
            .With(new Noise(0.34f, 3).BandPass(400, sharpness: 2).Flutter(23, 0.63f, 4).WithVolume(0.09f).Shape((0, 0), (0.34f, 1), (0.54f, 0.23f), (0.7f, 1), (1, 0)))
            .With(new Noise(0.12f, 5).LowPass(900).HighPass(160).AttackDecay(0.005f, 0.025f).WithVolume(0.39f));

    /// <summary>Ice breaks.</summary>
    public static Recipe IceCrack() =>
        new Grains(0.45f, 2290, 9400) { Rate = 300, Ring = 2.1f, Spread = 0.52f, Crowd = [(0, 1), (0.1f, 0.7f), (0.3f, 0.15f), (0.45f, 0.5f), (1, 0.02f)] }
            .HighPass(1370).AttackDecay(0.001f, 0.33f)
            .With(new Noise(0.12f, 2).HighPass(300).LowPass(5300).AttackDecay(0.0008f, 0.05f).WithVolume(0.68f))
            .InRoom(0.08f, 0.2f);

    /// <summary>Something slides over ice, to be looped.</summary>
    public static Recipe IceSlide() =>
        new Noise(2).BandPass(870, sharpness: 5).Flutter(7.4f, 0.95f, 2)
            .With(new Noise(2, 3).BandPass(2800, sharpness: 0.68f).Flutter(12.6f, 0.95f, 4).WithVolume(1.3f))
            .Looped(0.3f);

    /// <summary>Mud or slime.</summary>
    public static Recipe Squelch() =>
        new Scatter(10, 0.46f, Eight(Cavity)) { Jitter = 0.8f, Uneven = 0.64f }
            .HighPass(200).LowPass(8400)
            .Shape((0, 0), (0.03f, 1), (0.9f, 1), (1, 0))
            .OnlyVaried(504, 574, 749);

    /// <summary>
    /// Both layers last 0.8 and rise over 0.1, so they are heard as one jet. The second is the
    /// wider one and decays faster, 0.35 against 0.5, so the hiss gets narrower as it dies away.
    /// The points of Band are shares of the length: 0.2 means 0.16 after the start. Seed 2 gives
    /// the second layer a noise of its own.
    /// </summary>
    public static Recipe Steam() =>
        new Noise(0.8f).Band(0.61f, (0, 7000), (0.2f, 5200), (1, 5000)).LowPass(9000).AttackDecay(0.1f, 0.5f)
            .With(new Noise(0.8f, 2).HighPass(1940).LowPass(9000).AttackDecay(0.1f, 0.35f).WithVolume(0.75f));

    /// <summary>A cloud of dust.</summary>
    public static Recipe Puff() => new Noise(0.42f).Band(0.3f, (0, 330), (0.3f, 770), (1, 193)).Swelling(0.3f);

    /// <summary>
    /// Two shapes in a row multiply, which bends the rise and the fall. With straight lines between
    /// the points, halfway to the top gives 0.5 times 0.65, about 0.33, and halfway down gives 0.5
    /// times 0.55, about 0.28. The zeros of the first shape win at both ends, so the 0.3 and 0.1 of
    /// the second are felt only on the way. The top must lie between 0 and 1, and Whoosh, Swish and
    /// Puff pass the place where their Band is highest, so that pitch and loudness peak together.
    /// </summary>
    private static Recipe Swelling(this Recipe air, float top) => air.Shape((0, 0), (top, 1), (1, 0)).Shape((0, 0.3f), (top, 1), (1, 0.1f));

    /// <summary>The faster the air, the higher and louder it is.</summary>
    private static Recipe Gusts(float frequency, float sharpness, uint seed, params float[] speeds)
    {
        // Spreads the speeds evenly from 0 to 1: seven of them stand a sixth apart, five a
        // quarter. The 1f matters, because whole numbers would divide to 0 for all but the last.
        // At least two speeds are needed, since a single one would divide 0 by 0 and give NaN.
        // ToArray works the list out once for the two uses below.
        var parts = speeds.Select((speed, i) => (Part: i / (speeds.Length - 1f), Speed: speed)).ToArray();
        // Frequency goes with the speed to the power of 1.5 and loudness with its square. At 250
        // hertz a speed of 1 gives 250 and 1, while a speed of 0.5 gives about 88 and 0.25. Wind
        // starts and ends each list with the same speed, so pitch and loudness match where the
        // loop closes; keep that when changing the speeds. The length of 4 is fixed here, so both
        // of its layers are equally long.
        return new Noise(4, seed)
            .Band(sharpness, [.. parts.Select(gust => (gust.Part, frequency * MathF.Pow(gust.Speed, 1.5f)))])
            .Shape([.. parts.Select(gust => (gust.Part, gust.Speed * gust.Speed))]);
    }

    /// <summary>
    /// The lower limit of the grains climbs by 1.3 a leaf: 2800, 3640, 4732, 6152, 7997, and from
    /// leaf 5 on it is held at 8000. Without that cap leaf 6 would reach about 13500 and pass the
    /// upper limit of 12000. Higher leaves are also made louder, up to about 4.8 for leaf 7, before
    /// Rustle filters them all together. Crowd grows until 0.95 and then drops, so each leaf ends
    /// abruptly.
    /// </summary>
    private static Recipe Leaf(int i) =>
        new Grains(0.07f, MathF.Min(2800 * MathF.Pow(1.3f, i), 8000), 12000, 2 + (uint)i) { Rate = 3000, Ring = 2.2f, Spread = 1.3f, Tilt = 0.9f, Crowd = [(0, 0.2f), (0.95f, 1), (1, 0)] }
            .WithVolume(MathF.Pow(1.25f, i));

    /// <summary>A hollow opens in the mud, and a bubble bursts in it.</summary>
    private static Recipe Cavity(int i)
    {
        // Each cavity uses three seeds, this one and the next two, so the step is 3: cavity 0 has
        // 2, 3 and 4, cavity 1 has 5, 6 and 7. Another random layer would need a larger step. The
        // height grows from 1 to about 1.71 for the eighth.
        var (height, seed) = (MathF.Pow(1.08f, i), 2 + 3 * (uint)i);
        // The noise glides up to 2.5 times its first frequency, from 1000 to 2500 for cavity 0 and
        // from about 1714 to 4285 for cavity 7. The grains begin at the same moment but are
        // thickest at once, while the noise is loudest a fifth of the way in. Both layers take the
        // same height, so a cavity keeps its character when it is moved up, and both last 0.2, so
        // they end together.
        return new Noise(0.2f, seed).Band(1.6f, (0, 1000 * height), (1, 2500 * height)).Flutter(400, 0.95f, seed + 1).WithVolume(1.4f).Shape((0, 0), (0.2f, 1), (1, 0))
            .With(new Grains(0.2f, 2250 * height, 4950 * height, seed + 2) { Rate = 970, Ring = 2.1f, Spread = 1.9f, Rise = 0.4f, Crowd = [(0, 1), (1, 0)] });
    }
}
