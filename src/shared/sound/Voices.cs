/// <summary>The characters' voices. They have no words, but a sound for every mood.</summary>
public static class Voices
{
    /// <summary>
    /// Shared second argument of InRoom. Each voice that calls InRoom picks its own first argument,
    /// from 0.02 for Hm to 0.38 for Laugh, but takes this one, so a change here reaches them
    /// together.
    /// </summary>
    private const float Tail = 0.2f;

    /// <summary>Joy over a point or a win.</summary>
    public static Recipe Hooray(Head head = Head.Middle) =>
        new Throat("""
            0:266:0:.19:500/1330/3000 .05:272:0:.38:500/1330/3000 .09:281:.8:.063:500/1330/3000 .2:296:.7:.063:500/1330/2660
            .27:325:.6:.063:490/1440/2020 .38:456:1:.063:790/2200/3120 .878:479:1:.063:650/2480/3350 1.255:342:0:.063:440/2770/3580
            """) { Open = 0.82f, Brightness = 1700, Jitter = 0.0021f, Roughness = 0.48f, Softness = 1 }
        .Of(head).InRoom(0.04f, Tail);

    /// <summary>It hurt.</summary>
    public static Recipe Ouch(Head head = Head.Middle) =>
        new Throat("""
            0:400:0:.014:910/1480/3080 .015:444:.9:.014:970/1540/3080 .096:375:1:.014:970/1480/3080 .204:236:.7:.014:570/1080/2970
            .24:212:0:0:480/1480/2970 .27:236:0:0:2170/3080/4110 .28:236:0:.02:2170/3080/4110 .36:236:0:0:2050/2970/3990
            """) { Open = 0.46f, Brightness = 8600, Jitter = 0.0062f, Roughness = 0.5f, Softness = 0.84f }
        .Of(head).InRoom(0.12f, Tail);

    /// <summary>The breath before something bad.</summary>
    public static Recipe Gasp(Head head = Head.Middle) =>
        new Throat("""
            0:363:0:0:570/1020/2590 .495:447:.018:.71:640/1160/2680 .548:503:.0089:.57:720/1300/2780 .645:531:0:0:720/1300/2780
            """) { Open = 0.74f, Brightness = 2100, Jitter = 0.004f, Roughness = 0.28f, Softness = 0.79f }
        .Of(head).InRoom(0.28f, Tail);

    /// <summary>
    /// The points outline one syllable, ending at 0.169, just under the 0.186 handed to Syllables.
    /// Giggle and DeepLaugh keep the same relation, 0.151 under 0.157 and 0.12 under 0.132, so
    /// adjust the two numbers together. The third field starts and ends at 0, with its peak at
    /// .127.
    /// </summary>
    public static Recipe Laugh(Head head = Head.Middle) =>
        new Throat("""
            0:566:0:.03:1020/2250/2760 .064:595:0:.03:930/2250/2760 .127:595:1:.14:930/2250/2760 .169:363:0:.14:1020/2250/2760
            """) { Open = 0.54f, Brightness = 1100, Jitter = 0.036f, Roughness = 0.29f, Softness = 0.9f, Syllables = new Syllables(7, 0.186f, 0.925f, 0.842f) }
        .Of(head).InRoom(0.38f, Tail);

    /// <summary>A laugh from the belly.</summary>
    public static Recipe DeepLaugh() =>
        new Throat("""
            0:245:0:.082:650/1290/3230 .034:258:0:.082:890/1290/3230 .077:258:1:.36:890/1290/3230 .12:159:0:.36:650/1290/3230
            """) { Open = 0.8f, Brightness = 6000, Jitter = 0.013f, Roughness = 0.37f, Softness = 0.87f, Size = 1.15f, Syllables = new Syllables(7, 0.132f, 0.998f, 0.741f) }
        .InRoom(0.35f, Tail);

    /// <summary>
    /// Built like Laugh but higher and quicker: the second field climbs from 551 to 781 and drops
    /// to 453, where Laugh peaks at 595. The three numbers after the last colon stay the same at
    /// each point, so only the second, third and fourth fields move.
    /// </summary>
    public static Recipe Giggle(Head head = Head.Middle) =>
        new Throat("""
            0:551:0:.046:650/2570/3050 .052:781:0:.046:650/2570/3050 .114:781:1:.32:650/2570/3050 .151:453:0:.32:650/2570/3050
            """) { Open = 0.43f, Brightness = 2200, Jitter = 0.032f, Roughness = 0.37f, Softness = 2.4f, Syllables = new Syllables(7, 0.157f, 0.926f, 0.925f) }
        .Of(head).InRoom(0.35f, Tail);

    /// <summary>Pity, from whoever only watched.</summary>
    public static Recipe Aww(Head head = Head.Middle) =>
        new Throat("""
            0:258:0:.4:720/1180/2760 .05:283:.7:.4:770/1230/2760 .269:335:1:.4:800/1230/2760 .698:236:.8:.4:610/970/2660
            .946:137:.45:.5:460/870/2660 1.075:130:0:.2:410/820/2660
            """) { Open = 0.85f, Brightness = 3200, Jitter = 0.0024f, Roughness = 0.43f, Softness = 0.71f }
        .Of(head).InRoom(0.28f, Tail);

    /// <summary>Something new: a short question.</summary>
    public static Recipe Hm(Head head = Head.Middle) =>
        new Throat("""
            0:248:0:1.5:460/1490/2560 .04:243:.7:.15:460/1490/2560 .101:223:.9:.1:460/1490/2560 .232:325:.9:.1:510/1640/2670
            .289:342:0:.1:510/1640/2670
            """) { Open = 0.37f, Brightness = 6700, Jitter = 0.0047f, Roughness = 0.0053f, Softness = 0.7f }
        .Of(head).InRoom(0.02f, Tail);

    /// <summary>An effort: a jump, a throw.</summary>
    public static Recipe Hup(Head head = Head.Middle) =>
        new Throat("""
            0:224:0:.015:560/1990/3100 .035:236:.1:.05:560/1990/3100 .06:261:1:.015:560/1990/3100 .189:238:1:.014:560/1990/3100
            .318:190:0:0:390/1590/2980 .358:249:0:0:600/1190/2980 .363:249:0:.055:600/1190/2980 .393:249:0:0:600/1190/2980
            """) { Open = 0.61f, Brightness = 3800, Jitter = 0.0056f, Roughness = 0.24f, Softness = 0.73f }
        .Of(head).InRoom(0.05f, Tail);

    /// <summary>Strain behind closed lips.</summary>
    public static Recipe Hum(Head head = Head.Middle) =>
        new Throat("""
            0:259:0:.008:105/1320/3120 .05:259:.8:.008:105/1320/3120 .28:256:1:.008:105/1320/3120 .51:256:.9:.008:105/1320/3120
            .73:318:0:.008:105/1320/3120
            """) { Open = 0.95f, Brightness = 3300, Jitter = 0.004f, Roughness = 0.02f, Softness = 0.37f }
        .Of(head, 1.4f, 0.82f).InRoom(0.05f, Tail);

    /// <summary>All is well, as in a warm bath.</summary>
    public static Recipe Sigh(Head head = Head.Middle) =>
        new Throat("""
            0:300:0:0:500/1400/2700 .12:330:0:.5:600/1400/2700 .42:380:0:.6:700/1400/2700 .5:420:.5:.4:850/1300/2700
            .62:450:.9:.35:880/1280/2700 1.1:340:.6:.4:800/1200/2700 1.5:250:.25:.45:650/1100/2600 1.9:200:0:.25:550/1000/2600
            2.1:190:0:0:500/1000/2600
            """) { Open = 0.8f, Brightness = 1500, Jitter = 0.004f, Roughness = 0.02f, Softness = 1.2f }
        .Of(head, big: 0.85f).InRoom(0.05f, Tail);

    /// <summary>A long fall.</summary>
    public static Recipe Wail(Head head = Head.Middle) =>
        new Throat("""
            0:403:0:.36:600/1100/2700 .06:720:.8:.36:1050/1550/2800 .2:800:1:.36:1050/1550/2800 .957:609:.7:.36:1050/1550/2800
            1.435:418:.25:.27:840/1390/2700 1.595:397:0:0:600/1100/2700
            """) { Open = 0.86f, Brightness = 1700, Jitter = 0.015f, Roughness = 0.018f, Softness = 1.5f, Tremble = 0.055f, TrembleRate = 5.9f }
        .Of(head).InRoom(0.02f, Tail);

    /// <summary>
    /// The second field stays between 30.9 and 44.4, far below most voices here. The third is 0
    /// from .891 on, while the fourth fades by 1.041, returns to .11 at 1.296 and ends at 0. A
    /// small or big head gets Height 1.23 or 0.73, closer together than the usual 1.52 and 0.53,
    /// and a middle one keeps the Throat's own Height.
    /// </summary>
    public static Recipe Snore(Head head = Head.Middle) =>
        new Throat("""
            0:30.9:0:0:310/1550/3240 .223:38.6:.7:1.2:310/1550/3240 .668:44.4:1:1.2:370/1550/3240 .891:38.6:0:.23:310/1550/3240
            1.041:38.6:0:0:310/1240/3240 1.296:38.6:0:.11:310/1240/3240 1.891:38.6:0:0:310/1080/3240
            """) { Open = 0.17f, Brightness = 8500, Jitter = 0.008f, Roughness = 0.49f, Softness = 1.5f }
        .Of(head, 1.23f, 0.73f).InRoom(0.13f, Tail).OnlyVaried(39, 16, 26, 21);

    /// <summary>
    /// The fields don't peak together. The fourth is already .5 at .173, while the third is still 0
    /// and reaches its .8 only at .65. The first number of the closing three widens from 460 to
    /// 1030 by that same point, then narrows to 440 at the end.
    /// </summary>
    public static Recipe Yawn(Head head = Head.Middle) =>
        new Throat("""
            0:352:0:0:460/1720/3100 .173:352:0:.5:570/1610/3100 .361:491:.25:.72:920/1490/3100 .65:491:.8:.57:1030/1550/3100
            1.084:375:.6:.57:800/1260/2990 1.301:259:.2:.43:520/1030/2990 1.445:233:0:0:440/980/2990
            """) { Open = 0.64f, Brightness = 1300, Jitter = 0.032f, Roughness = 0.17f, Softness = 2 }
        .Of(head).InRoom(0.02f, Tail);

    /// <summary>
    /// Two parts with a gap between them. From .324 to .374 the third and fourth fields are both 0,
    /// and in that gap the closing three numbers jump from 830/1890/3310 to 1130/2540/4580. The
    /// fourth then leaps from 0 to 3.8 within .01. Moving those points apart would soften the leap.
    /// </summary>
    public static Recipe Sneeze(Head head = Head.Middle) =>
        new Throat("""
            0:372:0:0:830/1540/3190 .097:405:.3:2.8:830/1540/3190 .259:541:.35:2.8:950/1710/3310 .324:574:0:0:830/1890/3310
            .374:473:0:0:1130/2540/4580 .384:473:0:3.8:1130/2540/4580 .588:473:.27:1.9:790/2280/4580 .618:456:.55:.75:420/2090/3190
            .883:304:0:0:330/1670/3070
            """) { Open = 0.83f, Brightness = 1100, Jitter = 0.0023f, Roughness = 0.44f, Softness = 1.9f }
        .Of(head).InRoom(0.17f, Tail);

    /// <summary>
    /// Has the largest Jitter and Roughness and the lowest Brightness of the voices here. Its
    /// second field, 28.7 to 37.6, is as low as Snore's, and it passes the same narrower pair of
    /// heights to Of, 1.23 for small and 0.73 for big.
    /// </summary>
    public static Recipe Burp(Head head = Head.Middle) =>
        new Throat("""
            0:35.8:0:0:340/1650/2900 .03:35.8:.9:.84:390/1650/2900 .132:37.6:1:.84:490/1650/2900 .225:36.7:.6:.84:440/1480/2900
            .265:28.7:0:0:340/1320/2900
            """) { Open = 0.25f, Brightness = 900, Jitter = 0.16f, Roughness = 0.79f, Softness = 0.61f }
        .Of(head, 1.23f, 0.73f).InRoom(0.21f, Tail);

    /// <summary>
    /// Over in 0.155. The second field shoots from 461 at .02 to 1030 at .075, where the third is
    /// cut to 0. After a silent point at .105 the fourth alone rises once more, to .014 at .11,
    /// much as Hup ends.
    /// </summary>
    public static Recipe Hiccup(Head head = Head.Middle) =>
        new Throat("""
            0:461:0:.0087:590/1780/3220 .02:461:.6:.029:590/1780/3220 .058:933:1:.014:590/1780/3340 .075:1030:0:0:590/1780/3340
            .105:392:0:0:600/1190/2980 .11:392:0:.014:600/1190/2980 .155:392:0:0:600/1190/2980
            """) { Open = 0.48f, Brightness = 4700, Jitter = 0.022f, Roughness = 0.25f, Softness = 0.81f }
        .Of(head).InRoom(0.04f, Tail);

    /// <summary>Somebody big swallows something much too big.</summary>
    public static Recipe Gulp() =>
        Elements.Bubbles().Pitched(0.6f)
            .With(Elements.Plunge().Pitched(0.4f).WithVolume(1.3f), 0.3f)
            .Lasting(0.8f)
            .Shape((0, 1), (0.85f, 1), (1, 0));

    /// <summary>Somebody eats something crisp.</summary>
    public static Recipe Munch() =>
        Bite().With(Bite().Varied(10).WithVolume(0.8f), 0.38f).With(Bite().Varied(20).WithVolume(0.9f), 0.77f).With(Bite().Varied(30).WithVolume(0.7f), 1.1f)
            .LowPass(6900)
            .InRoom(0.26f, Tail)
            .OnlyVaried(6, 11, 1, 7);

    /// <summary>
    /// Six crumbs, numbered 0 to 5, go into the Scatter, and a Smack joins at 0.31, after the
    /// Scatter's 0.25. Every call passes the same arguments, so Munch uses Varied and different
    /// volumes to tell its four bites apart. Room and low-pass are left to Munch, which applies
    /// them once over the whole.
    /// </summary>
    private static Recipe Bite() =>
        new Scatter(17, 0.25f, Enumerable.Range(0, 6).Select(Crumb)) { Rush = 0.1f, Spread = 0.5f, Loose = true }.With(Smack(), 0.31f);

    /// <summary>
    /// A higher i gives a larger first argument and a higher band: crumb 0 has 0.0027 at 1600,
    /// crumb 5 has 0.0072 at about 10983. The second argument runs from 1 to 6, so no two crumbs
    /// share it. Crumbs 4 and 5, at about 7471 and 10983, are centred above Munch's low-pass of
    /// 6900 and come out weaker there.
    /// </summary>
    private static Recipe Crumb(int i) =>
        new Noise(0.0027f + 0.0009f * i, 1 + (uint)i) { Decay = 2 }.BandPass(1600 * MathF.Pow(1.47f, i), sharpness: 1.8f);

    /// <summary>
    /// The third field is 0 throughout, so only the fourth shapes it, up to .056 at .006 and back
    /// to 0 at .031. It takes no Head and never goes through Of, so Height and Size stay as Throat
    /// sets them, whoever is eating.
    /// </summary>
    private static Recipe Smack() =>
        new Throat("""
            0:100:0:0:390/1200/2400 .006:100:0:.056:520/1370/2500 .031:100:0:0:650/1710/2700
            """) { Open = 0.6f, Brightness = 4000, Jitter = 0.01f, Softness = 0.56f };

    /// <summary>A small head speaks higher and has a smaller mouth.</summary>
    private static Throat Of(this Throat throat, Head head, float small = 1.52f, float big = 0.53f) => head switch
    {
        Head.Small => throat with { Height = small, Size = 0.78f },
        Head.Big => throat with { Height = big, Size = 1.15f },
        _ => throat with { Size = 0.92f },
    };
}
