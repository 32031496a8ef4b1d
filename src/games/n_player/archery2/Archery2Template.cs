using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Archery2;

/// <summary>A washing day with a cloud that cannot keep out of it.</summary>
internal static class Archery2Template
{
    private const string Folder = "archery2";
    private const float TargetHeight = 0.95f;
    private const float BowHeight = -2.65f;
    private const float LineHeight = 1.53f;
    private const float GroundDepth = -3;
    private const float ReticleSize = 0.8f;
    private const float PoleDistance = 3.2f;

    /// <summary>Radii of the rings in the picture.</summary>
    private const float Bullseye = 30 / 128f;
    private const float InnerRing = 57 / 128f;
    private const float MiddleRing = 88 / 128f;
    private const float WhiteRing = 1;
    private const float OuterRing = 173 / 128f;

    private const int LineOrder = 0;
    private const int LaundryOrder = 2;
    private const int SheetOrder = 4;
    private const int PegOrder = 6;
    private const int RibbonOrder = 8;
    private const int StuckArrowOrder = 10;
    private const int CloudOrder = 12;
    private const int GhostOrder = 16;
    private const int GustOrder = 18;
    private const int AimOrder = 20;
    private const int BowOrder = 30;
    private const int HintOrder = 40;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "16_ARCHERY2",
        prefabName = "Archery2",
        nome = new StringaTradotta("Archery2_Nome", ("en", "Windy Archery")),
        descrizione = new StringaTradotta("Archery2_Descrizione", ("en", "Hit the bedsheet. The cloud is against it.")),
        istruzioni = new StringaTradotta("Archery2_Istruzioni", ("en", "Hold to draw the bow, steer, let go. The ribbon is as long as the wind carries your arrow: aim as far to the other side.")),
        immagineHeader = Sprite.Load($"{Folder}/header"),
        immagineInGioco = Sprite.Load($"{Folder}/play"),
        coloreSfondoGioco = Palette.Floors.Sky.Base,
    };

    [Template("Archery2")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Ice);
        root.AddFloor($"{Folder}/floor");
        var game = root.Add<ControllerArchery2>(game =>
        {
            game.scoreToWin = int.MaxValue;
            game.difficultyInvervalEasy = new Vector2(0.05f, 0.15f);
            game.difficultyInvervalMedium = new Vector2(0.54f, 0.64f);
            game.difficultyInvervalHard = new Vector2(0.72f, 0.82f);
            game.differenceOfScoreForExtremeDifficulty = 40;
            game._numberOfRounds = 4;
            game._shotsPerRound = 1;
            game._arrowSpeed = 40;
            game._targetMoveTime = 0.6f;
            game.TwoPlayers = Settings(weakest: 0.6f, strongest: 1.7f);
            game._difficultySettings =
            [
                Settings(weakest: 0.4f, strongest: 1.3f),
                Settings(weakest: 0.6f, strongest: 1.7f),
                Settings(weakest: 0.7f, strongest: 1.8f),
            ];
            game._initialMoveDamping = 0.99f;
            game._aimDistanceMultiplier = 1 / 200f;
            game._aimMaxRadius = 2.2f;
            game._camera = camera;
            game.Target = AddTarget(root);
            game._windDisplay = AddCloud(root, game.Target.Transform);
            game.Line = AddLine(game.Target, game._windDisplay);
            game.Rounds = root.AddPoint(-1.95f, -4.5f).Owner.AddStakes($"{Folder}/round", game._numberOfRounds, 0.42f, LineOrder);
            game.Aim = AddAim(root);
            game._bow = AddBow(root);
            game._bow.Archer.Eyes.Target = game._windDisplay.Cloud.Eyes.Target = game.Aim.Transform;
            game._arrowPrefab = [Arrow("red", Palette.Red), Arrow("blue", Palette.Blue)];
            game._bot = root.Add<Archery2Bot>(bot =>
            {
                bot._delayToTouch = 0.3f;
                bot._delayToShoot = 0.8f;
                bot._precision = 0.05f;
                bot._variance = 1.8f;
            });
            game._touchAreaGraphic = AddHint(root);
            game.Horizon = -0.5f;
            game.Sounds = new Archery2Sounds
            {
                PlayerTurnStarts = Signals.YourTurn(),
                ArrowLaunch = Things.BowString(),
                ArrowTravel = Elements.Swish(),
                BoardHit = Things.ArrowNow(),
                WoodHit = Things.ThudNow(),
                Miss = Elements.Rustle(),
            };
        });

        game._touchArea = new SceneObject("Range", root).Add<Touchable>(range =>
        {
            range.dontRequirePressesToBeOnGameObject = true;
            range.eventiTocco.onPress += game.OnBeginDragTouchArea;
            range.eventiTocco.onRelease += game.OnEndDragTouchArea;
        });
        foreach (var side in Enum.GetValues<Side>())
        {
            root.Add<HoldKeys>(hand =>
            {
                hand.Side = side;
                hand.Target = game._bow.Owner;
                hand.Reach = 122;
            });
        }
    }

    private static Archery2DifficultySettings Settings(float weakest, float strongest) => new()
    {
        TargetDistancePerRound = [15, 18, 21.5f, 25.5f],
        WindSpeedMinMax = new Vector2(weakest, strongest),
        AimSpeed = 0.045f,
    };

    private static Archery2Target AddTarget(SceneObject root) => root.AddPoint(0, TargetHeight).Owner.Add<Archery2Target>(target =>
    {
        target._sections =
        [
            Ring(10, Bullseye, Palette.Sun, 9),
            Ring(8, InnerRing, Palette.Grape, 7),
            Ring(5, MiddleRing, Palette.Grape, 5),
            Ring(3, WhiteRing, Palette.Tangerine, 3),
            Ring(1, OuterRing, Palette.Lagoon, 1),
        ];
        target._boardCollider = new Archery2TargetSection
        {
            Score = 0,
            Color = Palette.Plum,
            Sound = Signals.PointLost(),
            Contains = static place => MathF.Abs(place.X) < 1.5f && MathF.Abs(place.Y) < 1.5f,
        };
    });

    private static Archery2TargetSection Ring(int score, float radius, ColorRamp color, int chime) => new()
    {
        Score = score,
        Color = color,
        Sound = Signals.Combo(chime),
        Contains = place => place.Length() <= radius,
    };

    private static WashingLine AddLine(Archery2Target target, Archery2WindDisplay cloud)
    {
        var place = target.Owner;
        foreach (var side in new[] { -1, 1 })
        {
            place.AddPoint(side * PoleDistance, GroundDepth).Owner.AddPicture($"{Folder}/pole", LineOrder, new Vector2(0.5f, 20 / 640f));
            Hang(place, "pants", side * 4.3f, 0.4f);
        }

        new SceneObject("Line", place).Add<LineRenderer>(line =>
        {
            line.UsesWorldSpace = false;
            line.SetPoints(new(-12, LineHeight + 0.4f, 0), new(-PoleDistance, LineHeight + 0.1f, 0), new(0, LineHeight, 0), new(PoleDistance, LineHeight + 0.1f, 0), new(12, LineHeight + 0.4f, 0));
            line.StartWidth = line.EndWidth = 0.06f;
            line.StartColor = line.EndColor = Palette.Steel.Lip;
            line.SortingOrder = LineOrder + 1;
        });
        return place.Add<WashingLine>(line =>
        {
            line.Sheet = new SceneObject("Sheet", place);
            line.Sheet.Add<SortingGroup>(group => group.SortingOrder = SheetOrder);
            line.Sheet.AddPicture($"{Folder}/sheet", 0);
            line.Ghost = cloud.Owner.AddFigure($"{Folder}/ghost", GhostOrder, face: new Vector2(0, 0), faceSize: 0.9f);
            line.Ghost.Owner.Active = false;
            line.Spook = Voices.Wail(Head.Big);
            line.Pegs = [AddPeg(place, -1.3f), AddPeg(place, 0), AddPeg(place, 1.3f)];
            line.Socks = [AddSock(place, "sock-left", -2.15f), AddSock(place, "sock-right", 2.15f)];
            line.PegPop = Elements.Cork();
            line.Flapping = Elements.Whoosh();
        });
    }

    private static SceneObject AddPeg(SceneObject place, float x)
    {
        var peg = place.AddPoint(x, LineHeight).Owner;
        peg.AddPicture($"{Folder}/peg", PegOrder);
        return peg;
    }

    private static void Hang(SceneObject place, string picture, float x, float sag)
    {
        var item = place.AddPoint(x, LineHeight + sag / 2).Owner;
        item.AddPicture($"{Folder}/{picture}", LaundryOrder, new Vector2(0.5f, 1));
        AddPeg(item, 0).Transform.LocalPosition = Vector3.Zero;
        item.Add<Pendolo>(swing => swing.angolo = 5);
    }

    private static Figure AddSock(SceneObject place, string picture, float x)
    {
        var item = place.AddPoint(x, LineHeight + 0.05f).Owner;
        var sock = item.AddFigure($"{Folder}/{picture}", LaundryOrder, face: new Vector2(0, -0.5f), faceSize: 0.62f, feet: 1);
        AddPeg(item, 0).Transform.LocalPosition = Vector3.Zero;
        item.Add<Pendolo>(swing => swing.angolo = 6);
        return sock;
    }

    private static Archery2WindDisplay AddCloud(SceneObject root, Transform target)
    {
        var place = root.AddPoint(0, TargetHeight + 1.9f).Owner;
        place.Transform.LocalScale = new Vector3(0.87f);
        return place.Add<Archery2WindDisplay>(cloud =>
        {
            cloud._offsetFromTarget = new Vector2(1.95f, 1.9f);
            cloud.Target = target;
            cloud.Cloud = place.AddFigure($"{Folder}/cloud", CloudOrder, face: new Vector2(0, 0.1f), faceSize: 0.75f);
            var body = cloud.Cloud.Owner;
            cloud.Cheeks = [AddPart(body, "cheek", 0), AddPart(body, "cheek", 0)];
            cloud.Lips = AddPart(body, "lips", 4);
            cloud._arrow = place.AddPoint(0, 0);
            cloud._arrowGraphics =
            [
                AddGust(cloud._arrow.Owner, "gust", 0.5f, 0),
                AddGust(cloud._arrow.Owner, "gust-curl", 0.46f, 0.2f),
                AddGust(cloud._arrow.Owner, "gust-curl", 0.4f, -0.2f),
            ];
            cloud._arrowGraphics[2].Get<SpriteRenderer>()!.FlipY = true;
            cloud._strengthColors = [Palette.Floors.Ice.Pattern, Palette.Floors.Ice.Lip, Palette.Grape.Base];
            cloud._arrowAnimationSpeedMinMax = new Vector2(1, 3);
            cloud.Breath = cloud._arrow.Owner.AddBurst(ParticleShape.Dot, 0, GustOrder, Palette.Floors.Ice.Pattern);
            cloud.Breath.Direction = 0;
            cloud.Breath.Rate = 14;
            cloud.Breath.Looping = true;
            cloud.Breath.Spread = 14;
            cloud.Breath.Size = (0.07f, 0.16f);
            cloud.Ribbon = AddRibbon(root);
            cloud.BreathIn = Voices.Gasp(Head.Big);
            cloud.Blowing = place.Add<AudioSource>(source =>
            {
                source.Clip = Elements.Wind();
                source.Loop = true;
            });
        });
    }

    private static Transform AddPart(SceneObject body, string picture, int order)
    {
        var part = body.AddPoint(0, 0);
        part.Owner.AddPicture($"{Folder}/{picture}", order);
        return part;
    }

    private static Scala AddGust(SceneObject arrow, string picture, float x, float y)
    {
        var gust = arrow.AddPoint(x, y).Owner;
        gust.Transform.LocalScale = new Vector3(0.6f);
        gust.AddPicture($"{Folder}/{picture}", GustOrder);
        return gust.Add<Scala>(pulse => pulse.scalaFinale = new Vector3(1.25f, 1, 1));
    }

    private static WindRibbon AddRibbon(SceneObject root)
    {
        var place = new SceneObject("Ribbon", root) { Active = false };
        return place.Add<WindRibbon>(ribbon =>
        {
            ribbon.Lines = [AddStripe(place, 0.16f, Palette.Tangerine.Lip, RibbonOrder), AddStripe(place, 0.11f, Palette.Tangerine.Base, RibbonOrder + 2)];
            ribbon.End = place.AddPoint(0, 0);
            ribbon.End.Owner.AddPicture($"{Folder}/ribbon-end", RibbonOrder + 1, new Vector2(1, 0.5f));
            ribbon.Pin = place.AddPoint(0, 0);
            ribbon.Pin.Owner.AddPicture($"{Folder}/pin", RibbonOrder + 3);
        });
    }

    private static LineRenderer AddStripe(SceneObject place, float width, Color color, int order) => new SceneObject("Stripe", place).Add<LineRenderer>(line =>
    {
        line.StartWidth = width;
        line.EndWidth = 0.03f;
        line.StartColor = line.EndColor = color;
        line.SortingOrder = order;
    });

    private static Archery2Aim AddAim(SceneObject root)
    {
        var place = new SceneObject("Aim", root) { Active = false };
        place.AddPicture($"{Folder}/reticle", AimOrder + 2).Size = new Vector2(ReticleSize);
        return place.Add<Archery2Aim>(aim =>
        {
            aim._aimDelay = 0.5f;
            aim._aimDelayToShowCircle = 0.9f;
            aim._maxAimTime = 1.7f;
            aim._circleImage = place.AddRing(0.52f, Palette.Sun, AimOrder + 3);
        });
    }

    private static DragHint AddHint(SceneObject root)
    {
        var place = root.AddPoint(0, BowHeight - 0.6f).Owner;
        place.Active = false;
        var tip = new Vector2(0.336f, 0.93f);
        return place.Add<DragHint>(hint =>
        {
            hint.Gloves = [root.LoadPicture("Input/glove-red", tip), root.LoadPicture("Input/glove-blue", tip)];
            hint.Glove = place.AddPoint(0, 0).Owner.AddPicture("Input/glove-red", HintOrder, tip);
            hint.Aim = place.AddPoint(0, TargetHeight - place.Transform.Position.Y).Owner.AddPoint(0, 0);
            hint.Aim.Owner.AddPicture($"{Folder}/reticle", AimOrder).Size = new Vector2(ReticleSize);
        });
    }

    private static Archery2Bow AddBow(SceneObject root)
    {
        var place = root.AddPoint(0, BowHeight).Owner;
        return place.Add<Archery2Bow>(bow =>
        {
            bow._arrowPlaceholder = place.AddPoint(0, 0);
            var limbs = new[] { -1, 1 }.Select(side =>
            {
                var half = new SceneObject("Half", place);
                half.Transform.LocalScale = new Vector3(side, 1, 1);
                return half.AddPoint(0.36f, 0).Owner;
            }).ToArray();
            var pivot = new Vector2(20 / 210f, 92 / 124f);
            bow.Limbs = [.. limbs.Select(limb => limb.AddPicture($"{Folder}/limb-red", BowOrder, pivot))];
            bow.Tips = [.. limbs.Select(limb => limb.AddPoint(1.3f, -0.46f))];
            bow.BowString = new SceneObject("String", place).Add<LineRenderer>(line =>
            {
                line.UsesWorldSpace = false;
                line.StartWidth = line.EndWidth = 0.06f;
                line.SortingOrder = BowOrder + 3;
            });
            bow.Archer = place.AddFigure($"{Folder}/body-red", BowOrder + 4, face: new Vector2(0, 0.08f), faceSize: 0.8f);
            bow.Looks = [(root.LoadPicture($"{Folder}/body-red"), root.LoadPicture($"{Folder}/limb-red", pivot)), (root.LoadPicture($"{Folder}/body-blue"), root.LoadPicture($"{Folder}/limb-blue", pivot))];
            bow._pullAnimationDuration = 0.5f;
            bow.AudioSource = place.Add<AudioSource>(source => source.Clip = Things.Creak());
        });
    }

    private static Template Arrow(string color, ColorRamp colors) => new("Arrow", item => item.Add<Archery2Arrow>(arrow =>
    {
        item.Transform.LocalPosition = new Vector3(0, 262 / 128f, 0);
        arrow._graphics = item.AddPoint(0, 0);
        arrow._graphics.Owner.AddPicture($"{Folder}/arrow-{color}", BowOrder + 1, new Vector2(0.5f, 1));
        arrow._trailRenderer = item.AddTrail(0.1f, colors.Light, StuckArrowOrder);
        arrow._trailRenderer.Owner.Active = false;
        arrow._rotationSpeed = 900;
        arrow._hitAnimationDuration = 0.4f;
    }));
}
