namespace Corvane.Lumira.RedHands;

/// <summary>Two cats at a round table, red's below and blue's above.</summary>
internal static class RedHandsTemplate
{
    private const float PawDistance = 1.5f;
    private const float HeadDistance = 3.85f;
    private const float ArmWidth = 0.6f;
    private const float ShadowDepth = 0.14f;

    /// <summary>From the middle between the eyes.</summary>
    private const float MouthHeight = -0.46f;

    private const int TableOrder = -10;
    private const int HeadOrder = 5;
    private const int EffectOrder = 20;

    // Within a hand.
    private const int ArmOrder = 1;
    private const int PawOrder = 5;

    private static readonly Curve There = Curve.Smooth((0, 0), (1, 1));
    private static readonly Curve ThereAndBack = Curve.Smooth((0, 0), (0.5f, 1), (1, 0));

    /// <summary>A paw draws back before it strikes.</summary>
    private static readonly Curve Strike = Curve.Smooth((0, 0), (0.3f, -0.1f), (1, 1));

    /// <summary>It stays for a moment where it has hit.</summary>
    private static readonly Curve Retreat = Curve.Smooth((0, 0), (0.25f, 0), (1, 1));

    private static readonly Curve PullAway = Curve.Through((0, 0), (0.3f, 0.65f), (0.6f, 0.95f), (1, 1));

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "11_REDHANDS",
        prefabName = "RedHands",
        nome = new StringaTradotta("Paw Slap"),
        descrizione = new StringaTradotta("Two cats, one table, no manners."),
        instructions = new StringaTradotta("If your paw waves, tap to slap. If not, tap to dodge, but never too soon: a flinch scores for your rival. Seven points win."),
        coloreSfondoGioco = Palette.Floors.Lagoon.Base,
    };

    [Template("RedHands")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Lagoon);
        camera.LiesDown = true;
        root.AddFloor("red_hands/floor");
        var table = AddTable(root);
        var touches = new SceneObject("Touches", root);

        var game = root.Add<ControllerRedHands>(game =>
        {
            game._finishScore = 7;
            game.intervalloDifficoltaEasy = new Vector2(0.2f, 0.2f);
            game.intervalloDifficoltaMedium = new Vector2(0.6f, 0.15f);
            game.intervalloDifficoltaHard = new Vector2(0.6f, 0.13f);
            game._hitAnimationLength = 0.65f;
            game._dodgeAnimationLength = 0.35f;
            game._disableInputAfterDodgeForSeconds = 0.5f;
            game._waitForSecondsAfterSuccessfulDodge = 0.3f;
            game._inputEnableDelayAfterChangeTurn = 0;
            game._xDistanceRequiredForDodging = 0.8f;
            game._attackAttemptDelay = new Vector2(1.1f, 2.8f);
            game._randomDodgeTimeRange = [new(1.2f, 3), new(2, 4.5f), new(3, 7)];

            game._hitEffectSize = 9;
            game._redSpotShowAfterHowManyHits = 2;
            game._redSpotsStartSize = 0.5f;
            game._redSpotsMaxSize = 1.1f;
            game._scaleSize = 1.25f;
            game._attackerPosOffset = new Vector2(0, 0.08f);
            game._arrowColorWhenDisabled = Palette.Floors.Butter.Pattern;
            game._arrowColorWhenTurn = Palette.Sun.Glint;
            game._arrowColorWhenTurnAndEnabled = Color.White;

            game._handAttackForwardMoveCurve = Strike;
            game._handAttackReturnMoveCurve = Retreat;
            game._handAttackScaleForwardScaleUpCurve = There;
            game._handAttackScaleForwardScaleDownCurve = There;
            game._handAttackScaleReturnScaleUpCurve = There;
            game._handAttackScaleReturnScaleDownCurve = There;
            game._shadowRotationForwardCurve = ThereAndBack;
            game._shadowRotationReturnCurve = ThereAndBack;
            game._handDodgeCurve = PullAway;

            game._gameCamera = camera;
            game.table = table;
            game._turnIndicators = new(side => AddArrow(table.Owner, side));
            game._handPoses = new(side => new Vector3(0, -side.Forward * PawDistance, 0));
            game._handOutsideScreenPoses = new(side => new Vector3(0, -side.Forward * HeadDistance, 0));
            game._hands = new(side => AddHand(root, side));
            game._handShadows = new(side => game._hands[side].Find("Ground")!.Find("Shadow")!);
            game._handRedSpots = new(side => AddSore(game._hands[side].GetInChildren<Paw>()!.Owner, game._redSpotsStartSize));
            game.cats = new(side => AddCat(root, side, game._hands[side]));
            game._hitPrefab = new Template("Stars", BuildStars);
            game._touchCanvas = touches;
            game._hitAudio = Things.Slap().With(Things.WhackNow());
            game._dodgeAudio = Things.ThudNow();
        });

        foreach (var side in Enum.GetValues<Side>()) touches.AddHalf(side).eventiTocco.onPress += _ => game.Hit(side);
        root.Add<TapKey>(hand => hand.Side = Side.Red);
        root.Add<TapKey>(hand => hand.Side = Side.Blue);
    }

    private static Table AddTable(SceneObject root)
    {
        var item = new SceneObject("Table", root);
        item.AddThickPicture("red_hands/table", TableOrder, 0.17f);
        var bowl = item.AddItem(-1.85f, -1.5f).InWideWindow(-0.95f, 1.45f);
        bowl.AddPicture("red_hands/bowl", TableOrder + 2, new Vector2(0.5f, 0.12f));
        bowl.AddPicture("red_hands/water", TableOrder + 5, new Vector2(0.5f, 0.08f));
        var fish = new SceneObject("Fish", bowl.AddItem(0, 0.9f));
        return item.Add<Table>(table =>
        {
            table.Bowl = bowl;
            table.Fish = fish.AddFigure("red_hands/fish", TableOrder + 3, new Vector2(0, 0.08f), 0.5f);
            table.Splash = bowl.AddItem(0, 0.8f).AddBurst(
                ParticleShape.Dot, count: 7, TableOrder + 6, Palette.Floors.Ice.Pattern, Color.White);
            table.Splash.Size = (0.08f, 0.18f);
            table.Splash.Speed = (2, 4);
            table.Splash.Spread = 40;
            table.Splash.Drag = 0;
            table.Splash.Gravity = new Vector2(0, -12);
        });
    }

    private static SpriteRenderer AddArrow(SceneObject table, Side side)
    {
        var place = table.AddPoint(0, 0.36f * -side.Forward);
        place.LocalAngle = side.Angle;
        return place.Owner.AddPicture("red_hands/arrow", TableOrder + 1);
    }

    private static SceneObject AddHand(SceneObject root, Side side)
    {
        var hand = new SceneObject("Hand", root);
        hand.Transform.Position2D = new Vector2(0, -side.Forward * PawDistance);
        hand.Add<SortingGroup>();

        var ground = new SceneObject("Ground", hand);
        var shadow = new SceneObject("Shadow", ground);
        shadow.AddPicture($"red_hands/shadow-{side.Name}", 0).Hang = ShadowDepth;

        var look = new SceneObject("Paw", hand);
        look.AddPicture($"red_hands/paw-{side.Name}", PawOrder);
        look.Add<Paw>(paw =>
        {
            paw.Hand = hand.Transform;
            paw.Rest = hand.Transform.Position2D;
            paw.Ground = ground.Transform;
            paw.Lip = new SceneObject("Lip", look).AddPicture($"red_hands/paw-lip-{side.Name}", PawOrder - 1);
        });
        AddArm(hand, look.Transform, side);
        return hand;
    }

    private static void AddArm(SceneObject hand, Transform paw, Side side)
    {
        var colors = side.Colors;
        hand.Add<Arm>(arm =>
        {
            arm.Paw = paw;
            arm.Layers =
            [
                AddLine(hand, ArmWidth, Palette.Shadow, ArmOrder, ShadowDepth),
                AddLine(hand, ArmWidth, colors.Lip, ArmOrder + 1, 0.06f),
                AddLine(hand, ArmWidth, colors.Base, ArmOrder + 2, 0),
            ];
        });
    }

    private static LineRenderer AddLine(SceneObject hand, float width, Color color, int order, float depth) =>
        new SceneObject("Line", hand).Add<LineRenderer>(line =>
        {
            line.StartWidth = line.EndWidth = width;
            line.StartColor = line.EndColor = color;
            line.SortingOrder = order;
            line.Hang = depth;
        });

    private static SceneObject AddSore(SceneObject paw, float size)
    {
        var sore = new SceneObject("Sore", paw);
        sore.AddPicture("red_hands/sore", PawOrder + 1);
        sore.Transform.LocalScale = new Vector3(size, size, 1);
        return sore;
    }

    private static Cat AddCat(SceneObject root, Side side, SceneObject hand)
    {
        var item = new SceneObject("Cat", root);
        item.Transform.Position2D = new Vector2(0, -side.Forward * HeadDistance);
        item.Add<StaysUpright>();
        return item.Add<Cat>(cat =>
        {
            cat.Figure = item.AddFigure("red_hands/cat", HeadOrder, side, new Vector2(0, 0.1f), 1.15f);
            cat.Figure.Eyes.Head = null;
            AddMouth(cat.Figure.Eyes);
            hand.Get<Arm>()!.Shoulder = cat.Figure.Owner.AddPoint(-0.4f * -side.Forward, 0.2f * -side.Forward);
            cat.Paw = hand.GetInChildren<Paw>()!;
            cat.Colors = side.Colors;
            cat.Aside = new Vector3(-1.9f, 0, 0);
            cat.Voice = side == Side.Red ? 1.1f : 0.95f;
            cat.SlapSound = Elements.Swish();
            cat.DodgeSound = Elements.Swish().Pitched(1.5f);
            cat.Meow = Animals.Cat();
            cat.Giggle = Voices.Giggle();
            cat.FlinchSound = Animals.Chicken();
            cat.BalloonSound = Elements.Deflation();
        });
    }

    /// <summary>Adds a mouth with fangs, on the muzzle.</summary>
    private static void AddMouth(Eyes eyes)
    {
        var mouth = eyes.AddMouth(eyes.Owner.LoadPicture("red_hands/smile"));
        mouth.Hurt = eyes.Owner.LoadPicture("red_hands/yowl");
        mouth.Joyful = eyes.Owner.LoadPicture("red_hands/grin");
        mouth.Transform.LocalPosition = new Vector3(0, MouthHeight, 0);
    }

    private static void BuildStars(SceneObject item) => item.Add<Particles>(stars =>
    {
        stars.Rate = 0;
        stars.Burst = 9;
        stars.Shape = ParticleShape.Star;
        stars.Colors = [Palette.Sun.Light, Color.White, Palette.Tangerine.Light];
        stars.SortingOrder = EffectOrder;
        stars.Size = (0.3f, 0.55f);
        stars.Lifetime = (0.5f, 0.8f);
        stars.Speed = (5, 10);
        stars.Drag = 4;
        stars.Spin = (60, 300);
    });
}
