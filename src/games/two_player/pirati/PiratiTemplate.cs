namespace Corvane.Lumira.Pirati;

/// <summary>A small sea between two ships. A kraken reaches in from both sides.</summary>
internal static partial class PiratiTemplate
{
    private const string Folder = "pirati";

    /// <summary>Units of the world from one end of the playfield to the other.</summary>
    private const float Height = 20.54f;

    /// <summary>How many pixels of the pictures make a unit.</summary>
    private const float PixelsPerUnit = 93.48f;

    /// <summary>The order of the shallow sea beyond the ends of its picture, which are only seen from afar.</summary>
    private const int HorizonOrder = -21;
    private const float Horizon = 60;

    private const int SeaOrder = -18;
    private const int ShipOrder = -5;
    private const int ParrotOrder = 8;
    private const int ShieldOrder = 10;
    private const int ArmOrder = 15;
    private const int BallOrder = 20;
    private const int EffectOrder = 30;

    private const float BallRadius = 0.36f;

    /// <summary>Half of what is always seen.</summary>
    private static readonly Vector2 View = new(5.05f, 10.2f);

    /// <summary>From the middle to the sides of the shallow sea, where balls bounce. Between them there is no way past a ship.</summary>
    private const float Edge = 4.3f;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "93_PIRATI",
        prefabName = "Pirati",
        nome = new StringaTradotta("Pirate Shields"),
        descrizione = new StringaTradotta("Heavy fire, with a chance of umbrellas."),
        instructions = new StringaTradotta("Slide your umbrella before the cannonballs and send them to the other ship. Whoever has no lives left sinks."),
        coloreSfondoGioco = Palette.Floors.Mint.Base,
    };

    [Template("Pirati")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Mint, Height);
        camera.LiesDown = true;
        camera.Background = Palette.Floors.Mint.Pattern;
        camera.Needs(Rect.Around(Vector2.Zero, 2 * View));
        var sea = new SceneObject("Sea", root).WithPictures(PixelsPerUnit);
        root.Add<ControllerPirati>(game =>
        {
            game.intervalloDifficoltaEasy = new Vector2(0.27f, 0.37f);
            game.intervalloDifficoltaMedium = new Vector2(0.375f, 0.525f);
            game.intervalloDifficoltaHard = new Vector2(0.4f, 0.55f);
            game.telecamera = camera;
            game.naveRossa = AddShip(sea, game, Side.Red);
            game.naveBlu = AddShip(sea, game, Side.Blue);
            game.poolPalleCannone = new SceneObject("Balls", sea).Add<PoolSystem>(pool =>
            {
                pool.numeroOggetti = game.palleMassimeInGiocoAlMassimo;
                pool.template = new Template("Ball", ball => AddBall(ball, game));
            });
            game.bocchePalleCannone =
            [
                AddArm(sea, 1, new Vector2(-4.3f, -2.78f), new Vector2(1, -1)),
                AddArm(sea, 2, new Vector2(-4.3f, 2.78f), new Vector2(1, 1)),
                AddArm(sea, 3, new Vector2(4.3f, -2.78f), new Vector2(-1, -1)),
                AddArm(sea, 4, new Vector2(4.3f, 2.78f), new Vector2(-1, 1)),
            ];
            game.suonoColpito = Things.Chop();
            AddScenery(sea, game);
        });
    }

    private static void AddScenery(SceneObject sea, ControllerPirati game)
    {
        sea.AddFloor($"{Folder}/sea").Transform.LocalAngle = 90;
        sea.Add<PolygonRenderer>(shallows =>
        {
            shallows.Outlines = [[new(-4.55f, -Horizon), new(4.28f, -Horizon), new(4.28f, Horizon), new(-4.55f, Horizon)]];
            shallows.Color = Palette.Floors.Mint.Base;
            shallows.SortingOrder = HorizonOrder;
        });
        AddUpright("islet", -1.9f, -1.4f);
        AddUpright("islet", 1.1f, 1.5f);
        foreach (var (x, y) in new[] { (-3.7f, -0.2f), (3.2f, -0.4f), (-2.6f, 4), (2.4f, -4.4f), (-0.6f, -4.6f) }) AddUpright("wave", x, y);
        var kraken = sea.AddItem(4.5f, 0);
        kraken.Add<StaysUpright>();
        kraken.AddFigure($"{Folder}/kraken", ArmOrder, face: new Vector2(0, 0.15f), faceSize: 1.3f).Eyes.Target = game.naveRossa.scudo;

        void AddUpright(string picture, float x, float y)
        {
            var item = sea.AddItem(x, y);
            item.Add<StaysUpright>();
            item.AddPicture($"{Folder}/{picture}", SeaOrder);
        }
    }

    /// <param name="way">Where it fires to.</param>
    private static KrakenArm AddArm(SceneObject sea, int number, Vector2 place, Vector2 way)
    {
        var item = sea.AddItem(place.X, place.Y);
        var look = new SceneObject("Look", item);
        look.AddPicture($"{Folder}/arm-{number}", ArmOrder);
        var muzzle = item.AddPoint(way.X * 1.25f, way.Y * 0.3f);
        return item.Add<KrakenArm>(arm =>
        {
            arm.Look = look;
            arm.Muzzle = muzzle;
            arm.Way = Vector2.Normalize(way);
            arm.Smoke = muzzle.Owner.AddBurst(ParticleShape.Dot, 8, EffectOrder, Palette.Steel.Light, Palette.Shell.Light);
            arm.suonoCannone = Elements.Shot();
        });
    }

    private static void AddBall(SceneObject item, ControllerPirati game)
    {
        item.AddThickPicture($"{Folder}/ball", BallOrder, thickness: 0.08f);
        item.Add<PallaCannone>(ball =>
        {
            ball.controller = game;
            ball.velocita = 7;
            ball.incrementoVelocita = 1;
            ball.Radius = BallRadius;
            ball.Edge = Edge;
            ball.Trail = item.AddTrail(2 * BallRadius, Palette.Shell.Light, BallOrder - 3);
            ball.BounceSound = Elements.SplashSmall();
        });
    }
}
