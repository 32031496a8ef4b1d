/*
 * Registers the strength tester in the catalogue and builds its scene, leaving play itself to
 * ControllerHammerHit. Build makes the camera and the backdrop, then fills in the controller's
 * settings and hands it the objects that the Add methods create. The order inside that callback
 * matters: AddHamster makes the climbing marker that strikers and queues look at, and turns has to
 * be set before AddQueue counts it. A layout callback fits the camera, the dial and the ground to
 * a wide or an upright window.
 */
namespace Corvane.Lumira.HammerHit;

/// <summary>A tower at a fair. Dot and Box strike by turns, and a hamster in a helmet flies towards the bell.</summary>
internal static class HammerHitTemplate
{
    /// <summary>
    /// Higher orders are drawn in front. Some of the gaps are in use: the pads take DialOrder - 1,
    /// the hammer's trail HammerOrder - 1, and the queue one order for each strike from 13 up, so
    /// with more than seven strikes it would reach the hammer's 20.
    /// </summary>
    private const int WheelOrder = -15;
    private const int TowerOrder = 0;
    private const int MarkOrder = 1;
    private const int NumberOrder = 2;
    private const int TriumphOrder = 3;
    private const int BellOrder = 4;
    private const int HamsterOrder = 5;
    private const int DialOrder = 10;
    private const int ArmOrder = 11;
    private const int StrikerOrder = 12;
    private const int QueueOrder = 13;
    private const int HammerOrder = 20;
    private const int EffectOrder = 30;

    /// <summary>Height of the hamster's feet at a score of 0.</summary>
    private const float Lowest = -2;

    /// <summary>Height of the hamster's feet at a score of 100.</summary>
    private const float Highest = 1.9f;

    /// <summary>From the hamster's feet to what it points at on the scale.</summary>
    private const float HalfHamster = 0.53f;

    private const float ScaleX = 0.74f;
    private const float TriumphSize = 3.4f;

    /// <summary>
    /// The prefabName is the name that Build carries in its Template attribute, and the five
    /// strikes in the instructions are the turns set there, so these change together.
    /// </summary>
    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "14_HAMMERHIT",
        prefabName = "HammerHit",
        nome = new StringaTradotta("Ring the Bell"),
        descrizione = new StringaTradotta("All it takes is a hammer, a hamster and a helmet."),
        instructions = new StringaTradotta("Tap when the arm points at the bell. Five strikes each, and only the highest one counts."),
        coloreSfondoGioco = Palette.Floors.Rose.Base,
    };

    [Template("HammerHit")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Sky);
        root.AddFloor("hammer_hit/floor");
        AddWheel(root);
        root.AddItem(0, 0).AddPicture("hammer_hit/tower", TowerOrder);
        root.Add<ControllerHammerHit>(game =>
        {
            // A strike scores 100 at most and a side's match score is its best strike, so only a
            // perfect strike gets this far.
            game.punteggioPerVincere = 100;
            // Strikes of one side. The controller doubles it to 10 on its first frame to count
            // both sides down, while AddQueue needs the 5.
            game.turns = 5;

            // No swing takes a whole number of frames: the arm would stand at the same few angles each time.
            game.pendumulSwingSpeedEasy = 0.407f;
            // Two people play at this speed too, as the controller takes medium whenever Blue is
            // not the computer.
            game.pendumulSwingSpeedMedium = 0.613f;
            // The same as medium, so among these settings only the probability curve sets a hard
            // computer apart.
            game.pendumulSwingSpeedHard = 0.613f;
            // It ends at the value it began with, so one swing runs into the next without a jump.
            game.pendumulSwingCurve = Curve.Smooth((0, -1), (0.5f, 1), (1, -1));

            // The arm swings down to 0, where even the weakest aim of the computer is passed.
            game.scoreCurve = Curve.Through((0, 0), (0.4f, 0.15f), (0.8f, 0.5f), (0.95f, 0.85f), (0.99f, 1), (1, 1));
            // The three curves start at 0.05, 0.2 and 0.3 but end close together, at 0.85, 0.8 and
            // 0.85: difficulty lies mainly in how weak the low end is.
            game.easyScoreProbabilityCurve = Curve.Through((0, 0.05f), (0.7f, 0.42f), (1, 0.85f));
            game.mediumlScoreProbabilityCurve = Curve.Through((0, 0.2f), (0.5f, 0.7f), (1, 0.8f));
            game.hardScoreProbabilityCurve = Curve.Through((0, 0.3f), (0.5f, 0.75f), (1, 0.85f));

            game.changeTurnAnimationLength = 0.3f;
            game.scoreIndicatorAnimationLengthNoSlow = 0.5f;
            game.scoreIndicatorAnimationLengthSlow = 1;
            game.hammerAnimationLength = 0.1f;
            game.timeForHundredHitEffect = 1.2f;

            game.gameCamera = camera;

            // An upright window shows all of it, a wide one comes closer.
            camera.Size = game.defaultCameraSize = 6.6f;
            AddBell(root, game);
            AddHamster(root, game);
            AddScale(root, game);
            // The same offset that HeightOf adds between the hamster's feet and the scale.
            game.markHeight = HalfHamster;
            game.bestMarks = new(side => AddMark(root, side));
            AddSounds(game);

            // The hamster sits on the dial. In an upright window the strikers stand in front of it.
            var (foot, ground) = (root.AddItem(0, Lowest), root.AddItem(0, 0));
            AddDial(foot, game);
            AddHammer(ground, game);
            game.pads = new(side => AddPad(ground, side));
            game.strikers = new(side => AddStriker(ground, game, side));
            game.strikesLeft = new(side => AddQueue(ground, game, side));
            root.LayOut(isWide =>
            {
                // The wide view reaches 8.2 to each side, the upright one only 3.5, but further
                // down, to -6.3, where the strikers then stand.
                camera.Needs(isWide ? new Rect(-8.2f, -4.65f, 16.4f, 9.3f) : new Rect(-3.5f, -6.3f, 7, 11));
                // The foot lies at the height of the hamster's lowest feet, so the dial shrinks
                // towards them and stays in touch: its axis goes from -4 to -3.7.
                foot.Transform.LocalScale = new Vector3(isWide ? 1 : 0.85f);
                // Halved, a striker 5.75 from the middle comes to 2.875 and fits into the 3.5 of
                // the upright view.
                ground.Transform.LocalScale = new Vector3(isWide ? 1 : 0.5f);
                ground.Transform.LocalPosition = new Vector3(0, isWide ? -4.25f : -5.45f, 0);
            });
            game.touchInputButton = AddTouchArea(root, game);
        });
    }

    private static void AddWheel(SceneObject root)
    {
        var wheel = root.AddItem(0, 0.9f).InWideWindow(6.3f, 1.2f);
        wheel.AddPicture("hammer_hit/wheel", WheelOrder);
        wheel.Add<Rotazione>(turning => turning.rotazione = new Vector3(0, 0, -0.08f));
    }

    private static void AddDial(SceneObject foot, ControllerHammerHit game)
    {
        var dial = foot.AddItem(0, -2);
        // The picture hangs on its axis, 70/340 of the way up. The arm below hangs on its own axis
        // at the same point, so it turns about the dial's.
        dial.AddPicture("hammer_hit/dial", DialOrder, new Vector2(0.5f, 70 / 340f));
        var arm = new SceneObject("Arm", dial);
        arm.AddPicture("hammer_hit/arm", ArmOrder, new Vector2(0.5f, 50 / 270f));
        game.pendulum = arm.Add<Pendolo>(pendulum =>
        {
            // The controller scores an arm 90 degrees from upright as 0 and an upright one as 100.
            pendulum.angolo = 90;

            // It lies at one end until GO.
            pendulum.velocita = 0;
        });
    }

    private static void AddHammer(SceneObject ground, ControllerHammerHit game)
    {
        // Hammer, poses and stars share this parent, so moving or mirroring it carries them all.
        // They are laid out for the side whose Forward is 1, with its pad at -2.75.
        game.strikingPlace = new SceneObject("Striking place", ground).Transform;
        var place = game.strikingPlace.Owner;
        game.hammerIdlePos = place.AddPoint(-4.2f, 1.15f);
        game.hammerIdlePos.LocalAngle = 20;
        // Turned by -90 the mallet points right, and its far end, 1.8 from the grip, comes to -4.5
        // + 1.8 = -2.7, just above the pad.
        game.hammerHitPos = place.AddPoint(-4.5f, 1.55f);
        game.hammerHitPos.LocalAngle = -90;

        var hammer = new SceneObject("Hammer", place);
        hammer.AddPicture("hammer_hit/mallet", HammerOrder, new Vector2(0.5f, 30 / 200f));
        game.hammer = hammer.Transform;
        hammer.AddItem(0, 1.8f).AddTrail(1, Palette.Grape.Glint, HammerOrder - 1);
        game.spit = hammer.AddBurst(ParticleShape.Dot, count: 6, EffectOrder, Color.White, Palette.Floors.Ice.Pattern);
        game.hammerHitEffect = AddStars(place.AddItem(-2.75f, 0.65f), 14, Palette.Sun.Light, Color.White);
    }

    private static SceneObject AddPad(SceneObject ground, Side side)
    {
        var pad = ground.AddItem(-2.75f * side.Forward, 0);
        pad.AddPicture("hammer_hit/pad", DialOrder - 1, new Vector2(0.5f, 16 / 112f));
        return pad;
    }

    private static Figure AddStriker(SceneObject ground, ControllerHammerHit game, Side side)
    {
        var place = ground.AddItem(-5.75f * side.Forward, 0);
        place.Transform.LocalScale = new Vector3(3);
        var striker = place.AddLeader(side, StrikerOrder);
        striker.Eyes.Target = game.scoreIndecatorObject;
        return striker;
    }

    /// <summary>A hamster for each strike. They stand on each other or, where there is no room beside the striker, in front.</summary>
    private static Stakes AddQueue(SceneObject ground, ControllerHammerHit game, Side side)
    {
        // For a Forward of 1, the upright row runs from -2.2 to -5.8 on the ground, before it is
        // halved. The wide window stacks all of them at -7.75, each 0.6 above the last.
        var place = ground.AddItem(-side.Forward, 0);
        return place.Add<Stakes>(strikes => strikes.Items = [.. Enumerable.Range(0, game.turns).Select(strike =>
        {
            var item = place.AddItem(-(1.2f + 0.9f * strike) * side.Forward, -1.2f).InWideWindow(-6.75f * side.Forward, 0.6f * strike);
            // AddHamster sets the scale of the place it is given, so it gets an inner one and the
            // item keeps its own.
            var (hamster, helmet) = AddHamster(item.AddItem(0, 0), QueueOrder + strike, size: 0.6f);
            helmet.Color = side.Colors.Base;
            hamster.Eyes.Target = game.scoreIndecatorObject;
            hamster.Side = side;
            return item;
        })]);
    }

    private static void AddBell(SceneObject root, ControllerHammerHit game)
    {
        var place = root.AddItem(0, 3.95f);
        // Switched off before the stars are added. They play when enabled, so activating this
        // object is enough to start the whole effect.
        game.scoreHundredEffect = new SceneObject("Triumph", place) { Active = false };
        var burst = game.scoreHundredEffect.AddPicture("effects/burst", TriumphOrder);
        burst.Color = Palette.Sun.Glint;
        game.scoreHundredEffect.Transform.LocalScale = new Vector3(TriumphSize);
        AddStars(game.scoreHundredEffect, 24, Palette.Sun.Base, Color.White, Palette.Tangerine.Light).PlaysOnEnable = true;
        var bell = new SceneObject("Bell", place);
        bell.AddPicture("hammer_hit/bell", BellOrder);
        game.bell = bell.Add<Shaker>();
    }

    private static void AddHamster(SceneObject root, ControllerHammerHit game)
    {
        // The two fixed ends of the climb. The marker below is a separate point that starts at the
        // lower end and carries the hamster.
        game.idlePosScoreIndecator = root.AddPoint(0, Lowest);
        game.highestPosScoreIndecator = root.AddPoint(0, Highest);
        game.scoreIndecatorObject = root.AddPoint(0, Lowest);
        (game.climber, game.pillColorSprite) = AddHamster(game.scoreIndecatorObject.Owner, HamsterOrder, size: 1.15f);
        game.redPillColor = Palette.Red.Base;
        game.bluePillColor = Palette.Blue.Base;
    }

    /// <summary>
    /// Scales the given place itself, with the hamster's feet at its origin, and returns the helmet
    /// so that the caller can colour it.
    /// </summary>
    private static (Figure Hamster, SpriteRenderer Helmet) AddHamster(SceneObject place, int order, float size)
    {
        place.Transform.LocalScale = new Vector3(size);
        var hamster = place.AddFigure("hammer_hit/hamster", order, face: new Vector2(0, 0.56f), faceSize: 0.66f, feet: 16 / 132f);
        hamster.Eyes.Head = Head.Small;
        return (hamster, hamster.Owner.AddItem(0, 0.75f).AddPicture("hammer_hit/helmet", 4, new Vector2(0.5f, 10 / 80f)));
    }

    private static void AddScale(SceneObject root, ControllerHammerHit game)
    {
        // The numbers hang on three parents so that each group can be shown or faded alone. 80 and
        // 100 occur both large and fine, and ChangeTurn fades the fine ones to 0.
        var numbers = new SceneObject("Numbers", root);
        foreach (var score in new[] { 20, 40, 60 }) AddNumber(numbers, score, size: 0.36f);
        game.lastBigNumber = new SceneObject("Large numbers", root);
        AddNumber(game.lastBigNumber, 80, size: 0.36f);
        AddNumber(game.lastBigNumber, 100, size: 0.3f, x: 0.7f);
        game.smallNumbersParent = new SceneObject("Fine numbers", root);
        foreach (var score in new[] { 70, 75, 80, 85, 90, 95, 100 }) AddNumber(game.smallNumbersParent, score, size: 0.2f, x: 0.8f);
        // Index 0 belongs to a score of 10 and index 9 to 100, on the left of the scale, opposite
        // the numbers.
        game.passEffects = [.. Enumerable.Range(1, 10).Select(ten => AddStars(root.AddItem(-ScaleX, HeightOf(10 * ten)), 3, Color.White))];
    }

    private static BestMark AddMark(SceneObject root, Side side)
    {
        // Waits unseen at the height of score 0, on the side's own half.
        var place = root.AddItem(-1.85f * side.Forward, HeightOf(0));
        place.AddPicture($"hammer_hit/mark-{side.Name}", MarkOrder);
        place.Active = false;
        return place.Add<BestMark>(mark => mark.Number = place.AddItem(-0.09f * side.Forward, 0).Add<TextRenderer>(number =>
        {
            number.Size = 0.5f;
            number.Color = Color.White;
            number.LipColor = side.Colors.Lip;
            number.SortingOrder = MarkOrder + 1;
        }));
    }

    private static void AddNumber(SceneObject parent, int score, float size, float x = ScaleX) =>
        parent.AddItem(x, HeightOf(score)).Add<TextRenderer>(number =>
        {
            number.Text = $"{score}";
            number.Size = size;
            number.Color = Palette.Sun.Lip;
            number.SortingOrder = NumberOrder;
        });

    /// <summary>
    /// Runs evenly from -1.47 at 0 through 0.48 at 50 to 2.43 at 100. Numbers, marks and stars all
    /// use it, so they stay level with each other.
    /// </summary>
    private static float HeightOf(int score) => float.Lerp(Lowest, Highest, score / 100f) + HalfHamster;

    private static void AddSounds(ControllerHammerHit game)
    {
        game.tickSound = Things.Tick();
        game.spitSound = Elements.SplashSmall();
        game.hammerHitSound = Things.WhackNow();
        // Both voices are made for the same small head that the hamster's eyes use.
        game.pillMovementSoundNoSlow = Voices.Hup(Head.Small);
        game.pillMovementSoundSlow = Voices.Wail(Head.Small);
        game.bellRingSound = Things.Bell();
        game.passEffectSound = Things.Bar();
        game.passEffectSoundPitchIncreaseRatio = 0.08f;
    }

    /// <summary>A finger may strike anywhere, and the keys of the side in turn.</summary>
    private static Transform AddTouchArea(SceneObject root, ControllerHammerHit game)
    {
        var area = root.AddWholeScreen();
        // Hit does not check whose turn it is: it takes off a strike at every call. What holds
        // back touches is that Hit switches this area off and ChangeTurn switches it on again only
        // for a person.
        area.eventiTocco.onPress += _ => game.Hit();

        // Not on the area, or the keys would go to the menus whenever nobody may strike.
        root.Add<TapKey>(hand => hand.Side = Side.Red);
        root.Add<TapKey>(hand => hand.Side = Side.Blue);
        return area.Transform;
    }

    private static Particles AddStars(SceneObject item, int count, params Color[] colors) =>
        item.AddBurst(ParticleShape.Star, count, EffectOrder, colors);
}
