namespace Corvane.Lumira.HammerHit;

/// <summary>A tower at a fair. Dot and Box strike by turns, and a hamster in a helmet flies towards the bell.</summary>
internal static class HammerHitTemplate
{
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
    private const int HammerOrder = 14;
    private const int EffectOrder = 20;

    /// <summary>Of the hamster's feet, at 0 and at 100.</summary>
    private const float Lowest = -2.34f;
    private const float Highest = 2.55f;

    /// <summary>From the hamster's feet to what it points at on the scale.</summary>
    private const float HalfHamster = 0.46f;

    private const float ScaleX = 0.56f;
    private const float TriumphSize = 3;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "8_HAMMERHIT",
        prefabName = "HammerHit",
        nome = new StringaTradotta("Ring the Bell"),
        descrizione = new StringaTradotta("All it takes is a hammer, a hamster and a helmet."),
        instructions = new StringaTradotta("Tap when the arm points at the bell. Four strikes each, and only the highest one counts."),
        immagineHeader = Sprite.Load("hammer_hit/header"),
        instructionPicture = Sprite.Load("hammer_hit/play"),
        coloreSfondoGioco = Palette.Floors.Rose.Base,
    };

    [Template("HammerHit")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Sky);
        root.AddFloor("hammer_hit/floor");
        AddWheel(root);
        root.AddItem(0, 0.35f).AddPicture("hammer_hit/tower", TowerOrder);
        root.Add<ControllerHammerHit>(game =>
        {
            game.punteggioPerVincere = 100;
            game.turns = 4;
            game.pendumulSwingSpeedEasy = 0.4f;
            game.pendumulSwingSpeedMedium = 0.6f;
            game.pendumulSwingSpeedHard = 0.6f;
            game.pendumulSwingCurve = Curve.Smooth((0, -1), (0.5f, 1), (1, -1));

            // The arm swings down to 0, where even the weakest aim of the computer is passed.
            game.scoreCurve = Curve.Through((0, 0), (0.4f, 0.3f), (0.8f, 0.7f), (0.99f, 1), (1, 1));
            game.easyScoreProbabilityCurve = Curve.Through((0, 0.1f), (0.8f, 0.6f), (1, 0.85f));
            game.mediumlScoreProbabilityCurve = Curve.Through((0, 0.15f), (0.8f, 0.74f), (1, 1));
            game.hardScoreProbabilityCurve = Curve.Through((0, 0.3f), (0.88f, 0.75f), (1, 1));

            game.changeTurnAnimationLength = 0.35f;
            game.scoreIndicatorAnimationLengthNoSlow = 0.6f;
            game.scoreIndicatorAnimationLengthSlow = 1.2f;
            game.hammerAnimationLength = 0.1f;
            game.hammerFadeInAnimationLength = 0.15f;
            game.timeForHundredHitEffect = 1.2f;

            game.gameCamera = camera;
            AddDial(root, game);
            AddHammer(root, game);
            AddBell(root, game);
            AddHamster(root, game);
            AddScale(root, game);
            game.markHeight = HalfHamster;
            game.bestMarks = [AddMark(root, Side.Red), AddMark(root, Side.Blue)];
            AddSounds(game);
            game.strikers = [AddStriker(root, game, Side.Red), AddStriker(root, game, Side.Blue)];
            game.strikesLeft = [AddStrikes(root, game, Side.Red), AddStrikes(root, game, Side.Blue)];
            game.touchInputButton = AddTouchArea(root, game);
            root.Add<WaitingKeys>(keys => keys.Pressed = game.Heckle);
        });
    }

    private static void AddWheel(SceneObject root)
    {
        var wheel = root.AddItem(0, 0.9f);
        wheel.Transform.LocalScale = new Vector3(0.76f);
        wheel.AddPicture("hammer_hit/wheel", WheelOrder);
        wheel.Add<Rotazione>(turning => turning.rotazione = new Vector3(0, 0, -0.08f));
    }

    private static void AddDial(SceneObject root, ControllerHammerHit game)
    {
        var dial = root.AddItem(0, -4.45f);
        dial.AddPicture("hammer_hit/dial", DialOrder, new Vector2(0.5f, 60 / 290f));
        var arm = new SceneObject("Arm", dial);
        arm.AddPicture("hammer_hit/arm", ArmOrder, new Vector2(0.5f, 40 / 220f));
        game.pendulum = arm.Add<Pendolo>(pendulum => pendulum.angolo = 90);
    }

    private static void AddHammer(SceneObject root, ControllerHammerHit game)
    {
        game.strikingPlace = new SceneObject("Striking place", root).Transform;
        var place = game.strikingPlace.Owner;
        game.hammerIdlePos = place.AddPoint(-1.6f, -2.3f);
        game.hammerIdlePos.LocalAngle = 24;
        game.hammerHitPos = place.AddPoint(-1.72f, -2.25f);
        game.hammerHitPos.LocalAngle = -90;

        var hammer = new SceneObject("Hammer", place);
        hammer.AddPicture("hammer_hit/mallet", HammerOrder, new Vector2(0.5f, 30 / 200f));
        game.hammer = hammer.Transform;
        game.hammerTrail = hammer.AddItem(0, 1);
        game.hammerTrail.AddTrail(0.5f, Palette.Grape.Glint, HammerOrder - 1);
        game.spit = hammer.AddBurst(ParticleShape.Dot, count: 6, EffectOrder, Color.White, Palette.Floors.Ice.Pattern);
        game.hammerHitEffect = AddStars(place.AddItem(-0.95f, -2.6f), 10, Palette.Sun.Light, Color.White);
    }

    private static Figure AddStriker(SceneObject root, ControllerHammerHit game, Side side)
    {
        var place = root.AddItem(-2.15f * side.Forward, -2.95f);
        place.Transform.LocalScale = new Vector3(1.2f);
        var striker = place.AddLeader(side, StrikerOrder);
        striker.Eyes.Target = game.scoreIndecatorObject;
        return striker;
    }

    /// <summary>A helmet for each strike, in two rows beside the dial.</summary>
    private static Stakes AddStrikes(SceneObject root, ControllerHammerHit game, Side side)
    {
        var place = root.AddItem(side == Side.Red ? -2.2f : 2.2f, -4.05f);
        return place.Add<Stakes>(strikes => strikes.Items = [.. Enumerable.Range(0, game.turns).Select(strike =>
        {
            var item = place.AddItem(strike % 2 == 0 ? -0.29f : 0.29f, -0.44f * (strike / 2));
            var helmet = item.AddItem(0, 0);
            helmet.Transform.LocalScale = new Vector3(0.5f);
            helmet.AddPicture("hammer_hit/helmet", DialOrder).Color = side == Side.Red ? game.redPillColor : game.bluePillColor;
            return item;
        })]);
    }

    private static void AddBell(SceneObject root, ControllerHammerHit game)
    {
        var place = root.AddItem(0, 4.25f);
        game.scoreHundredEffect = new SceneObject("Triumph", place) { Active = false };
        var burst = game.scoreHundredEffect.AddPicture("effects/burst", TriumphOrder);
        burst.Color = Palette.Sun.Glint;
        game.scoreHundredEffect.Transform.LocalScale = new Vector3(TriumphSize);
        AddStars(game.scoreHundredEffect, 24, Palette.Sun.Base, Color.White, Palette.Tangerine.Light).PlaysOnEnable = true;
        var bell = new SceneObject("Bell", place);
        bell.Transform.LocalScale = new Vector3(0.92f);
        bell.AddPicture("hammer_hit/bell", BellOrder);
        game.bell = bell.Add<Shaker>();
    }

    private static void AddHamster(SceneObject root, ControllerHammerHit game)
    {
        game.idlePosScoreIndecator = root.AddPoint(0, Lowest);
        game.highestPosScoreIndecator = root.AddPoint(0, Highest);
        game.scoreIndecatorObject = root.AddPoint(0, Lowest);
        game.climber = game.scoreIndecatorObject.Owner.AddFigure(
            "hammer_hit/hamster", HamsterOrder, face: new Vector2(0, 0.56f), faceSize: 0.66f, feet: 16 / 132f);
        game.climber.Eyes.Head = Head.Small;
        var helmet = new SceneObject("Helmet", game.climber.Owner);
        helmet.Transform.LocalPosition = new Vector3(0, 0.75f, 0);
        game.pillColorSprite = helmet.AddPicture("hammer_hit/helmet", 4, new Vector2(0.5f, 10 / 80f));
        game.redPillColor = Palette.Red.Base;
        game.bluePillColor = Palette.Blue.Base;
    }

    private static void AddScale(SceneObject root, ControllerHammerHit game)
    {
        var numbers = new SceneObject("Numbers", root);
        foreach (var score in new[] { 20, 40, 60, 80 }) AddNumber(numbers, score, size: 0.3f);
        game.lastBigNumber = new SceneObject("Large number", root);
        AddNumber(game.lastBigNumber, 100, size: 0.3f);
        game.smallNumbersParent = new SceneObject("Fine numbers", root);
        foreach (var score in new[] { 70, 75, 85, 90, 95, 100 }) AddNumber(game.smallNumbersParent, score, size: 0.16f);
        game.passEffects = [.. Enumerable.Range(1, 10).Select(ten => AddStars(root.AddItem(-ScaleX, HeightOf(10 * ten)), 3, Color.White))];
    }

    /// <summary>It will show how high the side's best strike went.</summary>
    private static SceneObject AddMark(SceneObject root, Side side)
    {
        var mark = root.AddItem(0, HeightOf(0));
        mark.AddPicture($"hammer_hit/mark-{side.Name}", MarkOrder);
        mark.Active = false;
        return mark;
    }

    private static void AddNumber(SceneObject parent, int score, float size) =>
        parent.AddItem(ScaleX, HeightOf(score)).Add<TextRenderer>(number =>
        {
            number.Text = $"{score}";
            number.Size = size;
            number.Color = Palette.Sun.Lip;
            number.SortingOrder = NumberOrder;
        });

    private static float HeightOf(int score) => float.Lerp(Lowest, Highest, score / 100f) + HalfHamster;

    private static void AddSounds(ControllerHammerHit game)
    {
        game.tickSound = Things.Tick();
        game.spitSound = Elements.SplashSmall();
        game.Heckles = [Voices.Laugh(Side.Red.Head), Voices.Laugh(Side.Blue.Head)];
        game.hammerHitSound = Things.WhackNow();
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
        area.eventiTocco.onPress += _ => game.Hit();

        // Not on the area, or the keys would go to the menus whenever nobody may strike.
        root.Add<TapKey>(hand => hand.Side = Side.Red);
        root.Add<TapKey>(hand => hand.Side = Side.Blue);
        return area.Transform;
    }

    private static Particles AddStars(SceneObject item, int count, params Color[] colors) =>
        item.AddBurst(ParticleShape.Star, count, EffectOrder, colors);
}
