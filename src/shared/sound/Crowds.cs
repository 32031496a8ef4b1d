/// <summary>The voices of those who watch.</summary>
public static class Crowds
{
    /// <summary>
    /// A constant of its own, apart from the one in Animals. Changing one leaves the other as it
    /// is.
    /// </summary>
    private const float Tail = 0.2f;

    /// <summary>Words of no language.</summary>
    private static readonly Throat[] Words =
    [
        Word("""
            0:190:0:.1:500/1500/2500 .04:205:.9:.05:700/1250/2600 .13:190:.25:.08:400/1900/2600 .19:215:1:.05:480/1750/2500
            .3:190:.2:.1:350/1000/2500 .36:180:.8:.05:600/1100/2500 .5:150:0:0:500/1300/2500
            """),
        Word("""
            0:170:0:.1:400/2000/2700 .05:200:1:.05:420/2050/2800 .16:185:.2:.12:500/1500/2500 .22:190:.8:.05:750/1300/2600
            .34:165:0:0:600/1200/2500
            """),
        Word("""
            0:210:0:.1:350/900/2400 .05:230:.9:.05:380/850/2400 .15:215:.3:.1:500/1500/2500 .2:240:1:.05:800/1350/2700
            .33:200:.3:.1:500/1700/2500 .39:195:.7:.05:450/1900/2600 .52:170:.2:.05:450/1600/2500 .6:150:0:0:450/1400/2500
            """),
    ];

    /// <summary>
    /// Leaves out the last argument, so the 500 claps spread over the default 1.7. The eight hands
    /// lie between about 1294 and 2078 hertz. Shape comes before InRoom, so the fall to 0 shapes
    /// the claps and not the room's answer to them.
    /// </summary>
    public static Recipe Applause() =>
        Claps(500, 1640, 0.088f, 0.88f, 1100, 0.27f, 1.07f).Shape((0, 0.3f), (0.12f, 1), (0.6f, 0.9f), (1, 0)).InRoom(0.038f, Tail);

    /// <summary>A goal, a win.</summary>
    public static Recipe Cheer() =>
        new Scatter(65, 1.3f, Shout(-2, 820, 1300, 2800), Shout(-1, 540, 910, 2600), Shout(0, 720, 1540, 2700), Shout(1, 580, 1930, 2800), Shout(2, 370, 2310, 3100)) { Loose = true, Rush = 0.3f, Spread = 0.12f }
            .InRoom(0.41f, Tail)
            .With(Claps(146, 921, 0.015f, 0.64f, 1500, 0.02f, 1.24f).WithVolume(0.18f))
            .Lasting(1.9f)
            .Shape((0, 0.2f), (0.2f, 1), (0.65f, 0.8f), (1, 0))
            .OnlyVaried(4, 5, 14, 22);

    /// <summary>Many who talk while they wait, on and on.</summary>
    public static Recipe Murmur() =>
        new Scatter(250, 5, Parts.Eight(i => Words[i % Words.Length] with { Height = 0.8f + 0.11f * i, Size = 1.1f - 0.03f * i, Seed = 5 + (uint)i })) { Loose = true, Spread = 0.15f }
            .InRoom(0.4f, Tail)
            .LowPass(1800)
            .Looped();

    /// <summary>All hold their breath. It wants half a second of silence after it.</summary>
    public static Recipe Breath() =>
        new Scatter(40, 0.3f, Parts.Eight(i => Voices.Gasp((Head)(i % 3)).Pitched(0.8f + 0.06f * i))) { Loose = true, Spread = 0.1f }
            .OnlyVaried(5, 16, 20, 34);

    /// <summary>That was close, or high, or far.</summary>
    public static Recipe Oooh() =>
        Many(76, 0.28f, 0.42f, 1.37f, new Throat("""
            0:267:0:.68:590/1160/2600 .1:267:.8:.68:590/1160/2600 .359:395:1:.68:590/1160/2600 .821:332:.6:.68:450/1040/2600
            1.027:268:0:0:450/1040/2600
            """) { Open = 0.69f, Brightness = 5300, Jitter = 0.0046f, Roughness = 0.33f, Softness = 0.78f, Size = 1.05f })
            .InRoom(0.19f, Tail)
            .With(Claps(70, 2050, 0.015f, 0.61f, 1700, 0.1f, 1.33f, 1.2f).WithVolume(0.43f))
            .OnlyVaried(0, 1, 5, 18);

    /// <summary>What a pity.</summary>
    public static Recipe Aww() =>
        Many(59, 0.39f, 0.35f, 1.21f, new Throat("""
            0:345:0:.5:890/1380/2700 .1:345:.8:.5:890/1380/2700 .42:504:1:.5:890/1380/2700 .959:381:.6:.5:530/1000/2600
            1.199:258:0:0:530/1000/2600
            """) { Open = 0.43f, Brightness = 2500, Jitter = 0.0023f, Roughness = 0.15f, Softness = 0.85f, Size = 1.03f })
            .InRoom(0.37f, Tail)
            .With(Claps(70, 714, 0.027f, 1, 2600, 0.25f, 1.1f, 1.2f).WithVolume(0.11f));

    /// <summary>
    /// Nine laughs come from six different laughers. The range must not go past the six entries of
    /// gaps in Laugher, or the index there fails.
    /// </summary>
    public static Recipe Laugh() => new Scatter(9, 1, Enumerable.Range(0, 6).Select(Laugher)) { Loose = true, Rush = 0.1f, Spread = 0.091f }.InRoom(0.41f, Tail);

    /// <summary>Six voices that differ in height, the third as it is written.</summary>
    private static Recipe Many(int count, float length, float spread, float step, Throat throat) =>
        new Scatter(count, length, Enumerable.Range(-2, 6).Select(i => throat.Of(MathF.Pow(step, i), i))) { Loose = true, Spread = spread };

    /// <summary>
    /// A higher voice gets a smaller Size: height 1.34 scales it by about 0.92, height 1 leaves it
    /// alone. Height is replaced, but Size is multiplied, so a Size set before this call counts.
    /// Many passes seeds from -2 on; the cast to uint wraps, and adding 5 wraps back, so -2 gives 3
    /// in C#'s default unchecked arithmetic.
    /// </summary>
    private static Throat Of(this Throat throat, float height, int seed) =>
        throat with { Height = height, Size = throat.Size * MathF.Pow(height, -0.3f), Seed = 5 + (uint)seed };

    /// <summary>
    /// What the three words have in common. Murmur replaces Height, Size and Seed for each of its
    /// eight voices and keeps the rest from here.
    /// </summary>
    private static Throat Word(string moments) => new(moments) { Open = 0.5f, Brightness = 5000, Jitter = 0.006f, Roughness = 0.3f, Softness = 0.9f };

    /// <summary>
    /// Each step of height is a factor of 1.1, so -2 to 2 gives about 0.83 to 1.21. Seeds run from
    /// 3 to 7, the negative heights wrapping as in Of. Unlike Of, this leaves Size alone.
    /// </summary>
    private static Recipe Shout(int height, int first, int second, int third)
    {
        // The mouth at both ends of the shout: 820 gives 656. The cast to int also keeps decimals
        // out of the text, where a float would be written with the decimal sign of the current
        // culture.
        var closed = (int)(0.8f * first);
        return new Throat($"""
            0:454:0:0:{closed}/{second}/{third} .08:690:.9:.05:{first}/{second}/{third}
            .293:726:1:.05:{first}/{second}/{third} .586:409:0:0:{closed}/{second}/{third}
            """) { Height = MathF.Pow(1.1f, height), Seed = 5 + (uint)height, Open = 0.41f, Brightness = 10000, Jitter = 0.0042f, Roughness = 0.66f, Softness = 0.74f };
    }

    /// <summary>
    /// Takes 0 to 5. Laugher 1 has the height as written; the others go from about 0.75 to 3.22.
    /// </summary>
    private static Recipe Laugher(int i)
    {
        // Factors for the pace of the syllables: 0.153 becomes about 0.135 for the quickest and
        // 0.171 for the slowest, so the laughers do not keep time with each other.
        float[] gaps = [0.88f, 1, 1.12f, 0.94f, 1.06f, 0.88f];
        // Gives 0.9, 1 or 1.1 in turn, so laughers 0 and 3 share a mouth but not a height. The
        // first number of the vowel becomes 441, 490 or 539.
        var mouth = 0.9f + 0.1f * (i % 3);
        var (first, second) = ((int)(490 * mouth), (int)(2160 * mouth));
        // Of must come after the initializer, since it scales the Size of 1.14 set there: laugher
        // 0 ends near 1.25, laugher 5 near 0.8.
        return new Throat($"""
            0:263:0:.083:{first}/{second}/2700 .08:276:0:.083:{first}/{second}/2700
            .13:276:1:.025:{first}/{second}/2700 .145:210:0:.025:{first}/{second}/2700
            """)
        {
            Open = 0.66f, Brightness = 7900, Jitter = 0.029f, Roughness = 0.13f, Softness = 1.3f, Size = 1.14f,
            Syllables = new Syllables(5, 0.153f * gaps[i], 0.98f, 0.883f),
        }.Of(MathF.Pow(1.34f, i - 1), i);
    }

    /// <summary>Hands of eight sizes.</summary>
    /// <param name="snap">How loud the first moment of each clap is, above <paramref name="high"/> hertz.</param>
    private static Recipe Claps(int count, float frequency, float length, float sharpness, float high, float snap, float step, float during = 1.7f) =>
        new Scatter(count, during, Parts.Eight(i =>
            new Noise(length, 1 + (uint)i) { Decay = 4 }.BandPass(frequency * MathF.Pow(step, i - 3.5f), sharpness: sharpness)
                .With(new Noise(0.006f, 9 + (uint)i) { Decay = 2 }.HighPass(high).WithVolume(snap)))) { Loose = true, Spread = 0.2f };
}
