namespace Corvane.NPlayers.RudeRace;

/// <summary>A supermarket with an aisle for each side.</summary>
internal static partial class RudeRaceTemplate
{
    private const string Folder = "rude_race";

    /// <summary>How many pixels of the pictures make a unit.</summary>
    private const float PixelsPerUnit = 100;

    /// <summary>From the upper edge of a view to the lower one.</summary>
    private const float Height = 11;

    /// <summary>From the middle of an aisle to its shelves.</summary>
    private const float HalfAisle = 3;

    /// <summary>Half of the shelf that stands between the aisles in a wide window.</summary>
    private const float HalfShelf = 0.8f;

    /// <summary>From the middle of an aisle to that of the broad shelf beside it.</summary>
    private const float ToBroadShelf = HalfAisle + 3.3f;

    private const float LaneDistance = 1.95f;

    /// <summary>Height of each piece of the ground.</summary>
    private const float PieceHeight = 6;

    private const int Pieces = 4;

    private const int GroundOrder = -20;
    private const int ShelfOrder = -15;
    private const int TrolleyOrder = 10;

    /// <summary>The order of a shelf that hides the other aisle, with all that is in it.</summary>
    private const int CoverOrder = 18;

    private const int EffectOrder = 20;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "75_RUDERACE",
        prefabName = "RudeRace",
        nome = new StringaTradotta("Rude Trolleys"),
        descrizione = new StringaTradotta("Every trolley has one bad wheel. Yours has found you."),
        instructions = new StringaTradotta("Your trolley rolls to one side: tap to kick it to the other. Hit nothing, shelves included. After three accidents your rival wins."),
        coloreSfondoGioco = Palette.Floors.Peach.Base,
    };

    [Template("RudeRace")]
    private static void Build(SceneObject root)
    {
        var places = root.AddTwoPlaces(Palette.Floors.Of(Palette.Leaf.Shade), Palette.Leaf.Lip, Height);
        places.Scenery.WithPictures(PixelsPerUnit);
        root.Add<ContollerRudeRace>(game =>
        {
            game.places = places;
            SetPace(game);
            AddSounds(root, game);
            var reach = Pieces * PieceHeight / 2;
            (game.lowEnd, game.highEnd) = (root.AddPoint(0, -reach), root.AddPoint(0, reach));
            game.readyObstaclesParent = places.Scenery.AddPoint(0, -4 * reach);
            game.obstaclePrefabs = [.. Obstacles()];
            game.poolCount = 12;
            game.roads = new(side => AddRoad(game, side));
        });
        LayOut(root, places);
    }

    /// <summary>A wide window shows both aisles and the scores beside them, an upright one an aisle in each half.</summary>
    private static void LayOut(SceneObject root, TwoPlaces places) => root.LayOut(isWide =>
    {
        // The front camera sees as much of the playfield as both views together, in another scale.
        var seen = new Vector2(Screen.Width, Screen.Height) / root.PixelsPerUnit();
        var aisles = new Vector2(seen.X, 2 * (HalfShelf + 2 * HalfAisle) / Height * seen.X);
        places.Views.Front.Needs(Rect.Around(Vector2.Zero, isWide ? aisles : seen));
        foreach (var side in Enum.GetValues<Side>())
            places.Views[side].Transform.Position = isWide ? places[side].Transform.Position : new Vector3(MiddleOf(side), 0, 0);
    });

    /// <summary>The middle of the side's aisle.</summary>
    private static float MiddleOf(Side side) => -side.Forward * (HalfShelf + HalfAisle);

    private static void SetPace(ContollerRudeRace game)
    {
        game.carSideMovementSpeed = 1.1f;
        game.carSideMovementRatioToCarSpeed = 0.17f;
        game.shouldCarEase = game.shouldCarRotate = true;
        game.carEaseRatio = 0.3f;
        game.wheenAnimationSpeed = 9;
        game.carSize = 0.85f;
        game.obsacleDestroyScaleAnimationTime = 0.12f;
        game.immuneTimeAfterGettingHit = 1;
        game.lockDirectionAfterHittingWallDuration = 0.2f;
        game.repelFromWallSpeed = 1.5f;

        // Nobody lasts at the end of it.
        game.movementSpeeds = [4.2f, 4.8f, 5.2f];
        game.maxMovementSpeeds = [18, 18, 18];
        game.movementIncreaseRatios = [0.03f, 0.035f, 0.04f];
        game.obstacleSpawnIntervals = [2, 1.75f, 1.6f];
        game.minSpawnIntervals = [0.3f, 0.3f, 0.3f];
        game.obstacleSpawnSpeedIncreaseRatios = [0.006f, 0.007f, 0.008f];
        game.obstacleSizes = [0.88f, 0.88f, 0.88f];
        game.obstacleColliderSizes = [0.9f, 1, 1];
        game.startingLives = [3, 3, 3];

        game.botLifespans = [new Vector2(4.5f, 8), new Vector2(12, 20), new Vector2(18, 28)];
        game.botTapRate = new Vector2(0.15f, 0.3f);
        game.botTapRateSlow = new Vector2(0.6f, 1.1f);
    }

    private static void AddSounds(SceneObject root, ContollerRudeRace game)
    {
        // Once a turn of the bad wheel, however fast that is.
        var squeaks = Things.Squeak().And(Things.Squeak().Pitched(1.1f), after: 0.8f).Lasting(1.6f);
        game.carSound = root.AddMotor(squeaks, topSpeed: 12, volume: 0.25f);
        game.carSound.Pitch = (0.7f, 1.8f);
        game.carSound.IsOff = true;
        game.gettingHitSound = Things.Clash();
        game.explosionSound = Things.Shatter();
        game.carCrashSound = Things.Clash().Pitched(0.85f);
        game.pointGained = Crowds.Cheer();
    }

    private static RoadRudeRace AddRoad(ContollerRudeRace game, Side side)
    {
        var road = game.places.Scenery.AddItem(MiddleOf(side), 0);
        return road.Add<RoadRudeRace>(aisle =>
        {
            aisle.game = game;
            (aisle.BehindCar, aisle.BeforeCar) = (TrolleyOrder - 1, TrolleyOrder + 6);
            aisle.spawnPoses = [.. Lanes(road, Height / 2 + 3)];
            aisle.linesObject = AddLines(road);
            aisle.groundParts = [.. AddGround(road, "aisle", 0, GroundOrder), .. AddShelves(road, side)];
            aisle.car = AddTrolley(game, road, side);
        });
    }

    /// <summary>
    /// Between the aisles stands a narrow shelf. In an upright window, each side sees a broad one that hides the other aisle.
    /// </summary>
    private static IEnumerable<Transform> AddShelves(SceneObject road, Side side)
    {
        var narrow = new SceneObject("Narrow shelf", road);
        var broad = new SceneObject("Broad shelf", road) { Layer = Layers.Get(side.ToString()) };
        var board = road.AddItem(-side.Forward * ToBroadShelf, 0);
        var picture = board.AddPicture($"{Folder}/board", ShelfOrder + 1);
        board.Add<BoardRudeRace>(behindScore => behindScore.Picture = picture);
        road.LayOut(isWide => (narrow.Active, broad.Active) = (isWide, !isWide));
        return
        [
            .. AddGround(road, "shelf-outer", -side.Forward * ToBroadShelf, ShelfOrder),
            .. side == Side.Red ? AddGround(narrow, "shelf", HalfAisle + HalfShelf, ShelfOrder) : [],
            .. AddGround(broad, "shelf-outer", side.Forward * ToBroadShelf, CoverOrder),
        ];
    }

    private static IEnumerable<Transform> Lanes(SceneObject road, float height) =>
        new[] { -1, 0, 1 }.Select(lane => road.AddPoint(lane * LaneDistance, height));

    private static Transform AddLines(SceneObject road)
    {
        var lines = new SceneObject("Lines", road);
        foreach (var side in new[] { -1, 1 }) lines.AddItem(side * LaneDistance / 2, 0).AddPicture($"{Folder}/lane", GroundOrder + 1);
        return lines.Transform;
    }

    private static IEnumerable<Transform> AddGround(SceneObject road, string picture, float x, int order) => Enumerable.Range(0, Pieces).Select(number =>
    {
        var piece = road.AddItem(x, (number - (Pieces - 1) / 2f) * PieceHeight);
        piece.AddPicture($"{Folder}/{picture}", order);
        return piece.Transform;
    });
}
