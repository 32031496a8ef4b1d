/// <summary>What animals say.</summary>
public static class Animals
{
    /// <summary>
    /// Goes as the second argument to InRoom for the cries here, but Gull writes 0.2 out itself, so
    /// a change to this constant does not reach Gull.
    /// </summary>
    private const float Tail = 0.2f;

    /// <summary>
    /// The third number of each moment climbs from 0 to 1 and returns to 0, and the texts below
    /// keep those zeros at both ends too. Again puts the second bark 0.446 after the start of the
    /// first, at 0.96 of its height. InRoom comes last, so one room holds both barks.
    /// </summary>
    public static Recipe Dog() =>
        new Throat("""
            0:273:0:.029:740/1280/2780 .036:419:.9:.059:920/1910/2780 .056:566:1:.059:1110/1910/2780 .081:359:.45:.029:920/1910/2780
            .108:152:0:0:740/1280/2780
            """) { Open = 0.52f, Brightness = 1600, Jitter = 0.0021f, Roughness = 0.69f, Softness = 0.78f }
        .Again(2, 0.446f, 0.96f).InRoom(0.5f, Tail);

    /// <summary>
    /// Written out anew instead of being Dog pitched down: its moments run to 0.174 instead of
    /// 0.108, and the second number peaks at 428 instead of 566.
    /// </summary>
    public static Recipe BigDog() =>
        new Throat("""
            0:251:0:.69:300/530/2020 .049:339:.9:1.4:520/1320/2020 .081:428:1:1.4:740/1320/2020 .131:301:.45:.69:520/1320/2020
            .174:175:0:0:300/530/2020
            """) { Open = 0.4f, Brightness = 2600, Jitter = 0.042f, Roughness = 0.32f, Softness = 1.1f }
        .Again(2, 0.49f, 0.96f).InRoom(0.29f, Tail);

    /// <summary>
    /// One long cry, so there is no Again. The middle of the three slashed numbers drops from 2810
    /// to 980 on the way, and that change of vowel matters as much as the change in height.
    /// </summary>
    public static Recipe Cat() =>
        new Throat("""
            0:557:0:0:350/2810/3300 .128:619:.5:.5:400/2810/3300 .325:870:1:.5:1600/2600/2520 .853:775:.6:.5:810/980/3000
            1.066:680:0:0:450/980/3000
            """) { Open = 0.31f, Brightness = 3000, Jitter = 0.0023f, Roughness = 0.3f, Softness = 2.8f, Size = 0.9f }
        .InRoom(0.04f, Tail);

    /// <summary>It growls at whoever sits down on it.</summary>
    public static Recipe Camel() =>
        new Throat("""
            0:180:0:0:350/900/2300 .08:230:.9:.15:600/1000/2500 .25:250:1:.2:750/1150/2500 .6:170:.8:.2:600/950/2400 .9:110:0:.1:400/850/2200
            """) { Open = 0.5f, Brightness = 2600, Jitter = 0.03f, Roughness = 0.5f, Softness = 0.8f, Tremble = 0.5f, TrembleRate = 22 }
        .InRoom(0.1f, Tail);

    public static Recipe Sheep() =>
        new Throat("""
            0:247:0:0:300/1610/3300 .04:274:.5:.07:320/1840/3300 .12:288:1:.07:1000/2300/3300 .487:274:.8:.07:1000/2300/3300
            .696:167:0:0:800/2300/3300
            """) { Open = 0.46f, Brightness = 3300, Jitter = 0.0049f, Roughness = 0.22f, Softness = 1.3f, Tremble = 0.46f, TrembleRate = 12 }
        .InRoom(0.02f, Tail);

    /// <summary>
    /// Three quacks start at 0, 0.3965 and 0.793, with heights 1, 0.96 and 0.9216. The text ends at
    /// 0.187, so there is silence between them; a gap shorter than that would make them overlap.
    /// </summary>
    public static Recipe Duck() =>
        new Throat("""
            0:434:0:0:1040/2370/3760 .012:457:.8:.079:1190/2370/3760 .084:457:1:.079:1490/2370/3760 .187:311:0:0:1340/2130/3760
            """) { Open = 0.54f, Brightness = 6300, Jitter = 0.057f, Roughness = 0.87f, Softness = 2.8f }
        .Again(3, 0.3965f, 0.96f).InRoom(0.02f, Tail);

    /// <summary>
    /// A pitch above 1 makes the second honk the higher one, at 1.05.
    /// </summary>
    public static Recipe Goose() =>
        new Throat("""
            0:270:0:0:1120/1020/3110 .027:305:.8:.18:1120/1020/3110 .164:357:1:.18:1080/1660/3790 .178:366:.6:.18:1100/1340/3790
            .223:375:0:0:1120/1020/3110
            """) { Open = 0.32f, Brightness = 5200, Jitter = 0.0027f, Roughness = 0.73f, Softness = 3.1f, Tremble = 0.14f, TrembleRate = 35 }
        .Again(2, 0.323f, 1.05f).InRoom(0.03f, Tail);

    /// <summary>It laughs at somebody.</summary>
    public static Recipe Gull()
    {
        var cry = new Throat("""
            0:700:0:0:1500/2900/4200 .03:1150:1:.1:1500/2900/4200 .1:1115:1:.1:1500/2900/4200 .2:800:0:0:1500/2900/4200
            """) { Open = 0.3f, Brightness = 9000, Jitter = 0.01f, Roughness = 0.3f, Softness = 1.5f };
        // The factors rise and then sink, which the steady powers in Again cannot do, so the five
        // cries are listed by hand. They share one Throat and therefore one Seed, while Again
        // gives each cry its own.
        return Recipe.Run(0.27f, cry, cry.Pitched(1.05f), cry.Pitched(1.02f), cry.Pitched(0.98f), cry.Pitched(0.93f)).InRoom(0.1f, 0.2f);
    }

    /// <summary>
    /// Three short clucks are followed by a longer one. Its offset of 0.393 is three gaps of 0.131,
    /// the place where a fourth cluck would start, so change both numbers together.
    /// </summary>
    public static Recipe Chicken() =>
        new Throat("""
            0:455:0:0:720/1220/2220 .011:442:.8:.099:720/1220/2220 .013:423:1:.099:780/2370/2660 .04:436:.6:.099:750/1790/2660
            .05:450:0:0:720/1220/2220
            """) { Open = 0.36f, Brightness = 4700, Jitter = 0.066f, Roughness = 0.68f, Softness = 3.1f, Tremble = 0.6f, TrembleRate = 19 }
        .Again(3, 0.131f, 0.99f)
        .With(new Throat("""
                0:711:0:0:720/1220/2220 .033:691:.8:.099:720/1220/2220 .039:661:1:.099:780/2370/2660 .121:682:.6:.099:750/1790/2660
                .152:703:0:0:720/1220/2220
                """) { Open = 0.36f, Brightness = 4700, Jitter = 0.066f, Roughness = 0.68f, Softness = 3.1f, Tremble = 0.6f, TrembleRate = 19 }, 0.393f).InRoom(0.03f, Tail);

    /// <summary>
    /// One text holds the whole crow. The third number dips to 0.038 at .25 and .474 and to .52 at
    /// .898, which parts the syllables without ending the voice.
    /// </summary>
    public static Recipe Rooster() =>
        new Throat("""
            0:566:0:0:730/2110/2430 .037:566:.8:.089:840/2110/2430 .187:566:.7:.089:1040/2110/2430 .25:566:.038:.089:730/2110/2430
            .312:658:.9:.089:1040/2110/2430 .412:658:.8:.089:1040/2110/2430 .474:658:.038:.089:730/2110/2430 .561:886:1:.089:1150/2110/2430
            .811:886:1:.089:1150/2110/2430 .898:797:.52:.089:1040/2110/2430 1.06:841:.9:.089:1040/2110/2430 1.497:768:.6:.089:940/1900/2430
            1.809:651:0:0:730/1690/2430
            """) { Open = 0.55f, Brightness = 2300, Jitter = 0.028f, Roughness = 0.043f, Softness = 0.74f }
        .InRoom(0.47f, Tail);

    /// <summary>
    /// The three oinks have heights 1, 0.87 and 0.7569. Each text runs to 0.187 of a gap of 0.291.
    /// </summary>
    public static Recipe Pig() => Oink().Again(3, 0.291f, 0.87f).InRoom(0.21f, Tail);

    /// <summary>A pig that exerts itself.</summary>
    public static Recipe Grunt() => Oink().InRoom(0.21f, Tail);

    public static Recipe Horse() =>
        new Throat("""
            0:487:0:0:640/1770/2630 .06:609:.6:.61:910/1770/2630 .286:780:1:.61:910/1770/2630 .786:602:.9:.61:910/1770/2630
            1.215:425:.5:.79:640/1420/2630 1.429:297:0:0:450/1240/2630
            """) { Open = 0.38f, Brightness = 8600, Jitter = 0.0066f, Roughness = 0.4f, Softness = 1.3f, Tremble = 0.79f, TrembleRate = 13 }
        .InRoom(0.15f, Tail);

    /// <summary>
    /// With a pitch of 1 every power is 1, so the second croak has the same height as the first and
    /// differs only in its Seed.
    /// </summary>
    public static Recipe Frog() =>
        new Throat("""
            0:53.8:0:0:620/1710/2270 .06:47.5:.8:.16:620/1710/2270 .119:38:1:.16:1220/2380/2090 .31:55.8:.6:.16:920/2040/2090
            .387:73.5:0:0:620/1710/2270
            """) { Open = 0.58f, Brightness = 8700, Jitter = 0.021f, Roughness = 0.8f, Softness = 0.66f, Tremble = 0.1f, TrembleRate = 24 }
        .Again(2, 0.545f, 1).InRoom(0.1f, Tail);

    /// <summary>
    /// Each squeak runs to just 0.03 of the gap of 0.105. The fifth has a height of 1.04 to the
    /// fourth power, about 1.17.
    /// </summary>
    public static Recipe Mouse() =>
        new Throat("""
            0:1490:0:0:1730/2550/4130 .004:1360:.8:1.7:1730/2550/4130 .022:1170:1:1.7:1460/4760/5570 .024:1070:.6:1.7:1590/3650/5570
            .03:970:0:0:1730/2550/4130
            """) { Open = 0.27f, Brightness = 6600, Jitter = 0.0099f, Roughness = 0.64f, Softness = 2.5f }
        .Again(5, 0.105f, 1.04f).InRoom(0.13f, Tail);

    public static Recipe Owl() =>
        new Throat("""
            0:303:0:0:230/580/2580 .097:408:.8:.11:230/580/2580 .201:566:1:.11:500/610/2030 .421:431:.6:.11:360/600/2030
            .526:296:0:0:230/580/2580
            """) { Open = 0.34f, Brightness = 3400, Jitter = 0.0021f, Roughness = 0.22f, Softness = 0.7f, Tremble = 0.24f, TrembleRate = 8.8f }
        .Again(2, 0.758f, 0.85f).InRoom(0.08f, Tail);

    /// <summary>
    /// Between its ends the third number never falls below .53, so this is one unbroken buzz that
    /// swells and sinks, not a row of cries.
    /// </summary>
    public static Recipe Bee() =>
        new Throat("""
            0:232:0:0:530/2730/3420 .1:249:.67:.037:530/2730/3420 .35:232:1:.055:530/2730/3420 .6:224:.67:.037:530/2730/3420
            .9:242:1:.055:530/2730/3420 1.25:216:.53:.037:530/2730/3420 1.4:216:0:0:530/2730/3420
            """) { Open = 0.41f, Brightness = 2000, Jitter = 0.051f, Roughness = 0.26f, Softness = 4.8f, Tremble = 0.42f, TrembleRate = 18 }
        .InRoom(0.24f, Tail);

    /// <summary>
    /// The moments stand at the same seven times as in Bee, but the third number sinks to .34 and
    /// .27 between the peaks, so the buzz comes and goes more strongly.
    /// </summary>
    public static Recipe Fly() =>
        new Throat("""
            0:352:0:0:1320/2620/3700 .1:366:.34:.09:1320/2620/3700 .35:352:1:.27:1320/2620/3700 .6:345:.34:.09:1320/2620/3700
            .9:360:1:.27:1320/2620/3700 1.25:338:.27:.09:1320/2620/3700 1.4:338:0:0:1320/2620/3700
            """) { Open = 0.84f, Brightness = 7500, Jitter = 0.01f, Roughness = 0.45f, Softness = 4.8f, Tremble = 0.3f, TrembleRate = 13 }
        .InRoom(0.02f, Tail);

    public static Recipe Elephant() =>
        new Throat("""
            0:219:0:0:1010/1860/2910 .05:281:.7:.5:1150/1860/2910 .258:436:1:.5:1440/1860/2910 .62:414:1:.5:1440/1860/2910
            .91:286:.6:.5:1150/1860/2910 1.034:229:0:0:1010/1860/2910
            """) { Open = 0.26f, Brightness = 8200, Jitter = 0.0056f, Roughness = 0.85f, Softness = 0.82f, Tremble = 0.015f, TrembleRate = 19 }
        .InRoom(0.19f, Tail);

    /// <summary>
    /// A low falling chirp is answered 0.3 later by a high rising one, and the pair comes again at
    /// 0.679, a little higher. The last chirp repeats the first answer at volume 0.6.
    /// </summary>
    public static Recipe Bird() =>
        Chirp(2490, 2310, 0.8f).With(Chirp(3440, 4370, 1), 0.3f).With(Chirp(2610, 2430, 0.9f), 0.679f)
            .With(Chirp(3610, 4590, 1), 0.979f).With(Chirp(3440, 4370, 0.6f), 1.28f)
            .InRoom(0.026f, Tail);

    /// <summary>Three notes of a small bird.</summary>
    public static Recipe Tweet(bool rising = true)
    {
        // Falling swaps the outer steps, and Step swaps the ends of each glide. Both are needed to
        // make the falling call the mirror of the rising one.
        var (first, last) = rising ? (0, 2) : (2, 0);
        return Recipe.Run(0.09f, Step(first), Step(1), Step(last)).InRoom(0.03f, Tail);

        Recipe Step(int height)
        {
            // Heights 0, 1 and 2 give 2490 to 2900, 2965 to 3635 and 3440 to 4370, with volumes
            // 0.8, 0.9 and 1. The higher a note, the wider its glide.
            var (low, high, volume) = (2490 + 475 * height, 2900 + 735 * height, 0.8f + 0.1f * height);
            return rising ? Chirp(low, high, volume) : Chirp(high, low, volume);
        }
    }

    /// <summary>A horse trots.</summary>
    public static Recipe Hooves()
    {
        var trot = Hoof(0);
        // Hoof 0 starts at zero and these are the other seven, so the trot has eight. They fall in
        // pairs about 0.098 apart, and a new pair starts about every 0.322.
        float[] times = [0.0979f, 0.322f, 0.42f, 0.644f, 0.742f, 0.967f, 1.06f];
        // The index is shifted by one because Hoof(0) is already in. It also decides the sound:
        // times 0, 2, 4 and 6 get the odd hoofs, the second of each pair. With returns the joined
        // recipe, so its result must be assigned.
        for (var i = 0; i < times.Length; i++) trot = trot.With(Hoof(i + 1), times[i]);
        return trot.InRoom(0.076f, Tail).OnlyVaried(0, 1, 8, 16);
    }

    /// <summary>Several cries one after the other, each higher or lower than the last.</summary>
    private static Recipe Again(this Throat throat, int count, float gap, float pitch) =>
        Recipe.Run(gap, [.. Enumerable.Range(0, count).Select(i => throat with { Height = MathF.Pow(pitch, i), Seed = 1 + (uint)i })]);

    /// <summary>
    /// Glides from the first frequency to the second, so the order of the arguments decides whether
    /// it rises or falls.
    /// </summary>
    private static Recipe Chirp(float from, float to, float volume) =>
        new Tone(from, 0.058f) { GlideTo = to, Volume = volume, Decay = 1, Attack = 0.017f, Release = 0.017f, Vibrato = 2.4f, VibratoRate = 16 };

    /// <summary>Every second one is deeper, and each is heard again from a wall.</summary>
    private static Recipe Hoof(int i)
    {
        // Five hisses start together as one knock. Varied gets 0, 5, 10 and so on up to 35 for the
        // eighth hoof, so no two hoofs get the same number.
        var hoof = Parts.Hiss(0.043f, 1090, 2, 4, 4.3f)
            .With(Parts.Hiss(0.03f, 1980, 1.7f, 4, 4.3f, 2))
            .With(Parts.Hiss(0.043f, 210, 1.5f, 3, 1, 3))
            .With(Parts.Hiss(0.068f, 2500, 0.046f, 2, 0.5f, 4))
            .With(Parts.Hiss(0.005f, 1800, 1.9f, 2, 1, 5))
            .Varied(5 * (uint)i);
        var (pitch, volume) = i % 2 == 0 ? (1f, 1f) : (0.84f, 0.8f);
        // The echo follows 0.082 later and is pitched 1.12 times the hoof's own pitch, about 0.94
        // for an odd one. The last WithVolume covers hoof and echo alike, so the echo keeps its
        // share.
        return hoof.Pitched(pitch).With(hoof.Pitched(1.12f * pitch).WithVolume(0.066f), 0.082f).WithVolume(volume);
    }

    /// <summary>
    /// Returns the Throat and not a finished recipe, because Again needs one to set Height and Seed
    /// on. Pig and Grunt both use it, so a change here is heard in both.
    /// </summary>
    private static Throat Oink() =>
        new Throat("""
            0:80.2:0:0:450/850/2860 .055:82.7:.8:1.2:450/850/2860 .135:86.5:1:1.2:670/2150/2430 .15:70.7:.6:1.2:560/1500/2430
            .187:55:0:0:450/850/2860
            """) { Open = 0.26f, Brightness = 6500, Jitter = 0.0061f, Roughness = 0.76f, Softness = 1.5f, Tremble = 0.1f, TrembleRate = 20 };
}
