using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Duell;

/// <summary>A fish counter with crushed ice. Two swordfish fence over what lies there.</summary>
internal static class DuellTemplate
{
    private const int TrayOrder = -5;
    private const int ItemOrder = 0;
    private const int SaberOrder = 20;
    private const int JuiceOrder = 30;

    private const float ItemRadius = 0.86f;

    /// <summary>In its picture, from below.</summary>
    private const float FishMiddle = 290 / 720f;

    /// <summary>From a fish's middle to the tip of its nose.</summary>
    private const float NoseLength = 3.1f;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "35_DUELL",
        prefabName = "Duell",
        nome = new StringaTradotta("Fruit or Teapot"),
        descrizione = new StringaTradotta("Cut the fruit first. Some of it is a teapot."),
        instructions = new StringaTradotta("Tap as soon as you see fruit. Teapots, bells and tortoises only make you dizzy. Eight fruits win."),
        coloreSfondoGioco = Palette.Floors.Lilac.Base,
    };

    [Template("Duell")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Lilac);
        camera.LiesDown = true;
        root.AddFloor("duell/floor");
        root.AddItem(0, 0).AddThickPicture("duell/tray", TrayOrder, 0.16f);
        AddLemon(root, 2.15f, 4.2f);
        AddLemon(root, -2.15f, -4.2f);
        var game = root.Add<DuellController>(game =>
        {
            game.Camera = camera;
            game.scoreToWin = 8;
            game.difficultyInvervalEasy = new Vector2(0, 0.1f);
            game.difficultyInvervalMedium = new Vector2(0.61f, 0.75f);
            game.difficultyInvervalHard = new Vector2(0.72f, 0.88f);
            game._delayOnTurnCompleted = 0.5f;
            game._redSaber = AddSaber(root, Player.RED);
            game._blueSaber = AddSaber(root, Player.BLUE);
            game._itemsController = AddItems(root);
            game._blueSaberCPU = root.Add<SaberCPU>(cpu =>
            {
                cpu._saberController = game._blueSaber;
                cpu.Game = game;
                cpu._recognitionPercentageOnEasy = new Vector2(0.85f, 0.9f);
                cpu._recognitionPercentageOnMedium = new Vector2(0.86f, 0.93f);
                cpu._recognitionPercentageOnHard = new Vector2(0.9f, 0.97f);
                cpu._slowestReactionTime = 0.95f;
                cpu._fastestReactionTime = 0.25f;
                cpu._randomReactionTimeInterval = 0.2f;
            });
            game._saberSwooshSFX = Elements.Swish();
            game._saberCutSFX = NoseSound.Cut();
            game._saberFailSFX = Things.Boing();
        });

        root.AddSingleButton(Side.Red, _ => game.Tap(game._redSaber));
        root.AddSingleButton(Side.Blue, _ => game.Tap(game._blueSaber));
    }

    private static void AddLemon(SceneObject root, float x, float y)
    {
        var lemon = root.AddItem(x, y);
        lemon.Add<StaysUpright>();
        lemon.AddPicture("duell/lemon", ItemOrder);
    }

    private static ItemsController AddItems(SceneObject root)
    {
        var place = new SceneObject("Items", root);
        place.Add<StaysUpright>();
        return place.Add<ItemsController>(items =>
        {
            items._idleDurationRangeOnEasy = new Vector2(1.5f, 2);
            items._idleDurationRangeOnMedium = new Vector2(1.1f, 1.5f);
            items._idleDurationRangeOnHard = new Vector2(0.9f, 1.2f);
            items._itemsList =
            [
                Fruit("orange", FruitType.Orange, Palette.Tangerine),
                Fruit("watermelon", FruitType.Watermelon, Palette.Red),
                Fruit("pomegranate", FruitType.Pomegrenate, Palette.Red),
                Uncuttable("bell", Things.Bell()),
                Uncuttable("tortoise", Voices.Ouch(Head.Small)),
                Uncuttable("teapot", Things.Glass()),
            ];
            items.AppearSound = Elements.Cork();
        });
    }

    private static Template Fruit(string picture, FruitType type, ColorRamp juice) => new(picture, item =>
    {
        var whole = new SceneObject("Whole", item);
        whole.AddPicture($"duell/{picture}", ItemOrder);
        var collider = item.Add<CircleCollider2D>(circle => circle.Radius = ItemRadius);
        item.Add<FruitController>(fruit =>
        {
            fruit._fruitType = type;
            fruit.Whole = whole;
            fruit._fruitCollider = collider;
            fruit._fruitBottom = AddHalf(item, $"duell/{picture}-bottom", 100 / 190f);
            fruit._fruitTop = AddHalf(item, $"duell/{picture}-top", 80 / 240f);
            fruit._cutPositionMinRange = new Vector2(1.1f, -0.4f);
            fruit._cutPositionMaxRange = new Vector2(1.6f, 0.9f);
            fruit.Juice = item.AddBurst(ParticleShape.Dot, 18, JuiceOrder, juice.Light, juice.Glint, Color.White);
        });
    });

    private static SceneObject AddHalf(SceneObject fruit, string picture, float middle)
    {
        var half = new SceneObject("Half", fruit) { Active = false };
        half.AddPicture(picture, ItemOrder + 1, new Vector2(0.5f, middle));
        return half;
    }

    private static Template Uncuttable(string picture, Recipe sound) => new(picture, item =>
    {
        item.AddPicture($"duell/{picture}", ItemOrder);
        item.Add<CircleCollider2D>(circle => circle.Radius = ItemRadius);
        item.Add<UncuttableController>(thing => thing.Sound = NoseSound.Ring().And(sound));
    });

    /// <summary>Blue's ways are those of red, turned round.</summary>
    private static SaberController AddSaber(SceneObject root, Player player)
    {
        var (color, up) = (player.Side.Name, player.Side.Forward);
        var rest = AddPose(root, up, 0.8f, -3.7f, 66);
        var end = AddPose(root, up, 0.55f, -2.9f, -30);
        var bounce = AddPose(root, up, 0.85f, -3.2f, 22);
        var item = root.AddItem(rest.Position.X, rest.Position.Y);
        item.Transform.Angle = rest.Angle;
        item.Add<Body2D>(body => body.Kind = BodyKind.Kinematic);
        var collider = item.Add<CapsuleCollider2D>(blade =>
        {
            blade.IsTrigger = true;
            blade.Size = new Vector2(0.25f, 2);
            blade.Offset = new Vector2(0, NoseLength - 1);
            blade.Enabled = false;
        });

        return item.Add<SaberController>(saber =>
        {
            saber.Figure = item.AddFigure("duell/fish", SaberOrder, player.Side, face: new Vector2(0, 0.1f), faceSize: 1.15f, feet: FishMiddle);
            saber.Figure.Eyes.Target = root.Transform;
            saber.Figure.Eyes.Transform.LocalAngle = up > 0 ? 0 : 180;
            saber.Blade = item.Add<SaberBlade>(blade =>
            {
                blade._bladeSprite = saber.Figure.Owner.AddPicture("duell/nose", -1, new Vector2(0.5f, FishMiddle));
                blade._bladeCollider = collider;
                blade._cutFromLeftSide = player == Player.RED;
            });
            saber._saberTrail = item.AddItem(0, NoseLength - 0.7f).AddTrail(1.2f, Color.White, SaberOrder - 1);
            saber._saberTrail.Emitting = false;
            saber._saberCutAnimation = new SaberSwing { To = end, Seconds = 0.16f, Curve = TipoCurvaAnimazione.Lineare };
            saber._saberCutResetAnimation = new SaberSwing { To = rest, Seconds = 0.3f, Curve = TipoCurvaAnimazione.Smooth };
            saber._saberFailAnimation = new SaberSwing { To = bounce, Seconds = 0.12f, Curve = TipoCurvaAnimazione.Logaritmica };
            saber._saberFailResetAnimation = new SaberSwing { To = rest, Seconds = 4, Curve = TipoCurvaAnimazione.Smooth };
        });
    }

    private static Transform AddPose(SceneObject root, int up, float x, float y, float angle)
    {
        var pose = root.AddPoint(up * x, up * y);
        pose.Angle = up > 0 ? angle : angle + 180;
        return pose;
    }
}
