namespace Corvane.NPlayers.CrazyTaxi;

/// <summary>A road through a city at sunrise, seen twice.</summary>
internal static partial class CrazyTaxiTemplate
{
    private const string Folder = "crazy_taxi";

    /// <summary>Height of a view.</summary>
    private const float Height = 10.8f;

    private const float Horizon = 1.5f;

    /// <summary>Where the road ends below the horizon, far below the view: what passes leaves it there.</summary>
    private const float NearEdge = -9;

    private const float TaxiHeight = -4.3f;
    private const float HalfRoad = 6.9f;

    /// <summary>The pictures are drawn at this scale.</summary>
    private const float PixelsPerUnit = 100;

    /// <summary>In the playfield's pixels: enough for one lane.</summary>
    private const float FlickLength = 70;

    private const float RoutePixelsPerUnit = 60;

    // Within a view; what stands on the road lies between the last two.
    private const int SunOrder = -2000;
    private const int FarOrder = -1900;
    private const int NearOrder = -1800;
    private const int GroundOrder = -1700;
    private const int RoadOrder = -1600;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "69_CRAZYTAXI",
        prefabName = "CrazyTaxi",
        nome = new StringaTradotta("Taxi Rush"),
        descrizione = new StringaTradotta("Your passenger has an ice cream. Until you brake."),
        instructions = new StringaTradotta("Flick sideways to change lanes, up to jump. Where three cars drive side by side, jump just before them. First at the finish wins."),
        coloreSfondoGioco = Palette.Floors.Peach.Base,
    };

    [Template("CrazyTaxi")]
    private static void Build(SceneObject root)
    {
        var views = root.AddSplitScreen(Palette.Floors.Peach, Palette.Shell.Base, Height, MaskOf(Side.Red), MaskOf(Side.Blue));
        root.Add<CrazyTaxiController>(game =>
        {
            game.settings = CreateSettings();
            game.scoreToWin = game.settings.maxScore;
            game.Views = views;

            // How often the computer's driver misses a chance to act: least often when it is behind.
            game.difficultyInvervalEasy = new Vector2(0.3f, 0.5f);
            game.difficultyInvervalMedium = new Vector2(0.06f, 0.11f);
            game.difficultyInvervalHard = new Vector2(0, 0.05f);
            game.differenceOfScoreForExtremeDifficulty = 1;

            // Does nobody crash, the first to be asked is at the finish a moment earlier.
            var first = (Side)Randomness.Range(0, 2);
            foreach (var side in new[] { first, first.Other })
            {
                var car = AddView(root, game, side);
                if (side == Side.Red) game.redCar = car;
                else game.blueCar = car;
                AddHand(root, side);
                AddRouteSign(root, car);
            }

            game.onStartSound = Things.Skid().Varied(2);
            game.onEndSound = Crowds.Cheer();
            game.onCarCrashSound = Things.ThudNow().And(Things.Crack(), volume: 0.8f)
                .And(Things.Pan().Pitched(0.5f), volume: 0.4f).And(Things.Shatter().Pitched(0.7f), after: 0.02f, volume: 0.65f);
            game.onJumpSound = Things.LongBoing();
            game.onLaneChangeSound = Things.Skid().Lasting(0.35f).Shape((0, 0), (0.1f, 1), (0.7f, 0.8f), (1, 0));
            game.endParticleSound = Elements.Balloon();
        });
    }

    private static ulong MaskOf(Side side) => Layers.Mask($"{side}");

    private static void AddHand(SceneObject root, Side side)
    {
        root.AddHalf(side).ExpectsFlick();
        foreach (var (key, angle) in new[] { (HandKey.Left, -90), (HandKey.Up, 0), (HandKey.Right, 90) })
        {
            root.Add<FlickKey>(hand => (hand.Side, hand.Key, hand.Angle, hand.Length) = (side, key, angle, FlickLength));
        }
    }

    private static void AddRouteSign(SceneObject root, CrazyTaxiEntity car)
    {
        var sign = root.AddItem(0, 0).WithPictures(RoutePixelsPerUnit);
        sign.Add<StaysUpright>();
        sign.AddPicture($"{Folder}/route-{car.Side.Name}", 1);
        sign.Add<RouteSign>(route => route.Car = car);
    }

    private static CrazyTaxiEntity AddView(SceneObject root, CrazyTaxiController game, Side side)
    {
        var view = new SceneObject($"{side} view", root) { Layer = Layers.Get($"{side}") }.WithPictures(PixelsPerUnit);
        var road = AddRoad(view, game);
        var car = AddTaxi(view, game, side, road);
        AddSky(view, game, car);
        var manager = new SceneObject("Traffic", view).Add<CrazyTaxiObstacleManager>(manager =>
        {
            (manager.controller, manager.road, manager.car) = (game, road, car);
            manager.obstaclePrefab = new Template("Car", BuildTrafficCar);
        });
        new SceneObject("Roadside", view).Add<Roadside>(roadside =>
        {
            (roadside.controller, roadside.road, roadside.car) = (game, road, car);
            roadside.sidePropsWay = HalfRoad + 2.2f;
        });
        if (car is CrazyTaxiBot bot) bot.manager = manager;
        return car;
    }

    private static CrazyTaxiRoad AddRoad(SceneObject view, CrazyTaxiController game)
    {
        view.Add<PolygonRenderer>(ground =>
        {
            ground.SortingOrder = GroundOrder;
            ground.Color = Color.Hex("#FFD9B0");
            ground.Outlines = [Rectangle(NearEdge, Horizon)];
        });
        view.Add<PolygonRenderer>(ground =>
        {
            ground.SortingOrder = GroundOrder + 1;
            ground.Color = Color.Hex("#FCCDA4");
            ground.Outlines = [Rectangle(Horizon - 0.7f, Horizon)];
        });
        return view.Add<CrazyTaxiRoad>(road =>
        {
            road.SortingOrder = RoadOrder;
            road.settings = game.settings;
            road.roadStart = new Vector2(-HalfRoad, NearEdge);
            road.roadEnd = new Vector2(HalfRoad, Horizon);
            road.Marks.AddRange(CreateMarks(game.settings, road));
        });
    }

    private static Vector2[] Rectangle(float low, float high)
    {
        const float Reach = 30;
        return [new(-Reach, low), new(Reach, low), new(Reach, high), new(-Reach, high)];
    }

    private static void AddSky(SceneObject view, CrazyTaxiController game, CrazyTaxiEntity car)
    {
        view.AddItem(0, Horizon).AddPicture($"{Folder}/sun", SunOrder, new Vector2(0.5f, 20 / 780f));
        AddLayer("city-far", FarOrder, 0.5f);
        AddLayer("city-near", NearOrder, 1.2f);

        void AddLayer(string name, int order, float speed)
        {
            var layer = view.AddItem(0, Horizon - 0.05f);
            var picture = layer.AddPicture($"{Folder}/{name}", order, new Vector2(0.5f, 0));
            var period = picture.SpriteBounds.Width;
            picture.Tiled = true;
            picture.Size = new Vector2(5 * period, picture.SpriteBounds.Height);
            layer.Add<CrazyTaxiBackground>(background =>
            {
                (background.game, background.car, background.backgroundSpeed, background.maxXDistance) = (game, car, speed, period / 2);
            });
        }
    }
}
